import { Action, Code, Gift, type GiftData, type Item, type SocialData, type Status } from '../../content/proto/messages.ts';
import { merged } from '../app/merge.ts';
import { Platform } from '../app/settings.ts';
import { GiftCommand } from '../items/GiftCommand.ts';
import { FollowUIMediator } from '../items/welfare/FollowUIMediator.ts';
import { WelfareCommand } from '../items/WelfareCommand.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { QVStat } from './account/QVStat.ts';
import { ZUZori } from './account/ZUZori.ts';
import type { Platform as Channel } from './channels/Platform.ts';
import { GameCommand } from './GameCommand.ts';
import { request } from './requests.ts';
import { ShareCommand, type SocialType } from './ShareCommand.ts';
import { ShareDialogMediator } from './screens/ShareDialogMediator.ts';

const channelIf = (...ids: readonly string[]): Channel | undefined =>
  ids.includes(Platform.current) ? ZUZori.platform : undefined;
/** Sharing and following are offered only on these channels. Others could do it too, but their players get nothing for it. */
const sharing = () => channelIf(Platform.dravik, Platform.dravikspace);
const following = () => channelIf(Platform.dravik);

/** Sharing the game and following its channel, and what players get for it. */
export class ShareProxy extends Proxy {
  shareData: SocialData | undefined;
  giftData: GiftData | undefined;

  initShareData(data: SocialData): void {
    this.shareData = data;
    sendNotification(ShareCommand.SOCIAL_DATA_UPDATE);
  }
  updateShareData(data: SocialData): void {
    this.shareData = merged(this.shareData, data);
    sendNotification(ShareCommand.SOCIAL_DATA_UPDATE);
  }
  updateFollowData(gifts: GiftData): void {
    this.giftData = gifts;
    sendNotification(ShareCommand.FOLLOW_UPDATE);
    sendNotification(WelfareCommand.WELFARE_UPDATE);
    sendNotification(ShareCommand.SOCIAL_DATA_UPDATE);
  }

  get wxGiftData(): Gift | undefined {
    return this.#gift(Gift.ID.WEIXIN_FOLLOW);
  }
  get secondLoginGift(): Gift | undefined {
    return this.#gift(Gift.ID.NEXT_DAY);
  }
  get sevenLoginGift(): Gift | undefined {
    return this.#gift(Gift.ID.SEVEN_DAY);
  }
  #gift(id: Gift.ID): Gift | undefined {
    return this.giftData?.gifts.findLast((gift) => gift.id === id);
  }

  /** Whether players can share the game through the channel. */
  get hasShare(): boolean {
    return sharing()?.haveShare() ?? false;
  }
  get hasFollow(): boolean {
    return following()?.haveFollow() ?? false;
  }
  /** Calls `answer` with whether the player follows the channel; never, if the channel can't be followed. */
  checkFollow(answer: (follows: boolean) => void): void {
    following()?.isFollow(answer);
  }

  /** What the first share of a day brings. */
  get rewards(): readonly Item[] {
    return this.shareData?.dailyShare?.reward ?? [];
  }
  get hasSharedToday(): boolean {
    return !!this.shareData?.dailyShare?.count;
  }
  /** The player could still share today. */
  get hasTip(): boolean {
    return !this.hasSharedToday;
  }

  shareGame(): void {
    QVStat.onEvent('share');
    sharing()?.share(() => sendNotification(ShareCommand.GET_SHARE_AEARD_REQ));
  }
  getShareAward(): void {
    request({ id: Action.GET_SHARE_REWARDS });
  }
  getShareAwardStatus(status: Status): void {
    sendNotification(ShareDialogMediator.GET_AWARD_STATUS, status);
  }

  gotoSocial(type: SocialType): void {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'social', data: { type } });
  }
  shareSuccessReq(): void {
    request({ id: Action.SHARE_SUCCESS });
  }
  getShareTaskRewards(): void {
    request({ id: Action.GET_SHARE_TASK_REWARDS });
  }
  getShareTaskRewardsStatus({ code }: Status): void {
    if (code === Code.SUCCESS && this.shareData) this.shareData.shareTask = null;
    sendNotification(ShareCommand.SOCIAL_DATA_UPDATE);
  }

  followGame(): void {
    following()?.follow();
  }
  getFollowAward(id: Gift.ID): void {
    sendNotification(GiftCommand.GIFT_GET_REQ, id);
  }
  getFollowAwardStatus(status: Status): void {
    sendNotification(FollowUIMediator.GET_AWARD_STATUS, status);
  }
}

export function registerShareCommand(): void {
  const on = routesTo(ShareProxy);
  on(ShareCommand.SHARE_DATA_INIT, (proxy, data) => proxy.initShareData(data));
  on(ShareCommand.SHARE_DATA_RESP, (proxy, data) => proxy.updateShareData(data));
  on(ShareCommand.SHARE_GAME, (proxy) => proxy.shareGame());
  on(ShareCommand.GET_SHARE_AEARD_REQ, (proxy) => proxy.getShareAward());
  on(ShareCommand.GET_SHARE_AEARD_STATUS, (proxy, status) => proxy.getShareAwardStatus(status));
  on(ShareCommand.GO_TO_SOCIAL, (proxy, type) => proxy.gotoSocial(type));
  on(ShareCommand.SHARE_SUCCESS, (proxy) => proxy.shareSuccessReq());
  on(ShareCommand.GET_SHARE_TASK_REWARDS_REQ, (proxy) => proxy.getShareTaskRewards());
  on(ShareCommand.GET_SHARE_TASK_REWARDS_STATUS, (proxy, status) => proxy.getShareTaskRewardsStatus(status));
  on(ShareCommand.FOLLOW_DATA_INIT, (proxy, gifts) => proxy.updateFollowData(gifts));
  on(ShareCommand.FOLLOW_DATA_RESP, (proxy, gifts) => proxy.updateFollowData(gifts));
  on(ShareCommand.FOLLOW_GAME, (proxy) => proxy.followGame());
  on(ShareCommand.GET_FOLLOW_AEARD_REQ, (proxy, id) => proxy.getFollowAward(id));
  on(ShareCommand.GET_FOLLOW_AEARD_STATUS, (proxy, status) => proxy.getFollowAwardStatus(status));
}

import { Action, Code, Gift, type GiftData, type Item, type SocialData, type Status } from '../../content/proto/messages.ts';
import { merged } from '../app/merge.ts';
import { GiftCommand } from '../items/GiftCommand.ts';
import { WelfareCommand } from '../items/WelfareCommand.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { account } from './accountService.ts';
import { GameCommand } from './GameCommand.ts';
import { NetCommand } from './NetCommand.ts';
import { ShareCommand } from './ShareCommand.ts';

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

  /** Whether the channel lets players share, and follow it. */
  get hasShare(): boolean {
    return account.channel?.haveShare ?? false;
  }
  get hasFollow(): boolean {
    return account.channel?.haveFollow ?? false;
  }
  /** Answers whether the player follows; a channel without following never answers. */
  checkFollow(answer: (follows: boolean) => void): void {
    account.channel?.isFollow(answer);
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
    account.report('custom', 'share');
    account.channel?.share(() => sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GET_SHARE_REWARDS }));
  }

  shareTaskStatus({ code }: Status): void {
    if (code === Code.SUCCESS && this.shareData) this.shareData.shareTask = null;
    sendNotification(ShareCommand.SOCIAL_DATA_UPDATE);
  }
}

export function registerShareCommand(): void {
  const on = routesTo(ShareProxy);
  on(ShareCommand.SHARE_DATA_INIT, (proxy, data) => proxy.initShareData(data));
  on(ShareCommand.SHARE_DATA_RESP, (proxy, data) => proxy.updateShareData(data));
  on(ShareCommand.SHARE_GAME, (proxy) => proxy.shareGame());
  on(ShareCommand.GO_TO_SOCIAL, (_, type) => sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'social', data: { type } }));
  on(ShareCommand.SHARE_SUCCESS, () => sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.SHARE_SUCCESS }));
  on(ShareCommand.GET_SHARE_TASK_REWARDS_REQ, () =>
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GET_SHARE_TASK_REWARDS }),
  );
  on(ShareCommand.GET_SHARE_TASK_REWARDS_STATUS, (proxy, status) => proxy.shareTaskStatus(status));
  on(ShareCommand.FOLLOW_DATA_RESP, (proxy, gifts) => proxy.updateFollowData(gifts));
  on(ShareCommand.FOLLOW_GAME, () => account.channel?.follow());
  on(ShareCommand.GET_FOLLOW_AEARD_REQ, (_, id) => sendNotification(GiftCommand.GIFT_GET_REQ, id));
}

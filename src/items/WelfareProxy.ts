import { Action, type CheckinData, type VIPData, type VIPLevelReward } from '../../content/proto/messages.ts';
import { merged } from '../app/merge.ts';
import { tables } from '../app/tables.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { type Notice, Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { WelfareCommand } from './WelfareCommand.ts';

/** The daily sign-in, and the player's VIP level with its rewards. */
export class WelfareProxy extends Proxy {
  signInData: CheckinData | undefined;
  vipData: VIPData | undefined;

  initSignInData(data: CheckinData): void {
    this.signInData = data;
    this.#changed(WelfareCommand.WELFARE_SIGN_IN_UPDATE);
  }
  updateSignInData(pushed: CheckinData): void {
    this.initSignInData(merged(this.signInData, pushed));
  }
  initVipData(data: VIPData): void {
    this.vipData = data;
    this.#changed(WelfareCommand.WELFARE_VIP_UPDATE);
  }
  updateVipData(pushed: VIPData): void {
    this.initVipData(merged(this.vipData, pushed));
  }
  #changed(update: Notice): void {
    sendNotification(update);
    sendNotification(WelfareCommand.WELFARE_UPDATE);
    sendNotification(HomeCommand.HOME_WELFARE_UPDATE);
  }

  /** 0 before the first VIP level. */
  get vipLevel(): number {
    return this.vipData?.level ?? 0;
  }
  get hasTip(): boolean {
    return this.hasSignInTip || this.hasVipTips;
  }
  get hasSignInTip(): boolean {
    const { checkins = [], todayGotten } = this.signInData ?? {};
    return checkins.length > 0 && !todayGotten;
  }
  get hasVipTips(): boolean {
    return (this.vipData?.levelRewards ?? []).some((reward) => this.isDue(reward));
  }
  /** Whether the player has reached the VIP level of a reward and hasn't claimed it yet. */
  isDue({ level, gotten }: VIPLevelReward): boolean {
    return !gotten && this.vipLevel >= (level ?? 0);
  }
  getVipLevelAwardById(id: number): VIPLevelReward | undefined {
    return this.vipData?.levelRewards.find((reward) => reward.id === id);
  }
  /** Gold that has to be bought in all for a VIP level; undefined above the highest. The server's number goes before the table's. */
  getNeedCharge(level: number): number | undefined {
    return this.vipData?.levelDatas[level - 1]?.needCharge ?? tables.vipConfig[level]?.charge;
  }
}

export function registerWelfareCommand(): void {
  const on = routesTo(WelfareProxy);
  on(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, (proxy, data) => proxy.initSignInData(data));
  on(WelfareCommand.WELFARE_VIP_DATA_INIT, (proxy, data) => proxy.initVipData(data));
  on(WelfareCommand.WELFARE_SIGN_IN_DATA_RESP, (proxy, data) => proxy.updateSignInData(data));
  on(WelfareCommand.WELFARE_VIP_DATA_RESP, (proxy, data) => proxy.updateVipData(data));
  on(WelfareCommand.WELFARE_SIGN_IN_GET_AWARD_REQ, (_, { day }) => request({ id: Action.GET_CHECKIN_REWARDS, day }));
  on(WelfareCommand.WELFARE_VIP_GET_AWARD_REQ, (_, { level }) => request({ id: Action.GET_VIP_REWARDS, level }));
}

import type { CheckinData, VIPData, VIPLevelReward } from '../../content/proto/messages.ts';
import { merged } from '../app/merge.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { WelfareCommand } from './WelfareCommand.ts';

/** The daily sign-in, and the player's VIP level with its rewards. */
export class WelfareProxy extends Proxy {
  signInData: CheckinData | undefined;
  vipData: VIPData | undefined;

  updateSignInData(pushed: CheckinData): void {
    this.signInData = merged(this.signInData, pushed);
    this.changed();
  }
  updateVipData(pushed: VIPData): void {
    this.vipData = merged(this.vipData, pushed);
    this.changed();
  }
  changed(): void {
    sendNotification(WelfareCommand.WELFARE_UPDATE);
    sendNotification(HomeCommand.HOME_WELFARE_UPDATE);
  }

  get hasTip(): boolean {
    return this.hasSignInTip || this.hasVipTips;
  }
  get hasSignInTip(): boolean {
    return !!this.signInData && !this.signInData.todayGotten;
  }
  get hasVipTips(): boolean {
    return (this.vipData?.levelRewards ?? []).some((reward) => this.isDue(reward));
  }
  /** The player's VIP level gives a right to a reward that isn't taken. */
  isDue({ level, gotten }: VIPLevelReward): boolean {
    return !gotten && (this.vipData?.level ?? 0) >= (level ?? 0);
  }
}

export function registerWelfareCommand(): void {
  const on = routesTo(WelfareProxy);
  on(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, (proxy, data) => {
    proxy.signInData = data;
    proxy.changed();
  });
  on(WelfareCommand.WELFARE_VIP_DATA_INIT, (proxy, data) => {
    proxy.vipData = data;
    proxy.changed();
  });
  on(WelfareCommand.WELFARE_SIGN_IN_DATA_RESP, (proxy, data) => proxy.updateSignInData(data));
  on(WelfareCommand.WELFARE_VIP_DATA_RESP, (proxy, data) => proxy.updateVipData(data));
}

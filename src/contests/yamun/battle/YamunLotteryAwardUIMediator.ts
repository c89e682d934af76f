/*
 * Passes two notifications on to the lottery page: the status of a requested reward, together with
 * its value, and the first load of the yamen data.
 */
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunLotteryAwardUI } from './YamunLotteryAwardUI.ts';

export class YamunLotteryAwardUIMediator extends Mediator<YamunLotteryAwardUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.GET_LOTTERY_REWARD_STATUS_NOTIF, (status) => view.getLotteryRewardStatus(status));
    this.on(YamunCommand.DATA_INIT, () => view.loggedIn());
  }
}

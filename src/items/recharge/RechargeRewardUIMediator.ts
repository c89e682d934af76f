import { ActivityCommand } from '../../activities/ActivityCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { RechargeRewardUI } from './RechargeRewardUI.ts';

export class RechargeRewardUIMediator extends Mediator<RechargeRewardUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.DATA_CHARGE_UPDATE, () => view.onUpdate());
    this.on(ActivityCommand.TIMER_UPDATE, () => view.timerUpdate());
  }
}

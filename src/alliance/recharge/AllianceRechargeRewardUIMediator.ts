import { ActivityCommand } from '../../activities/ActivityCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { AllianceRechargeRewardUI } from './AllianceRechargeRewardUI.ts';

export class AllianceRechargeRewardUIMediator extends Mediator<AllianceRechargeRewardUI> {
  protected override listen(): void {
    this.on(ActivityCommand.TIMER_UPDATE, () => this.view.updateTimer());
  }
}

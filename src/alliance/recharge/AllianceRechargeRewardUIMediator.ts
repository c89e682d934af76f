import { ActivityCommand } from '../../activities/ActivityCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { AllianceRechargeRewardUI } from './AllianceRechargeRewardUI.ts';

export class AllianceRechargeRewardUIMediator extends Mediator<AllianceRechargeRewardUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.TIMER_UPDATE, () => view.updateTimer());
    this.on(ActivityCommand.UNION_CHARGE_ACTIVITY_GET_RECORDS_STATUS, (status) => view.getRecordsStatus(status));
    this.on(ActivityCommand.GET_ACTIVITY_REWARDS_STATUS, (answer) => view.getActivityRewardsStatus(answer));
    this.on(GameCommand.RECEIVE_GAME, () => view.parent && view.onShow());
  }
}

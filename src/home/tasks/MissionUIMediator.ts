import { Mediator } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import { MissionCommand } from '../MissionCommand.ts';
import type { MissionUI } from './MissionUI.ts';

export class MissionUIMediator extends Mediator<MissionUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.HOME_MISSION_UPDATE, () => view.updateData());
    this.on(MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_STATUS, (status) => view.getDailyRewardsTaskStatus(status));
    this.on(MissionCommand.MISSION_GET_ACTIVE_REWARDS_STATUS, (status) => view.getActiveRewardsStatus(status));
  }
}

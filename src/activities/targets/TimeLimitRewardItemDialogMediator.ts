import { ApplicationConstants } from '../../app/constants.ts';
import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { TimeLimitRewardItemDialog } from './TimeLimitRewardItemDialog.ts';
import { TimeLimitRewardUIMediator } from './TimeLimitRewardUIMediator.ts';

export class TimeLimitRewardItemDialogMediator extends Mediator<TimeLimitRewardItemDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
    this.on(TimeLimitRewardUIMediator.UPDATE_DATA, () => view.showTargets());
    this.on(ActivityCommand.GET_ACTIVITY_REWARDS_STATUS, (answer) => view.getActivityRewardsStatus(answer));
    this.on(ActivityCommand.HANDLE_GET_ACTIVITY_RANKING_LIST_STATUS, (status) => view.getRankingStatus(status));
  }
}

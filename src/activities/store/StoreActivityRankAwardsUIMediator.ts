import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityRankAwardsUI } from './StoreActivityRankAwardsUI.ts';

export class StoreActivityRankAwardsUIMediator extends Mediator<StoreActivityRankAwardsUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.DATA_STORE_RANKING_UPDATE, (list) => view.updateView(list));
    this.on(ActivityCommand.HANDLE_GET_ACTIVITY_RANKING_LIST_STATUS, (status) => view.getActivityRankingStatus(status));
    this.on(ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_STATUS, (status) => view.getActivityRewardsStatus(status));
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => view.updateEvent());
    // The lists may have been lost with the connection.
    this.on(ActivityCommand.DATA_INIT, () => view.parent && view.getRankList());
  }
}

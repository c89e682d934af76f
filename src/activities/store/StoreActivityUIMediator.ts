import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityUI } from './StoreActivityUI.ts';

export class StoreActivityUIMediator extends Mediator<StoreActivityUI> {
  /** A rank's reward has been claimed. */
  static readonly UPDATE_DATA = notice('storeActivityUIMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.STORE_ACTIVITY_GET_INFO_STATUS, (status) => view.enterStatus(status));
    this.on(ActivityCommand.TIMER_UPDATE, () => view.showState());
    // The end and the daily closing are pushed, also when no clock runs.
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => view.updateEvent());
    // The lists may have been lost with the connection.
    this.on(ActivityCommand.DATA_INIT, () => view.parent && view.askRankings());
    this.on(ActivityCommand.DATA_STORE_RANKING_UPDATE, (list) => view.standings.take(list));
    this.on(ActivityCommand.HANDLE_GET_ACTIVITY_RANKING_LIST_STATUS, (status) => view.rankingStatus(status));
    this.on(StoreActivityUIMediator.UPDATE_DATA, () => view.askRankings());
  }
}

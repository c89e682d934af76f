import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityUI } from './StoreActivityUI.ts';

export class StoreActivityUIMediator extends Mediator<StoreActivityUI> {
  /** The player has claimed a reward for his rank. */
  static readonly UPDATE_DATA = notice('storeActivityUIMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.TIMER_UPDATE, () => view.showState());
    // The server pushes the event's end and its daily closing. No clock counts down to them, so `TIMER_UPDATE` may not come.
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => view.updateEvent());
    this.on(ActivityCommand.DATA_STORE_RANKING_UPDATE, (list) => view.takeRanking(list));
    this.on(StoreActivityUIMediator.UPDATE_DATA, () => view.askRankings());
  }
}

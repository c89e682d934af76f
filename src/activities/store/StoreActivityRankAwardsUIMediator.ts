import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityRankAwardsUI } from './StoreActivityRankAwardsUI.ts';

export class StoreActivityRankAwardsUIMediator extends Mediator<StoreActivityRankAwardsUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.DATA_STORE_RANKING_UPDATE, (list) => view.updateView(list));
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => view.updateEvent());
  }
}

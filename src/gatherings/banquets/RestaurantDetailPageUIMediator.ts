import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantDetailPageUI } from './RestaurantDetailPageUI.ts';

export class RestaurantDetailPageUIMediator extends Mediator<RestaurantDetailPageUI> {
  protected override listen(): void {
    const { view } = this;
    // A closed page isn't drawn until it opens. Otherwise things would move in it that nobody sees.
    this.on(RestaurantCommand.UPDATE_RESTAURANT_DETAIL, () => view.parent && view.onUpdate());
    this.on(RestaurantCommand.BANQUET_TIMER_UPDATE, () => view.updateTimer());
    this.on(GameCommand.RECEIVE_GAME, () => view.lookAgain());
  }
}

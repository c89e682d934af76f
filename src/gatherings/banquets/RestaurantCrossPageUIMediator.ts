import { SceneCommand } from '../../app/SceneCommand.ts';
import { Mediator, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { RestaurantCrossPageUI } from './RestaurantCrossPageUI.ts';

export class RestaurantCrossPageUIMediator extends Mediator<RestaurantCrossPageUI> {
  protected override listen(): void {
    // The banquet that was on its way has been lost with the connection.
    this.on(GameCommand.RECEIVE_GAME, () => sendNotification(SceneCommand.CLOSE_RESTAURANT_CROSS_PAGE));
  }
}

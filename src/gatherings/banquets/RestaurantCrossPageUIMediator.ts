import { succeeded } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { Mediator, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantCrossPageUI } from './RestaurantCrossPageUI.ts';

export class RestaurantCrossPageUIMediator extends Mediator<RestaurantCrossPageUI> {
  protected override listen(): void {
    const turnBack = (): void => sendNotification(SceneCommand.CLOSE_RESTAURANT_CROSS_PAGE);
    // The banquet that was on its way has been lost with the connection.
    this.on(GameCommand.RECEIVE_GAME, turnBack);
    this.on(RestaurantCommand.GET_BANQUET_INFO_STATUS, (status) => {
      if (!succeeded(status)) turnBack();
    });
  }
}

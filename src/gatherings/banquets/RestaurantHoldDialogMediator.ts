import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantHoldDialog } from './RestaurantHoldDialog.ts';

export class RestaurantHoldDialogMediator extends Mediator<RestaurantHoldDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(RestaurantCommand.UPDATE_HOLD_RESTAURANT, () => view.onUpdate());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.onUpdate());
    this.on(RestaurantCommand.HOST_BANQUET_STATUS, (status) => view.hostBanquetStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => view.reconnected());
  }
}

import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantHoldDialog } from './RestaurantHoldDialog.ts';

export class RestaurantHoldDialogMediator extends Mediator<RestaurantHoldDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(RestaurantCommand.UPDATE_HOLD_RESTAURANT, () => view.refresh());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.refresh());
  }
}

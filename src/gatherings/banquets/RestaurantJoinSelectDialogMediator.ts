import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantJoinSelectDialog } from './RestaurantJoinSelectDialog.ts';

export class RestaurantJoinSelectDialogMediator extends Mediator<RestaurantJoinSelectDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.onUpdate());
    this.on(RestaurantCommand.UPDATE_RESTAURANT_JOIN_SELECT_DIALOG, () => view.onUpdate());
  }
}

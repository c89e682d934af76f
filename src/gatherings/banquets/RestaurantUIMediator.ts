import { Mediator } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantUI } from './RestaurantUI.ts';

export class RestaurantUIMediator extends Mediator<RestaurantUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(RestaurantCommand.UPDATE_RESTAURANT, () => view.onUpdate());
    this.on(RestaurantCommand.GET_BANQUET_INFO_STATUS, (status) => view.getBanquetInfoStatus(status));
    this.on(RestaurantCommand.RECOVER_STATUS, (outcome) => view.recoverStatus(outcome));
  }
}

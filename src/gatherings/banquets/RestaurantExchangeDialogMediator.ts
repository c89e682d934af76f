import { Mediator } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantExchangeDialog } from './RestaurantExchangeDialog.ts';

export class RestaurantExchangeDialogMediator extends Mediator<RestaurantExchangeDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(RestaurantCommand.UPDATE_RESTAURANT_EXCHANGE_DIALOG, () => view.onUpdate());
    this.on(RestaurantCommand.STORE_TIMER_UPDATE, () => view.updateTimer());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantCodeJoinDialog } from './RestaurantCodeJoinDialog.ts';

export class RestaurantCodeJoinDialogMediator extends Mediator<RestaurantCodeJoinDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(RestaurantCommand.UPDATE_RESTAURANT_SEARCH_DIALOG, () => view.onUpdate());
    this.on(RestaurantCommand.BANQUET_TIMER_UPDATE, () => view.updateTimer());
  }
}

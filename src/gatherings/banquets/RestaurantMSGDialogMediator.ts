import { Mediator } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import type { RestaurantMSGDialog } from './RestaurantMSGDialog.ts';

export class RestaurantMSGDialogMediator extends Mediator<RestaurantMSGDialog> {
  protected override listen(): void {
    this.on(RestaurantCommand.UPDATE_RESTAURANT_MSG_DIALOG, () => this.view.onUpdate());
  }
}

import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityStoreDialog } from './StoreActivityStoreDialog.ts';

export class StoreActivityStoreDialogMediator extends Mediator<StoreActivityStoreDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.STORE_ACTIVITY_BUY_ITEM_STATUS, (status) => view.buyStatus(status));
    this.on(ActivityCommand.STORE_ACTIVITY_GET_INFO_STATUS, (status) => view.choiceStatus(status));
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => view.refresh());
  }
}

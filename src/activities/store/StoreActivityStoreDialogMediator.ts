import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { StoreActivityStoreDialog } from './StoreActivityStoreDialog.ts';

export class StoreActivityStoreDialogMediator extends Mediator<StoreActivityStoreDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => view.refresh());
  }
}

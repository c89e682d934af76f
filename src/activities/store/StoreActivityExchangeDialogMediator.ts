import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { StoreActivityExchangeDialog } from './StoreActivityExchangeDialog.ts';

export class StoreActivityExchangeDialogMediator extends Mediator<StoreActivityExchangeDialog> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_ACTIVITY_UPDATE, () => this.view.refresh());
  }
}

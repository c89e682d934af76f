import { Mediator } from '../../mvc/index.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestPromoteDialog } from './GuestPromoteDialog.ts';

export class GuestPromoteDialogMediator extends Mediator<GuestPromoteDialog> {
  protected override listen(): void {
    this.on(GuestCommand.DATA_UPDATE, () => this.view.isPopup && this.view.onRenew());
  }
}

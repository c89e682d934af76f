import { Mediator } from '../../mvc/index.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestUpdateDialog } from './GuestUpdateDialog.ts';

export class GuestUpdateDialogMediator extends Mediator<GuestUpdateDialog> {
  protected override listen(): void {
    this.on(GuestCommand.UPDATE_BOOK, () => this.view.update());
  }
}

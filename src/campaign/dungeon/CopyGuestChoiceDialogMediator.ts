import { GuestCommand } from '../../heroes/GuestCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { CopyGuestChoiceDialog } from './CopyGuestChoiceDialog.ts';

export class CopyGuestChoiceDialogMediator extends Mediator<CopyGuestChoiceDialog> {
  protected override listen(): void {
    this.on(GuestCommand.DATA_UPDATE, () => this.view.onRenew());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestInfoDialog } from './GuestInfoDialog.ts';

export class GuestInfoDialogMediator extends Mediator<GuestInfoDialog> {
  protected override listen(): void {
    this.on(GuestCommand.DATA_UPDATE, () => this.view.onUpdate());
  }
}

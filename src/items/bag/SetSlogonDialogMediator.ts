import { Mediator } from '../../mvc/index.ts';
import { PropCommand } from '../PropCommand.ts';
import type { SetSlogonDialog } from './SetSlogonDialog.ts';

export class SetSlogonDialogMediator extends Mediator<SetSlogonDialog> {
  protected override listen(): void {
    this.on(PropCommand.PROP_SET_PALACE_SLOGON_STATUS, (status) => this.view.setSlogonStatus(status));
  }
}

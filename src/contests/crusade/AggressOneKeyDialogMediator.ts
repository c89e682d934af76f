import { Mediator } from '../../mvc/index.ts';
import { AggressCommand } from '../AggressCommand.ts';
import type { AggressOneKeyDialog } from './AggressOneKeyDialog.ts';

export class AggressOneKeyDialogMediator extends Mediator<AggressOneKeyDialog> {
  protected override listen(): void {
    this.on(AggressCommand.AGGRESS_ONE_KEY_STATUS, (status) => this.view.aggressStatus(status));
  }
}

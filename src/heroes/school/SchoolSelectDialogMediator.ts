import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { SchoolSelectDialog } from './SchoolSelectDialog.ts';

export class SchoolSelectDialogMediator extends Mediator<SchoolSelectDialog> {
  protected override listen(): void {
    this.on(GameCommand.RECEIVE_GAME, () => this.view.renew());
  }
}

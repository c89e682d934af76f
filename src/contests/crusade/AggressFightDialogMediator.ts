import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { AggressCommand } from '../AggressCommand.ts';
import type { AggressFightDialog } from './AggressFightDialog.ts';

export class AggressFightDialogMediator extends Mediator<AggressFightDialog> {
  protected override listen(): void {
    this.on(AggressCommand.AGGRESS_STATUS, (status) => this.view.startFightStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => this.view.checkFought());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { AcademyNewsDialog } from './AcademyNewsDialog.ts';

export class AcademyNewsDialogMediator extends Mediator<AcademyNewsDialog> {
  protected override listen(): void {
    this.on(GameCommand.RECEIVE_GAME, () => void this.view.fetchReport());
  }
}

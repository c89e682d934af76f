import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyNewsDialog } from './AcademyNewsDialog.ts';

export class AcademyNewsDialogMediator extends Mediator<AcademyNewsDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(AcademyCommand.GET_ACADEMY_RESULT_STATUS, (status) => view.getAcademyResultStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => view.ask());
  }
}

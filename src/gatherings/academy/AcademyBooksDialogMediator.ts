import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyBooksDialog } from './AcademyBooksDialog.ts';

export class AcademyBooksDialogMediator extends Mediator<AcademyBooksDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(AcademyCommand.UPGRADE_ACADEMY_BOOK_STATUS, (status) => view.upgradeAcademyBookStatus(status));
    // A level may have been bought although no answer has told of it.
    this.on(GameCommand.RECEIVE_GAME, () => view.refresh());
  }
}

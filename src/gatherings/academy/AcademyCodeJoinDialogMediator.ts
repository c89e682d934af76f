import { Mediator } from '../../mvc/index.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyCodeJoinDialog } from './AcademyCodeJoinDialog.ts';

export class AcademyCodeJoinDialogMediator extends Mediator<AcademyCodeJoinDialog> {
  protected override listen(): void {
    this.on(AcademyCommand.SEARCH_ACADEMY_STATUS, (status) => this.view.searchStatus(status));
  }
}

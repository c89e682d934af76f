import { Mediator } from '../../mvc/index.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyCreateTeamDialog } from './AcademyCreateTeamDialog.ts';

export class AcademyCreateTeamDialogMediator extends Mediator<AcademyCreateTeamDialog> {
  protected override listen(): void {
    this.on(AcademyCommand.CREATE_ACADEMY_GROUP_STATUS, (status) => this.view.createAcademyGroupStatus(status));
  }
}

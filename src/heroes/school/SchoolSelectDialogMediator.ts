import { Mediator } from '../../mvc/index.ts';
import { SchoolCommand } from '../SchoolCommand.ts';
import type { SchoolSelectDialog } from './SchoolSelectDialog.ts';

export class SchoolSelectDialogMediator extends Mediator<SchoolSelectDialog> {
  protected override listen(): void {
    this.on(SchoolCommand.UPDATE_DATA, () => this.view.isPopup && this.view.onRenew());
  }
}

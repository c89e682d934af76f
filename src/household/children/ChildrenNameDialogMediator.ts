import { Mediator } from '../../mvc/index.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import type { ChildrenNameDialog } from './ChildrenNameDialog.ts';

export class ChildrenNameDialogMediator extends Mediator<ChildrenNameDialog> {
  protected override listen(): void {
    this.on(ChildrenCommand.UPDATE_CHILDREN_NAME_DIALOG, () => this.view.namesCame());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import type { ChildrenNameDialog } from './ChildrenNameDialog.ts';

export class ChildrenNameDialogMediator extends Mediator<ChildrenNameDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(ChildrenCommand.UPDATE_CHILDREN_NAME_DIALOG, () => view.namesCame());
    this.on(ChildrenCommand.CHILDREN_GET_RAND_CHILD_NAME_STATUS, (status) => view.randChildNamesStatus(status));
  }
}

import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { ChoseMarriageTypeDialog } from './ChoseMarriageTypeDialog.ts';

export class ChoseMarriageTypeDialogMediator extends Mediator<ChoseMarriageTypeDialog> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => this.view.choicePropList.refresh());
  }
}

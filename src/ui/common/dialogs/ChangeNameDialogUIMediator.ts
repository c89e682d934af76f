import { PropId } from '../../../app/constants.ts';
import { PropCommand } from '../../../items/PropCommand.ts';
import { PropProxy } from '../../../items/PropProxy.ts';
import { Mediator, retrieveProxy } from '../../../mvc/index.ts';
import type { ChangeNameDialogUI } from './ChangeNameDialogUI.ts';

export class ChangeNameDialogUIMediator extends Mediator<ChangeNameDialogUI> {
  protected override listen(): void {
    this.on(PropCommand.PROP_USE_ITEM_STATUS, (status) => {
      if (retrieveProxy(PropProxy).lastUseItemData?.itemID === PropId.gmk) this.view.useItemStatus(status);
    });
  }
}

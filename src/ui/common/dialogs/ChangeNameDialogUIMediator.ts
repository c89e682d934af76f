import type { Status } from '../../../../content/proto/messages.ts';
import { Mediator, notice } from '../../../mvc/index.ts';
import type { ChangeNameDialogUI } from './ChangeNameDialogUI.ts';

export class ChangeNameDialogUIMediator extends Mediator<ChangeNameDialogUI> {
  /** The answer to a rename card, as the server gave it. */
  static readonly HANDLE_USE_ITEM_STATUS = notice<Status>('changeNameDialogUIMediator_handle_use_item_status');

  protected override listen(): void {
    this.on(ChangeNameDialogUIMediator.HANDLE_USE_ITEM_STATUS, (status) => this.view.useItemStatus(status));
  }
}

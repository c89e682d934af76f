import { GuestCommand } from '../../heroes/GuestCommand.ts';
import { type ItemUseOutcome, sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { FightGuestSelectDialog } from './FightGuestSelectDialog.ts';

export class FightGuestSelectDialogMediator extends Mediator<FightGuestSelectDialog> {
  /** The outcome of the item that lets a tired hero fight again. */
  static readonly RECOVER_STATUS = notice<ItemUseOutcome>('ui_fight_guest_select_dialog_recover_status');

  protected override listen(): void {
    const { view } = this;
    this.on(GuestCommand.DATA_UPDATE, () => view.list.refresh());
    this.on(FightGuestSelectDialogMediator.RECOVER_STATUS, (outcome) => sayOutcome(outcome, view));
  }
}

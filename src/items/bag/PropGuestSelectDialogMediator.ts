import { Mediator, notice } from '../../mvc/index.ts';
import type { ItemUseOutcome } from '../ItemUseOutcome.ts';
import type { PropGuestSelectDialog } from './PropGuestSelectDialog.ts';

export class PropGuestSelectDialogMediator extends Mediator<PropGuestSelectDialog> {
  /** What an item has brought to the hero on whom it was used. */
  static readonly SHOW_GUEST_AWARD_TWEEN = notice<ItemUseOutcome>('show_guest_award_tween');
  /** A hero has changed. */
  static readonly UPDATE_LIST_ITEM_DATA = notice('update_list_item_data');
  /** The bag has changed. */
  static readonly UPDATE_PROP_DATA = notice('update_prop_data');

  protected override listen(): void {
    const { view } = this;
    this.on(PropGuestSelectDialogMediator.SHOW_GUEST_AWARD_TWEEN, (outcome) => view.propAwardTween(outcome));
    this.on(PropGuestSelectDialogMediator.UPDATE_LIST_ITEM_DATA, () => view.updateItemData());
    this.on(PropGuestSelectDialogMediator.UPDATE_PROP_DATA, () => view.updateItemData());
  }
}

import type { Status } from '../../content/proto/messages.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { Mediator, notice } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { PropCommand } from './PropCommand.ts';
import type { PropGuestSelectDialog } from './PropGuestSelectDialog.ts';

export class PropGuestSelectDialogMediator extends Mediator<PropGuestSelectDialog> {
  /** What an item has brought to the hero on whom it was used. */
  static readonly SHOW_GUEST_AWARD_TWEEN = notice<Status>('show_guest_award_tween');

  protected override listen(): void {
    const { view } = this;
    this.on(PropGuestSelectDialogMediator.SHOW_GUEST_AWARD_TWEEN, (status) => view.propAwardTween(status));
    this.on(HomeCommand.HOME_GUEST_UPDATE, () => view.updateItemData());
    this.on(PropCommand.UPDATE_ITEM, (record) => view.updatePropData(record));
    // Logged in anew: a use whose answer got lost may have taken its item.
    this.on(GameCommand.RECEIVE_GAME, () => view.countAnew());
  }
}

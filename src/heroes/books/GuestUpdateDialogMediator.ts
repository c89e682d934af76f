import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestUpdateDialog } from './GuestUpdateDialog.ts';

export class GuestUpdateDialogMediator extends Mediator<GuestUpdateDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(GuestCommand.UPDATE_BOOK, () => view.update());
    this.on(GameCommand.RECEIVE_GAME, () => view.forgetAttempt());
    this.on(GuestCommand.GUEST_UPGRADE_BOOK_STATUS, (status) => view.upgradeBookStatus(status));
  }
}

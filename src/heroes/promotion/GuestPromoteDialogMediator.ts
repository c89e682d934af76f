import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestPromoteDialog } from './GuestPromoteDialog.ts';

export class GuestPromoteDialogMediator extends Mediator<GuestPromoteDialog> {
  protected override listen(): void {
    this.on(GuestCommand.GUEST_PROMOTE_HERO_STATUS, (status) => this.view.promoteHeroStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => this.view.renew());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { RedeemUI } from './RedeemUI.ts';

export class RedeemUIMediator extends Mediator<RedeemUI> {
  protected override listen(): void {
    this.on(GameCommand.REDEEM_UPDATE, (answer) => this.view.getRedeemUpdate(answer));
  }
}

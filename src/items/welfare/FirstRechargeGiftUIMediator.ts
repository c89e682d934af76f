import { Mediator } from '../../mvc/index.ts';
import { GiftCommand } from '../GiftCommand.ts';
import type { FirstRechargeGiftUI } from './FirstRechargeGiftUI.ts';

export class FirstRechargeGiftUIMediator extends Mediator<FirstRechargeGiftUI> {
  protected override listen(): void {
    this.on(GiftCommand.FIRST_RECHARGE_UPDATE, () => this.view.update());
  }
}

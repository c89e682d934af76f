import { Mediator } from '../../mvc/index.ts';
import { PaymentCommand } from '../../net/PaymentCommand.ts';
import type { CardGiftUI } from './CardGiftUI.ts';

export class CardGiftUIMediator extends Mediator<CardGiftUI> {
  protected override listen(): void {
    this.on(PaymentCommand.CARD_GIFT_UPDATE, () => this.view.update());
    this.on(PaymentCommand.ON_BUY_SUCCESS, () => void this.view.onBuySuccess());
  }
}

import type { CardPayment, GoldPayment, NewPayment, PaymentData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { currentLanguage, Platform } from '../app/settings.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import type { PayItem } from './account/replies.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand } from './GameCommand.ts';
import { PaymentCommand } from './PaymentCommand.ts';
import { StatCommand } from './StatCommand.ts';
import { Currency } from './storeProducts.ts';

type Offer = GoldPayment | CardPayment;

/** The names of the month's card and the year's card in the channel's store. Packs are named by their amount of gold. */
const cardNames: Readonly<Record<number, string>> = { 7: 'yueka', 8: 'nianka' };

/** The offers that cost real money. Only the game server tells whether the player has paid. */
export class PaymentProxy extends RecordProxy<PaymentData> {
  /** The last payment that the game server has reported. */
  buyData: NewPayment | undefined;
  /** The offer that is ordered once the player has chosen how to pay. */
  #payItem: Offer | undefined;
  /** The offer whose order is on its way. */
  #ordered: number | undefined;

  protected override checkData(): void {
    sendNotification(PaymentCommand.CARD_GIFT_UPDATE);
    sendNotification(PaymentCommand.RECHARGE_UPDATE);
  }

  onBuySuccess(payment: NewPayment): void {
    this.buyData = payment;
    sendNotification(PaymentCommand.ON_BUY_SUCCESS);
  }

  buyWing(offer: Offer): void {
    if (Platform.current === Platform.samiro) {
      this.#payItem = offer;
      sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'get_pay_type' });
    } else if (Platform.current.startsWith('38elk')) {
      void this.#pay(offer, { currency: Currency.DVZht, lang: currentLanguage });
    } else void this.#pay(offer);
  }

  nativePay(pay_type: string): void {
    const offer = this.#payItem;
    if (!offer) return;
    this.#payItem = undefined;
    const id = offer.id!;
    const name = cardNames[id] ?? `${(offer as GoldPayment).gold}yb`;
    const extra = {
      contentData: name,
      contentId: id,
      contentType: 'product',
      numItems: 1,
      paymentInfoAvailable: 1,
      totalPrice: offer.price,
    };
    sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_ADDED_PAYMENT_INFO, data: { extra } });
    void this.#pay(offer, { currency: Currency.AsiaSamiro, lang: currentLanguage, pay_type, name });
  }

  /**
   * Nothing on the screen shows that an order is on its way, so the player may tap again. The same offer isn't ordered twice. If
   * he taps another offer, he has changed his mind, and the answer to the earlier order is ignored.
   */
  async #pay({ id, price }: Offer, more: Partial<PayItem> = {}): Promise<void> {
    if (this.#ordered === id) return;
    this.#ordered = id!;
    try {
      await ZUZori.pay({ id: id!, price: price!, ...more });
    } catch (cause) {
      console.error(`Nothing was ordered for ${id}; the player may try again.`, cause);
    }
    this.#ordered = undefined;
  }
}

export function registerPaymentCommand(): void {
  const on = routesTo(PaymentProxy);
  on(PaymentCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(PaymentCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(PaymentCommand.BUY_SUCCESS_RESP, (proxy, payment) => proxy.onBuySuccess(payment));
  on(PaymentCommand.BUY_WING, (proxy, offer) => proxy.buyWing(offer));
  on(PaymentCommand.NATIVE_PAY, (proxy, type) => proxy.nativePay(type));
}

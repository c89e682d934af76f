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

/** What the store calls the two cards; packs are called by their gold. */
const cardNames: Readonly<Record<number, string>> = { 7: 'yueka', 8: 'nianka' };

/** What can be bought with money. That something was paid only the game server tells. */
export class PaymentProxy extends RecordProxy<PaymentData> {
  /** What was paid last. */
  buyData: NewPayment | undefined;
  /** Waits for the player to choose how to pay. */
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
   * Nothing on the screen tells that an order is on its way: further taps mustn't order the same again. Whoever taps another offer has
   * changed his mind, and the earlier order is never heard of.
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

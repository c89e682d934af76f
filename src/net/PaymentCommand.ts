import type { CardPayment, GoldPayment, NewPayment, PaymentData } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const PaymentCommand = {
  DATA_INIT: notice<PaymentData>('PaymentCommand_data_init'),
  DATA_RESP: notice<PaymentData>('PaymentCommand_data_resp'),
  BUY_SUCCESS_RESP: notice<NewPayment>('PaymentCommand_buy_success_resp'),
  /** Buys a pack of gold or a card with money. */
  BUY_WING: notice<GoldPayment | CardPayment>('PaymentCommand_buy_wing'),
  /** The player has chosen in the native shell how to pay. */
  NATIVE_PAY: notice<string>('PaymentCommand_native_pay'),
  /** The offers have changed: this notice is for the page of the gold packs, the next one for that of the cards. */
  RECHARGE_UPDATE: notice('PaymentCommand_recharge_update'),
  CARD_GIFT_UPDATE: notice('PaymentCommand_card_gift_update'),
  ON_BUY_SUCCESS: notice('PaymentCommand_on_buy_success'),
} as const;

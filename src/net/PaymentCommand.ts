import type { NewPayment, PaymentData } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const PaymentCommand = {
  DATA_INIT: notice<PaymentData>('PaymentCommand_data_init'),
  DATA_RESP: notice<PaymentData>('PaymentCommand_data_resp'),
  BUY_SUCCESS_RESP: notice<NewPayment>('PaymentCommand_buy_success_resp'),
} as const;

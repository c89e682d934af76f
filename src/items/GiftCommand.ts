import type { GiftData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const GiftCommand = {
  DATA_INIT: notice<GiftData>('gift_data_init'),
  DATA_RESP: notice<GiftData>('gift_data_resp'),
  /** Claims a gift by its id. */
  GIFT_GET_REQ: notice<number>('gift_grt_req'),
  HANDLE_GIFT_GET_REQ_STATUS: notice<Status>('handle_gift_updata_data_status'),
} as const;

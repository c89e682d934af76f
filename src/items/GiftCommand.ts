import type { Gift, GiftData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const GiftCommand = {
  DATA_INIT: notice<GiftData>('gift_data_init'),
  DATA_RESP: notice<GiftData>('gift_data_resp'),
  /** Claims a gift by its id. */
  GIFT_GET_REQ: notice<Gift.ID>('gift_grt_req'),
  HANDLE_GIFT_GET_REQ_STATUS: notice<Status>('handle_gift_updata_data_status'),
  /** The first recharge's gift has changed, or its claim is answered. The other gifts' answers come from `ShareCommand`. */
  FIRST_RECHARGE_UPDATE: notice('first_recharge_update_view'),
  FIRST_RECHARGE_STATUS: notice<Status>('first_recharge_get_reward_status'),
} as const;

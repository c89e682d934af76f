import type { Status, StoreData } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** A purchase, by the number of the entry in the shop. */
export interface Purchase {
  readonly storeID: number;
  readonly count: number;
}

export const StoreCommand = {
  DATA_INIT: notice<StoreData>('store_data_init'),
  STORE_DATA_RESP: notice<StoreData>('store_data_resp'),
  STORE_GET_STORE_ITEM_REQ: notice<Purchase>('store_get_store_item_req'),
  STORE_GET_STORE_GIFT_REQ: notice<Purchase>('store_get_store_gift_req'),
  /** A success tells which entry was bought. */
  STORE_GET_STORE_ITEM_STATUS: notice<Status>('store_get_store_item_status'),
  STORE_GET_STORE_GIFT_STATUS: notice<Status>('store_get_store_gift_status'),
  STORE_UPDATE_STORE: notice('store_update_store'),
  /** The countdown of the gift packs has gone on by a second. */
  TIMER_UPDATE: notice('StoreUIMediator_timer_update'),
} as const;

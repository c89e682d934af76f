import type { Status, StoreData } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const StoreCommand = {
  DATA_INIT: notice<StoreData>('store_data_init'),
  STORE_DATA_RESP: notice<StoreData>('store_data_resp'),
  STORE_GET_STORE_ITEM_STATUS: notice<Status>('store_get_store_item_status'),
  STORE_GET_STORE_GIFT_STATUS: notice<Status>('store_get_store_gift_status'),
} as const;

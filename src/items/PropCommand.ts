import type { ItemData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** What a player uses, and on whom. */
export interface ItemUse {
  readonly itemID: number;
  readonly count: number;
  /** A hero, child, wife or asset. */
  readonly targetID?: number;
  /** A new name, say, or the place of a fight. */
  readonly params?: string[];
}

export const PropCommand = {
  DATA_INIT: notice<ItemData>('prop_data_init'),
  PROP_DATA_RESP: notice<ItemData>('prop_data_resp'),
  PROP_USE_ITEM_REQ: notice<ItemUse>('prop_use_item_req'),
  PROP_USE_ITEM_STATUS: notice<Status>('prop_use_item_status'),
  PROP_COMPOSITE_ITEM_STATUS: notice<Status>('prop_composite_item_status'),
  PROP_HANDLE_CLOTH_STATUS: notice<Status>('prop_handle_cloth_status'),
  PROP_SET_PALACE_SLOGON_STATUS: notice<Status>('prop_set_palace_slogon_status'),
} as const;

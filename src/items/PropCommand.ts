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

/** Where a hero is to fight again. */
export const PropUseParams = { Stage: 'stage', Dungeon: 'dungeon', UnionDungeon: 'union_dungeon' } as const;

export const PropCommand = {
  DATA_INIT: notice<ItemData>('prop_data_init'),
  PROP_DATA_RESP: notice<ItemData>('prop_data_resp'),

  // What the player asks for
  PROP_USE_ITEM_REQ: notice<ItemUse>('prop_use_item_req'),
  PROP_COMPOSITE_ITEM_REQ: notice<{ readonly itemID: number; readonly num: number }>('prop_composite_item_req'),
  PROP_HANDLE_CLOTH_REQ: notice<{ readonly itemID: number; readonly wear: boolean }>('prop_handle_cloth_req'),
  PROP_SET_PALACE_SLOGON_REQ: notice<{ readonly itemID: number; readonly slogon: string }>('prop_set_palace_slogon_req'),

  // What it answers
  PROP_USE_ITEM_STATUS: notice<Status>('prop_use_item_status'),
  PROP_COMPOSITE_ITEM_STATUS: notice<Status>('prop_composite_item_status'),
  PROP_HANDLE_CLOTH_STATUS: notice<Status>('prop_handle_cloth_status'),
  PROP_SET_PALACE_SLOGON_STATUS: notice<Status>('prop_set_palace_slogon_status'),

  // What has changed, for the pages that show it
  /** The player holds more or fewer of something, as the record that came tells. */
  UPDATE_ITEM: notice<ItemData>('update_item'),
  /** Something has left the bag, the recipes or the robes. */
  UPDATE_ARRAY_DATA: notice('update_array_data'),
  /** A second has passed for the recipes and robes that won't last. */
  TIMER_UPDATE: notice('propUIMediator_timer_update'),
} as const;

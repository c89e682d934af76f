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

/** How often the recipe of an item is to be merged. */
export interface Merge {
  readonly itemID: number;
  readonly num: number;
}
export interface ClothChoice {
  readonly itemID: number;
  readonly wear: boolean;
}
export interface Slogon {
  readonly itemID: number;
  readonly slogon: string;
}

/** How the bag uses an item: the `usage` of the item table. */
export const PropUseType = { NULL: 0, USE: 1, USE_FOR_GUEST: 2, FASHION: 3, FASHION_TIPS: 4 } as const;

/** What an item raises in a hero. */
export const PropLabType = { SKILL_EXP: 0, BOOK_EXP: 1, ARRT: 2 } as const;
export type PropLabType = (typeof PropLabType)[keyof typeof PropLabType];

/** The place where a battle order lets a hero fight again; it is sent as a parameter of the use. */
export const PropUseParams = { Stage: 'stage', Dungeon: 'dungeon', UnionDungeon: 'union_dungeon' } as const;

export const PropCommand = {
  DATA_INIT: notice<ItemData>('prop_data_init'),
  PROP_DATA_RESP: notice<ItemData>('prop_data_resp'),

  // What the player asks for
  PROP_USE_ITEM_REQ: notice<ItemUse>('prop_use_item_req'),
  PROP_COMPOSITE_ITEM_REQ: notice<Merge>('prop_composite_item_req'),
  PROP_HANDLE_CLOTH_REQ: notice<ClothChoice>('prop_handle_cloth_req'),
  PROP_SET_PALACE_SLOGON_REQ: notice<Slogon>('prop_set_palace_slogon_req'),

  // What the server answers
  PROP_USE_ITEM_STATUS: notice<Status>('prop_use_item_status'),
  PROP_COMPOSITE_ITEM_STATUS: notice<Status>('prop_composite_item_status'),
  PROP_HANDLE_CLOTH_STATUS: notice<Status>('prop_handle_cloth_status'),
  PROP_SET_PALACE_SLOGON_STATUS: notice<Status>('prop_set_palace_slogon_status'),
} as const;

import type { Aggress, Status } from '../../content/proto/messages.ts';
import { type Notice, notice } from '../mvc/index.ts';

/** The enemy whom the player has picked from a wave. */
export interface Challenge {
  readonly id: number | null;
  readonly npcName: string;
  readonly batch: number;
}

/** How a fight, or a run through several waves, has ended. `command` is sent when the player closes the result. */
export type CrusadeReport = { readonly command: Notice } & (
  | { readonly type: 'aggress'; readonly batch: number; readonly npcName: string; readonly result: Aggress.Result }
  | { readonly type: 'aggressOneKey'; readonly result: Aggress.OneKey.Result }
);

export const AggressCommand = {
  DATA_INIT: notice<Aggress.Data>('aggress_data_init'),
  DATA_RESP: notice<Aggress.Data>('aggress_data_resp'),
  AGGRESS_RESULT_RESP: notice<Aggress.Result>('aggress_result_resp'),
  AGGRESS_RANK_RESP: notice<Aggress.Rank>('aggress_rank_resp'),
  AGGRESS_ONE_KEY_DATA_RESP: notice<Aggress.OneKey.Data>('aggress_one_key_data_resp'),
  AGGRESS_ONE_KEY_RESULT_RESP: notice<Aggress.OneKey.Result>('aggress_one_key_result_resp'),
  AGGRESS_REQ: notice<Aggress>('aggress_req'),
  AGGRESS_GET_RANK_REQ: notice('aggress_get_rank_req'),
  AGGRESS_ONE_KEY_GET_DATA_REQ: notice('aggress_one_key_get_data_req'),
  AGGRESS_ONE_KEY_REQ: notice<Aggress.OneKey>('aggress_one_key_req'),
  AGGRESS_STATUS: notice<Status>('aggress_status'),
  AGGRESS_GET_RANK_STATUS: notice<Status>('aggress_get_rank_status'),
  AGGRESS_ONE_KEY_GET_DATA_STATUS: notice<Status>('aggress_one_key_get_data_status'),
  AGGRESS_ONE_KEY_STATUS: notice<Status>('aggress_one_key_status'),
} as const;

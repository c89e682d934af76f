import type { Aggress, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const AggressCommand = {
  DATA_INIT: notice<Aggress.Data>('aggress_data_init'),
  DATA_RESP: notice<Aggress.Data>('aggress_data_resp'),
  AGGRESS_RESULT_RESP: notice<Aggress.Result>('aggress_result_resp'),
  AGGRESS_RANK_RESP: notice<Aggress.Rank>('aggress_rank_resp'),
  AGGRESS_ONE_KEY_DATA_RESP: notice<Aggress.OneKey.Data>('aggress_one_key_data_resp'),
  AGGRESS_ONE_KEY_RESULT_RESP: notice<Aggress.OneKey.Result>('aggress_one_key_result_resp'),
  AGGRESS_STATUS: notice<Status>('aggress_status'),
  AGGRESS_GET_RANK_STATUS: notice<Status>('aggress_get_rank_status'),
  AGGRESS_ONE_KEY_GET_DATA_STATUS: notice<Status>('aggress_one_key_get_data_status'),
  AGGRESS_ONE_KEY_STATUS: notice<Status>('aggress_one_key_status'),
} as const;

import type { Status, Trade } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const TradeCommand = {
  DATA_INIT: notice<Trade.Data>('trade_data_init'),
  DATA_RESP: notice<Trade.Data>('trade_data_resp'),
  TRADE_RESULT_RESP: notice<Trade.Result>('trade_result_resp'),
  TRADE_RANK_RESP: notice<Trade.Rank>('trade_rank_resp'),
  TRADE_ONE_KEY_DATA_RESP: notice<Trade.OneKey.Data>('trade_one_key_data_resp'),
  TRADE_ONE_KEY_RESULT_RESP: notice<Trade.OneKey.Result>('trade_one_key_result_resp'),
  DATA_UPDATE: notice('trade_data_update'),
  /** Trades with the place that has this number. */
  TRADE_REQ: notice<number>('trade_req'),
  TRADE_GET_RANK_REQ: notice('trade_get_rank_req'),
  TRADE_ONE_KEY_GET_DATA_REQ: notice('trade_one_key_get_data_req'),
  TRADE_ONE_KEY_REQ: notice<Trade.OneKey>('trade_one_key_req'),
  TRADE_STATUS: notice<Status>('trade_status'),
  TRADE_GET_RANK_STATUS: notice<Status>('trade_get_rank_status'),
  TRADE_ONE_KEY_GET_DATA_STATUS: notice<Status>('trade_one_key_get_data_status'),
  TRADE_ONE_KEY_STATUS: notice<Status>('trade_one_key_status'),
} as const;

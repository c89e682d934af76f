import type { Banquet, BanquetData, HostBanquetResult, SearchBanquetResult, Status } from '../../content/proto/messages.ts';
import type { ItemUseOutcome } from '../items/ItemUseOutcome.ts';
import { notice } from '../mvc/index.ts';

export const RestaurantCommand = {
  DATA_INIT: notice<BanquetData>('restaurant_data_init'),
  HOST_BANQUET_RESULT_RESP: notice<HostBanquetResult>('restaurant_host_banquet_result_resp'),
  BANQUET_RESP: notice<Banquet>('restaurant_banquet_resp'),
  DATA_RESP: notice<BanquetData>('restaurant_data_resp'),
  SEARCH_BANQUET_RESULT_RESP: notice<SearchBanquetResult>('restaurant_search_banquet_result_resp'),
  HOST_BANQUET_STATUS: notice<Status>('restaurant_host_banquet_status'),
  GET_BANQUET_INFO_STATUS: notice<Status>('restaurant_get_banquet_info_status'),
  ATTEND_BANQUET_STATUS: notice<Status>('restaurant_attend_banquet_status'),
  GET_BANQUET_RANK_STATUS: notice<Status>('restaurant_get_banquet_rank_status'),
  BUY_BANQUET_CREDIT_GOOD_STATUS: notice<Status>('restaurant_buy_banquet_credit_good_status'),
  REFRESH_BANQUET_CREDIT_STORE_STATUS: notice<Status>('restaurant_refresh_banquet_credit_store_status'),
  SEARCH_BANQUET_STATUS: notice<Status>('restaurant_search_banquet_status'),
  /** Says what an invitation has brought. */
  RECOVER_STATUS: notice<ItemUseOutcome>('RestaurantUIMediator_recover_status'),
} as const;

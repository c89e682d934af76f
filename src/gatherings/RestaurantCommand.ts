import type {
  AttendBanquet,
  Banquet,
  BanquetData,
  BuyBanquetCreditGood,
  GetBanquetInfo,
  HostBanquet,
  HostBanquetResult,
  SearchBanquet,
  SearchBanquetResult,
  Status,
} from '../../content/proto/messages.ts';
import type { ItemUseOutcome } from '../items/ItemUseOutcome.ts';
import { notice } from '../mvc/index.ts';

export const RestaurantCommand = {
  DATA_INIT: notice<BanquetData>('restaurant_data_init'),
  DATA_RESP: notice<BanquetData>('restaurant_data_resp'),
  BANQUET_RESP: notice<Banquet>('restaurant_banquet_resp'),
  HOST_BANQUET_RESULT_RESP: notice<HostBanquetResult>('restaurant_host_banquet_result_resp'),
  SEARCH_BANQUET_RESULT_RESP: notice<SearchBanquetResult>('restaurant_search_banquet_result_resp'),

  HOST_BANQUET_REQ: notice<HostBanquet>('restaurant_host_banquet_req'),
  GET_BANQUET_INFO_REQ: notice<GetBanquetInfo>('restaurant_get_banquet_info_req'),
  ATTEND_BANQUET_REQ: notice<AttendBanquet>('restaurant_attend_banquet_req'),
  GET_BANQUET_RANK_REQ: notice('restaurant_get_banquet_rank_req'),
  BUY_BANQUET_CREDIT_GOOD_REQ: notice<BuyBanquetCreditGood>('restaurant_buy_banquet_credit_good_req'),
  REFRESH_BANQUET_CREDIT_STORE_REQ: notice('restaurant_refresh_banquet_credit_store_req'),
  SEARCH_BANQUET_REQ: notice<SearchBanquet>('restaurant_search_banquet_req'),

  HOST_BANQUET_STATUS: notice<Status>('restaurant_host_banquet_status'),
  GET_BANQUET_INFO_STATUS: notice<Status>('restaurant_get_banquet_info_status'),
  ATTEND_BANQUET_STATUS: notice<Status>('restaurant_attend_banquet_status'),
  GET_BANQUET_RANK_STATUS: notice<Status>('restaurant_get_banquet_rank_status'),
  BUY_BANQUET_CREDIT_GOOD_STATUS: notice<Status>('restaurant_buy_banquet_credit_good_status'),
  REFRESH_BANQUET_CREDIT_STORE_STATUS: notice<Status>('restaurant_refresh_banquet_credit_store_status'),
  SEARCH_BANQUET_STATUS: notice<Status>('restaurant_search_banquet_status'),
  /** The outcome of using an invitation, which lets the player attend more banquets. */
  RECOVER_STATUS: notice<ItemUseOutcome>('RestaurantUIMediator_recover_status'),

  UPDATE_RESTAURANT: notice('restaurant_update_restaurant'),
  UPDATE_RESTAURANT_DETAIL: notice('restaurant_update_restaurant_detail'),
  UPDATE_RESTAURANT_MSG_DIALOG: notice('restaurant_update_restaurant_msg_dialog'),
  UPDATE_RESTAURANT_EXCHANGE_DIALOG: notice('restaurant_update_restaurant_exchange_dialog'),
  UPDATE_HOLD_RESTAURANT: notice('restaurant_update_hold_restaurant'),
  UPDATE_RESTAURANT_SEARCH_DIALOG: notice('restaurant_update_restaurant_search_dialog'),
  UPDATE_RESTAURANT_JOIN_SELECT_DIALOG: notice('restaurant_update_restaurant_join_select_dialog'),
  /** Sent each second while these count down: the time until the shop has new goods, and the rest of the shown banquet. */
  STORE_TIMER_UPDATE: notice('RestaurantExchangeDialogMediator_timer_update'),
  BANQUET_TIMER_UPDATE: notice('RestaurantCodeJoinDialogMediator_timer_update'),
} as const;

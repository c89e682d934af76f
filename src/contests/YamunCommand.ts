import type { BattleResult, Status, Yamen, YamenOneKeyBattle, YamenSearchResult } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const YamunCommand = {
  DATA_INIT: notice<Yamen>('YamunCommand_init_data'),
  DATA_RESP: notice<Yamen>('YamunCommand_data_resp'),
  FIGHT_RESULT_RESP: notice<BattleResult>('YamunCommand_fight_result_resp'),
  SEARCH_RESULT_RESP: notice<YamenSearchResult>('YamunCommand_search_result_resp'),
  ONE_KEY_RESP: notice<YamenOneKeyBattle.Result>('YamunCommand_one_key_resp'),
  START_BATTLE_STATUS: notice<Status>('YamunCommand_start_battle_status'),
  BUY_ATTRIBUTE_STATUS: notice<Status>('YamunCommand_buy_attribute_status'),
  START_FIGHT_STATUS: notice<Status>('YamunCommand_start_fight_status'),
  GET_LOTTERY_REWARD_STATUS: notice<Status>('YamunCommand_get_lottery_reward_status'),
  CHALLENGE_STATUS: notice<Status>('YamunCommand_challenge_status'),
  SEARCH_STATUS: notice<Status>('YamunCommand_search_status'),
  YAMEN_HISTORY_READ_STATUS: notice<Status>('YamunCommand_yamen_history_read_status'),
  ONE_KEY_STATUS: notice<Status>('YamunCommand_one_key_status'),

  /** Sends out the hero who waits for the player's permission. */
  START_BATTLE_REQ: notice('YamunCommand_start_battle_req'),
  /** Selects one of the opponent's heroes on the screen, by his index. */
  SELECTED_ENEMY: notice<number>('YamunCommand_selected_enemy'),
  START_FIGHT_REQ: notice('YamunCommand_start_battle_fight_req'),
  /** Lets the server hold all remaining debates at once. */
  ONE_KEY_REQ: notice('YamunCommand_one_key_req'),
  GET_LOTTERY_REWARD_REQ: notice<number>('YamunCommand_get_lottery_reward_req'),
  /** Sends the hero with this id against the player of the selected news entry, or against the selected enemy. */
  CHALLENGE_REQ: notice<number>('YamunCommand_challenge_req'),
  SEARCH_REQ: notice<string>('YamunCommand_search_req'),
  RANK_REQ: notice('YamunCommand_rank_req'),
  BUY_TEMPORARY_REQ: notice<number>('YamunCommand_buy_temporary_req'),
  YAMEN_HISTORY_READ_REQ: notice('YamunCommand_yamen_history_read_req'),
  /** Sets whether the store stays closed after a won debate. */
  HIDE_ATTRIBUTE: notice<boolean>('YamunCommand_hide_attribute'),
  SET_SELECTED_NEWS_ID: notice<number>('YamunCommand_set_selected_news_id'),
  SET_SELECTED_REVENGE_ID: notice<number>('YamunCommand_set_selected_revenge_id'),
  SET_CHALLENGE_TYPE: notice<Yamen.BattleType>('YamunCommand_set_challenge_type'),

  DATA_UPDATE: notice('YamunCommand_data_update'),
  COOL_TIME_COUNT_DOWN: notice('YamunCommand_cool_time_count_down'),
  START_BATTLE_STATUS_NOTIF: notice<Status>('YamunCommand_start_battle_status_notif'),
  START_FIGHT_STATUS_NOTIF: notice<Status>('YamunCommand_start_fight_status_notif'),
  FIGHT_RESULT_RESP_NOTIF: notice('YamunCommand_fight_result_resp_notif'),
  GET_LOTTERY_REWARD_STATUS_NOTIF: notice<Status>('YamunCommand_get_lottery_reward_status_notif'),
  BUY_ATTRIBUTE_STATUS_NOTIF: notice<Status>('YamunCommand_buy_attribute_status_notif'),
  CHALLENGE_STATUS_NOTIF: notice<Status>('YamunCommand_challenge_status_notif'),
  SEARCH_STATUS_NOTIF: notice<Status>('YamunCommand_search_status_notif'),
  SEARCH_RESULT_UPDATE: notice('YamunCommand_search_result_update'),
  ONE_KEY_RESP_UPDATE: notice('YamunCommand_one_key_resp_update'),
} as const;

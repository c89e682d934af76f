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
} as const;

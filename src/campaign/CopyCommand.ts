import type {
  Dungeon,
  DungeonRankingLists,
  FightMongolianArmyResult,
  FightWarlordResult,
  Status,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const CopyCommand = {
  DATA_INIT: notice<Dungeon>('copy_data_init'),
  COPY_DATA_RESP: notice<Dungeon>('CopyCommand_copy_data_resp'),
  COPY_FIGHT_MONGO_RESULT_RESP: notice<FightMongolianArmyResult>('CopyCommand_copy_fight_mongo_result_resp'),
  COPY_FIGHT_WARLORD_RESULT_RESP: notice<FightWarlordResult>('CopyCommand_copy_fight_warlord_result_resp'),
  COPY_RANK_DATA_RESP: notice<DungeonRankingLists>('CopyCommand_rank_data_resp'),
  COPY_FIGHT_STATUS: notice<Status>('CopyCommand_copy_fight_status'),
  COPY_GET_RANK_STATUS: notice<Status>('CopyCommand_get_rank_status'),
  COPY_BUY_GOOD_STATUS: notice<Status>('CopyCommand_buy_good_status'),
} as const;

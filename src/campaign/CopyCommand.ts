import type {
  Dungeon,
  DungeonRankingLists,
  FightMongolianArmyResult,
  FightWarlordResult,
  Status,
  WarlordResult,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** The id of the chosen hero while no hero can fight. */
export const noGuest = -1;

export const CopyResultType = { Warlord: 0, Mongo: 1, RankReward: 2 } as const;

/** What the result page shows: the result of a blow at the king or at a wave of the army, or the reward for the whole hunt. */
export type CopyOutcome = { readonly title: string } & (
  | { readonly type: typeof CopyResultType.Warlord; readonly data: FightWarlordResult }
  | { readonly type: typeof CopyResultType.Mongo; readonly data: FightMongolianArmyResult }
  | { readonly type: typeof CopyResultType.RankReward; readonly data: WarlordResult }
);

export const CopyCommand = {
  DATA_INIT: notice<Dungeon>('copy_data_init'),
  COPY_DATA_RESP: notice<Dungeon>('CopyCommand_copy_data_resp'),
  COPY_FIGHT_MONGO_RESULT_RESP: notice<FightMongolianArmyResult>('CopyCommand_copy_fight_mongo_result_resp'),
  COPY_FIGHT_WARLORD_RESULT_RESP: notice<FightWarlordResult>('CopyCommand_copy_fight_warlord_result_resp'),
  COPY_RANK_DATA_RESP: notice<DungeonRankingLists>('CopyCommand_rank_data_resp'),

  COPY_DATA_UPDATE_REQ: notice('CopyCommand_copy_data_update_req'),
  COPY_START_REQ: notice('CopyCommand_copy_start_req'),
  COPY_GET_RANK_REQ: notice('CopyCommand_get_rank_req'),
  COPY_BUY_GOOD_REQ: notice<number>('CopyCommand_buy_good_req'),
  COPY_FIGHT_STATUS: notice<Status>('CopyCommand_copy_fight_status'),
  COPY_GET_RANK_STATUS: notice<Status>('CopyCommand_get_rank_status'),
  COPY_BUY_GOOD_STATUS: notice<Status>('CopyCommand_buy_good_status'),

  SELECT_GUEST: notice<number>('copy_select_guest'),
  /** Sorts the heroes by strength, the strongest first if true. */
  UPDATE_GUEST_ORDER: notice<boolean>('CopyCommond_update_guest_order'),
  STORAGE_HAVE_SHOW_RESULT: notice('CopyCommond_storage_have_show_result'),

  DATA_UPDATE: notice('CopyCommond_data_update'),
  TIMER_UPDATE: notice('CopyCommond_timer_update'),
  UPDATE_GUEST_ITEM: notice('copy_update_guest_item'),
  RANK_DATA_UPDATE: notice('CopyCommond_rank_data_update'),
} as const;

import { Action, Response } from '../../content/proto/messages.ts';
import type { PushId, RequestId } from '../../content/proto/numbers.ts';

/**
 * Requests that the server answers with a status and a result: one of the pushes listed here. Pages read the result when they
 * hear of the status, so `Questions` holds back a status that comes first. Other changes aren't listed: pages follow them by
 * their own notices.
 */
export const results: { readonly [Id in RequestId]?: readonly PushId[] } = {
  [Action.UPGRADE_HERO]: [Response.HERO_DATA],
  [Action.UPGRADE_HERO_HALO]: [Response.HERO_GROUP_UPDATE],
  [Action.HANDLE_AFFAIR]: [Response.AFFAIR_DATA],
  [Action.UPGRADE_CAREER]: [Response.CAREER],
  [Action.HANDLE_CLOTH]: [Response.CAREER],
  [Action.GET_USER_INFO]: [Response.USER_INFO],
  [Action.GET_MAIL_CONTENT]: [Response.MAIL_CONTENT],
  [Action.GET_RANKING_LIST]: [Response.RANK_DATA],
  [Action.START_STAGE_FIGHT]: [Response.STAGE_FIGHT_RESULT],
  [Action.START_STAGE_BOSS_FITHT]: [Response.STAGE_BOSS_FIGHT_RESULT],
  [Action.PUNISH_PRISONER]: [Response.JAIL],
  [Action.DUNGEON_FIGHT]: [Response.FIGHT_MONGOLIAN_ARMY_RESULT, Response.FIGHT_WARLORD_RESULT],
  [Action.GET_DUNGEON_RANK]: [Response.DUNGEON_RANKING_LISTS],
  [Action.TRAIN_CHILD]: [Response.NURSERY],
  [Action.CHILD_TAKE_EXAM]: [Response.NURSERY],
  [Action.GET_RAND_CHILD_NAMES]: [Response.RAND_CHILD_NAMES],
  [Action.GET_GLOBAL_PROPOSALS]: [Response.GLOBAL_PROPOSALS],
  [Action.APPROVE_PROPOSAL]: [Response.MARRIAGE_DATA],
  [Action.CONFIRM_NEW_MARRIAGE]: [Response.MARRIAGE_DATA],
  [Action.VISIT]: [Response.VISIT_RESULT],
  [Action.ONE_KEY_VISIT]: [Response.ONE_KEY_VISIT_RESULT],
  [Action.START_YAMEN_BATTLE]: [Response.YAMEN],
  [Action.YAMEN_CHALLENGE]: [Response.YAMEN],
  [Action.BATTLE]: [Response.BATTLE_RESULT],
  [Action.YAMEN_ONE_KEY_BATTLE]: [Response.YAMEN_ONE_KEY_BATTLE_RESULT],
  [Action.YAMEN_SEARCH]: [Response.YAMEN_SEARCH_RESULT],
  [Action.TRADE]: [Response.TRADE_RESULT],
  [Action.TRADE_GET_RANK]: [Response.TRADE_RANK],
  [Action.TRADE_ONE_KEY_GET_DATA]: [Response.TRADE_ONE_KEY_DATA],
  [Action.TRADE_ONE_KEY]: [Response.TRADE_ONE_KEY_RESULT],
  [Action.AGGRESS]: [Response.AGGRESS_RESULT],
  [Action.AGGRESS_GET_RANK]: [Response.AGGRESS_RANK],
  [Action.AGGRESS_ONE_KEY_GET_DATA]: [Response.AGGRESS_ONE_KEY_DATA],
  [Action.AGGRESS_ONE_KEY]: [Response.AGGRESS_ONE_KEY_RESULT],
  [Action.RANDOM_JOIN_UNION]: [Response.UNION_DATA],
  [Action.SEARCH_UNION]: [Response.SEARCH_UNION_RESULT],
  [Action.CONSTRUCT_UNION]: [Response.UNION_DATA],
  [Action.GET_UNION_MEMBERS]: [Response.UNION_DATA],
  [Action.GET_UNION_RANKS]: [Response.UNION_RANKS],
  [Action.GET_UNION_DETAIL]: [Response.UNION],
  [Action.GET_UNION_TRANSFER_LSIT]: [Response.UNION_TRANSFER_LIST],
  [Action.ENTER_UNION_DUNGEON]: [Response.UNION_DUNGEON],
  [Action.FIGHT_UNION_DUNGEON]: [Response.FIGHT_UNION_DUNGEON_RESULT],
  [Action.HOST_BANQUET]: [Response.HOST_BANQUET_RESULT],
  [Action.GET_BANQUET_INFO]: [Response.BANQUET],
  [Action.SEARCH_BANQUET]: [Response.SEARCH_BANQUET_RESULT],
  [Action.GET_BANQUET_RANK]: [Response.BANQUET_DATA],
  [Action.CREATE_ACADEMY_GROUP]: [Response.CREATE_ACADEMY_GROUP_RESULT],
  [Action.ENTER_ACADEMY_GROUP]: [Response.ACADEMY_GROUP],
  [Action.GET_ACADEMY_RESULT]: [Response.ACADEMY_GROUP_RESULT],
  [Action.ACADEMY_SEAT_KICK]: [Response.ACADEMY_SEAT_KICK_RESULT],
  [Action.SEARCH_ACADEMY]: [Response.SEARCH_ACADEMY_RESULT],
  [Action.GET_ACTIVITY_RANKING_LIST]: [Response.ACTIVITY_RANKING_LIST],
  [Action.STORE_ACTIVITY_GET_INFO]: [Response.STORE_ACTIVITY],
  [Action.STORE_ACTIVITY_USE_ITEM]: [Response.STORE_ACTIVITY_USE_ITEM_RESULT],
  [Action.UNION_CHARGE_ACTIVITY_GET_RECORDS]: [Response.UNION_CHARGE_ACTIVITY_RECORDS],
};

/** Requests that a server may answer with the result alone, without a status. */
export const statusless: readonly number[] = [
  Action.GET_RAND_USER_NAME,
  Action.GET_DUNGEON,
  Action.GET_LOTTERY_ACTIVITY_REWARD,
  Action.SHARE_SUCCESS,
];

import type {
  ActivityData,
  ActivityRankingList,
  GetActivityRewards,
  GetLotteryActivityReward,
  Status,
  StoreActivity,
  UnionChargeActivity,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** The types of activities. Ids are unique only within a type. */
export const ActivityType = {
  Charge: 'charge',
  Time: 'time',
  Rank: 'rank',
  Hero: 'hero',
  Store: 'store',
  UnionRank: 'union_rank',
  unionCharge: 'union_charge',
} as const;

/** Activities that reward recharging (buying gold with money). The other charge activities belong to a festival. */
export const ActivityChargeID = { DayDay: 1, Total: 2, DayCount: 3 } as const;
export const FestivalChargeID = { points: 4, days: 5 } as const;

/** The activities in which heroes can be won. */
export const ActivityHeroID = { MaleHero: 1, FemaleHero: 2 } as const;

/** The races: activities in which players, or alliances, compete for ranks. */
export const ActivityRankID = { xhyl: 1, gq: 2, qmdzf: 3, slzf: 4, ymfszf: 7, xhsb: 8, xhls: 9, yhfszf: 10 } as const;
export const ActivityUnionRankID = { lmjycb: 1, lmslcb: 2, lmqmcb: 3, lmymcb: 4 } as const;

/** The activities with a store and a boss; each has a resource group of its own. */
export const StoreActivityId = { zzd: 2, jtf: 5, wbz: 7, dfs: 9 } as const;

/** Identifies an activity. */
export interface ActivityKey {
  readonly id: number | null;
  readonly type: string | null;
}

/** Says which reward of an activity the player claims. */
export type Claim = Pick<GetActivityRewards, 'activityType' | 'activityID' | 'targetID'> & Partial<GetActivityRewards>;

/** Identifies one of an activity's rankings: that of the players, unless `type` says otherwise. */
export interface RankingKey {
  readonly activityType: string | null;
  readonly activityID: number | null;
  readonly type?: ActivityRankingList.Type;
}

export const ActivityCommand = {
  DATA_INIT: notice<ActivityData>('activity_data_init'),
  DATA_RESP: notice<ActivityData>('activity_data_resp'),
  /** Sent each second while the time of an activity counts down. */
  TIMER_UPDATE: notice('activity_timer_update'),
  /** The activities that reward recharging have changed. */
  DATA_CHARGE_UPDATE: notice('activity_data_charge_rank_update'),
  UPDATE_RANK_ACTIVITIES_VIEW: notice('activity_update_rank_activities_view'),
  /** The activities that offer heroes have changed. */
  UPDATE_ACTIVITIES: notice('activity_update_activities'),

  GET_ACTIVITY_REWARDS: notice<Claim>('get_activity_rewards'),
  HANDLE_GET_ACTIVITY_REWARDS_STATUS: notice<Status>('handle_get_activity_rewards_status'),

  // Rankings
  SET_CURRENT_ACTIVITY: notice<ActivityKey>('activity_set_current_activity'),
  /** Asks for a ranking; with `unionID`, for that of the alliance's members. */
  GET_ACTIVITY_RANKING_LIST: notice<RankingKey & { readonly unionID?: number | null }>('get_activity_ranking_list'),
  UPDATA_RANK_DATA: notice<ActivityRankingList>('activity_updata_rank_data'),
  HANDLE_GET_ACTIVITY_RANKING_LIST_STATUS: notice<Status>('handle_get_activity_ranking_list_status'),
  DATA_RANK_RANKING_UPDATE: notice('activity_data_rank_rank_update'),
  DATA_RANK_RANKING_UNION_USER_UPDATE: notice('activity_data_rank_ranking_union_user_update'),
  DATA_STORE_RANKING_UPDATE: notice<ActivityRankingList>('activity_data_store_rank_update'),
  ACTIVITY_RANKING_LIST_GET_REWARD_REQ: notice<RankingKey>('activity_ranking_list_get_reward_req'),
  ACTIVITY_RANKING_LIST_GET_REWARD_STATUS: notice<Status>('activity_ranking_list_get_reward_status'),

  // Store events
  STORE_ACTIVITY_GET_INFO_REQ: notice<StoreActivity.GetInfo>('store_activity_get_info_req'),
  STORE_ACTIVITY_RESP: notice<StoreActivity>('store_activity_resp'),
  STORE_ACTIVITY_GET_INFO_STATUS: notice<Status>('store_activity_get_info_status'),
  STORE_ACTIVITY_BUY_ITEM_REQ: notice<StoreActivity.BuyItem>('store_activity_buy_item_req'),
  STORE_ACTIVITY_BUY_ITEM_STATUS: notice<Status>('store_activity_buy_item_status'),
  STORE_ACTIVITY_USE_ITEM_REQ: notice<StoreActivity.UseItem>('store_activity_use_item_req'),
  STORE_ACTIVITY_USE_ITEM_RESULT_RESP: notice<StoreActivity.UseItemResult>('store_activity_use_item_result_resp'),
  STORE_ACTIVITY_USE_ITEM_STATUS: notice<Status>('store_activity_use_item_status'),
  BUY_ACTIVITY_CREDIT_ITEM_REQ: notice<CreditPurchase>('buy_activity_credit_item_req'),
  BUY_ACTIVITY_CREDIT_ITEM_STATUS: notice<Status>('buy_activity_credit_item_status'),

  // Which members have taken a reward for the alliance's recharging
  UNION_CHARGE_ACTIVITY_GET_RECORDS_REQ: notice<UnionChargeActivity.GetRecords>('union_charge_activity_get_records_req'),
  UNION_CHARGE_ACTIVITY_GET_RECORDS_RESP: notice<UnionChargeActivity.Records>('union_charge_activity_get_records_resp'),
  UNION_CHARGE_ACTIVITY_GET_RECORDS_STATUS: notice<Status>('union_charge_activity_get_records_status'),

  /** Lotteries have begun or ended, or their prizes have changed. */
  DATA_LOTTERY_ACTIVITY_UPDATE: notice('activity_data_lottery_activity_update'),
  GET_LOTTERY_REWARD: notice<GetLotteryActivityReward>('activity_get_lottery_reward'),
} as const;

/** Says which item the player buys with the points of a store event. */
export interface CreditPurchase {
  readonly activityType: string | null;
  readonly activityID: number | null;
  readonly goodID: number;
}

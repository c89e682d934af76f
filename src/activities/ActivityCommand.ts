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

/** The activities in which heroes can be won. */
export const ActivityHeroID = { MaleHero: 1, FemaleHero: 2 } as const;

/** The activities with a store and a boss; each has a resource group of its own. */
export const StoreActivityId = { zzd: 2, jtf: 5, wbz: 7, dfs: 9 } as const;

/** A reward of an activity, as it is claimed. */
export type Claim = Pick<GetActivityRewards, 'activityType' | 'activityID' | 'targetID'> & Partial<GetActivityRewards>;

export const ActivityCommand = {
  DATA_INIT: notice<ActivityData>('activity_data_init'),
  DATA_RESP: notice<ActivityData>('activity_data_resp'),
  /** Activities that reward recharging. */
  DATA_CHARGE_UPDATE: notice('activity_data_charge_rank_update'),
  /** A second of the time that activities have left has passed. */
  TIMER_UPDATE: notice('activity_timer_update'),
  GET_ACTIVITY_REWARDS: notice<Claim>('get_activity_rewards'),
  /** The answer to a claim. Every page that claims hears it, and looks at what was claimed. */
  GET_ACTIVITY_REWARDS_STATUS: notice<{ readonly status: Status; readonly info: Claim }>('get_activity_rewards_status'),
  /** Lotteries have begun, ended or got other prizes. */
  DATA_LOTTERY_ACTIVITY_UPDATE: notice('activity_data_lottery_activity_update'),
  GET_LOTTERY_REWARD: notice<GetLotteryActivityReward>('activity_get_lottery_reward'),
  UPDATA_RANK_DATA: notice<ActivityRankingList>('activity_updata_rank_data'),
  STORE_ACTIVITY_USE_ITEM_RESULT_RESP: notice<StoreActivity.UseItemResult>('store_activity_use_item_result_resp'),
  STORE_ACTIVITY_RESP: notice<StoreActivity>('store_activity_resp'),
  UNION_CHARGE_ACTIVITY_GET_RECORDS_RESP: notice<UnionChargeActivity.Records>('union_charge_activity_get_records_resp'),
  HANDLE_GET_ACTIVITY_REWARDS_STATUS: notice<Status>('handle_get_activity_rewards_status'),
  HANDLE_GET_ACTIVITY_RANKING_LIST_STATUS: notice<Status>('handle_get_activity_ranking_list_status'),
  STORE_ACTIVITY_BUY_ITEM_STATUS: notice<Status>('store_activity_buy_item_status'),
  STORE_ACTIVITY_USE_ITEM_STATUS: notice<Status>('store_activity_use_item_status'),
  STORE_ACTIVITY_GET_INFO_STATUS: notice<Status>('store_activity_get_info_status'),
  ACTIVITY_RANKING_LIST_GET_REWARD_STATUS: notice<Status>('activity_ranking_list_get_reward_status'),
  BUY_ACTIVITY_CREDIT_ITEM_STATUS: notice<Status>('buy_activity_credit_item_status'),
  UNION_CHARGE_ACTIVITY_GET_RECORDS_STATUS: notice<Status>('union_charge_activity_get_records_status'),
} as const;

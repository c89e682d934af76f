import { Action, Code } from '../../../content/proto/messages.ts';
import type { Feature } from '../../feature.ts';
import { refuse } from '../../Refusal.ts';
import { claimRechargeReward, rechargeRewards } from '../items/rechargeRewards.ts';

export const activitiesFeature: Feature = {
  records: {
    activityData: (player) => ({
      chargeActivities: rechargeRewards(player),
      timeActivities: [],
      rankActivities: [],
      lotteryActivities: [],
    }),
  },
  requests: {
    [Action.GET_ACTIVITY_REWARDS]: (player, { activityType, activityID, targetID }) =>
      activityType === 'charge' ? claimRechargeReward(player, activityID ?? 0, targetID ?? 0) : refuse(Code.INVALID_ID),
  },
};

import type { ActivityData } from '../../content/proto/messages.ts';

/** The activities' record as it is decoded: a list that wasn't sent is empty. */
export const activityData = (lists: { readonly [Name in keyof ActivityData]?: readonly object[] } = {}): ActivityData =>
  ({
    chargeActivities: [],
    timeActivities: [],
    rankActivities: [],
    heroActivities: [],
    storeActivities: [],
    unionRankActivities: [],
    unionChargeActivities: [],
    lotteryActivities: [],
    ...lists,
  }) as ActivityData;

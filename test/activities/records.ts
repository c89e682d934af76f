import type { ActivityData } from '../../content/proto/messages.ts';
import { HOUR, startOfDay } from '../../world/calendar.ts';
import type { World } from '../../world/World.ts';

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

/** Seconds until an hour of one of the world's days. */
export const untilDay = (world: World, day: number, hour = 10): number => startOfDay(world, day) + hour * HOUR - world.now;

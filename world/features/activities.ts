import type { Feature } from '../feature.ts';

export const activitiesFeature: Feature = {
  records: {
    activityData: () => ({ chargeActivities: [], timeActivities: [], rankActivities: [], lotteryActivities: [] }),
  },
};

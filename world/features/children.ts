import type { Feature } from '../feature.ts';

export const childrenFeature: Feature = {
  records: {
    nursery: () => ({ children: [], seats: 2, isUnlocked: false, extendSeatNeedGold: 100, seatsLimit: 10, oneKeyNeedSeats: 5 }),
  },
};

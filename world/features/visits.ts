import type { Feature } from '../feature.ts';

export const visitsFeature: Feature = {
  records: {
    visitData: () => ({
      luck: 60,
      Stamina: { remain: 3, limit: 3, recoverTime: 0 },
      autoDisasterRelief: { luck: 60, useCoin: false, useGrain: false },
      disasterReliefs: [
        { id: 1, consumeType: 'coin', consumeValue: 1000, addLuck: 2 },
        { id: 2, consumeType: 'grain', consumeValue: 1000, addLuck: 2 },
        { id: 3, consumeType: 'gold', consumeValue: 10, addLuck: 2 },
      ],
      oneKeyNeedVIPLevel: 2,
    }),
  },
};

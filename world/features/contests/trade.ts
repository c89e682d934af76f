import type { Feature } from '../../feature.ts';

export const tradeFeature: Feature = {
  records: {
    tradeData: () => ({
      conf: { unlockOneKeyWinNum: 50, unlockCareerLevel: 10 },
      place: { id: 1, intel: 500, coins: 5000, rewards: [] },
      oneKeyUnlocked: false,
    }),
  },
};

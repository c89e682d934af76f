import type { Feature } from '../../feature.ts';

export const yamenFeature: Feature = {
  records: {
    yamen: () => ({
      isUnlocked: false,
      hasStarted: false,
      orbs: 0,
      score: 0,
      battleTimesInfo: {
        battleRemainTimes: 4,
        cooldownTime: 0,
        hasHero: false,
        battleCommandTimesLimit: 5,
        battleCommandRemainTimes: 5,
      },
      history: { defenseRecords: [], enemies: [], unreadNum: 0 },
      newsBoard: { news: [], lastChallengeID: 0 },
      conf: { OneKeyBattleVIP: 3 },
    }),
  },
};

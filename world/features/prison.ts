import type { Feature } from '../feature.ts';

export const prisonFeature: Feature = {
  records: {
    jail: () => ({
      prisoners: [],
      fame: { remain: 0, limit: 100, dailyProduce: 0 },
      oneKeyPunishNeedPrisoners: 5,
      oneKeyPunishOn: false,
    }),
  },
};

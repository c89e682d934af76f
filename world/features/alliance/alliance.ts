import { unionDailyConstruction } from '../../../content/config/unionDailyConstruction.ts';
import { Union, type UnionConstruction } from '../../../content/proto/messages.ts';
import type { Feature } from '../../feature.ts';

export const allianceFeature: Feature = {
  records: {
    unionData: () => ({
      conf: {
        createNeedGold: 500,
        dungeonStartTime: { hour: 8, minute: 0 },
        dungeonEndTime: { hour: 24, minute: 0 },
        transferNeedJob: Union.Job.JOB_VICE_PRESIDENT,
        transferNeedFortune: 1000,
        transferNeedDays: 3,
      },
      isUnlocked: false,
      applyingUnions: [],
      exitCooldownTime: 0,
      contributions: 0,
      totalContributions: 0,
      applicants: [],
      constructionData: {
        today: 0,
        constructions: Object.entries(unionDailyConstruction).map(([id, { cost_item_id, cost_item_num, effect }]) => ({
          id: Number(id) as UnionConstruction.ID,
          needItem: { id: cost_item_id, count: cost_item_num },
          unionExp: effect.union_exp,
          unionFortune: effect.union_wealth,
          contribution: effect.contribution,
        })),
      },
      store: { goods: [] },
    }),
  },
};

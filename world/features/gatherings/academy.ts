import { itemID } from '../../../content/config/items/all.ts';
import type { Feature } from '../../feature.ts';

export const academyFeature: Feature = {
  records: {
    academyData: () => ({
      conf: {
        unlockCareerLevel: 7,
        createGroupItem: itemID('翰林令牌'),
        protectItemID: itemID('黄马褂'),
        protectTime: 7200,
        cooldownTime: 1800,
        hostExpIncr: 0.2,
        titleExpIncrs: [1, 0.5, 0.25, 0.2],
      },
      createExpRate: 10,
      myGroupID: 0,
      hasResult: false,
      groups: [],
      exp: 0,
      cooldownRemain: 0,
      bookLevel: 0,
      books: [],
    }),
  },
};

import { stacks } from '../../content/config/items/all.ts';
import type { Feature } from '../feature.ts';

export const sharingFeature: Feature = {
  records: {
    socialData: () => ({
      dailyShare: { count: 0, limit: 1, cooldown: 0, reward: stacks({ 元宝: 20 }), canGetReward: false },
      assetRecover: { count: 0, limit: 0 },
    }),
  },
};

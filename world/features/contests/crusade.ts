import { enemies } from '../../../content/config/enemy.ts';
import { stageEnemy } from '../../../content/config/pace.ts';
import { Aggress } from '../../../content/proto/messages.ts';
import type { Feature } from '../../feature.ts';

export const crusadeFeature: Feature = {
  records: {
    aggressData: () => ({
      conf: { unlockChapterID: 5, unlockOneKeyWinNum: 50 },
      batch: 1,
      enemies: Object.keys(enemies)
        .slice(0, 3)
        .map((id, index) => ({
          id: index + 1,
          type: Aggress.Enemy.Type.MINION,
          typeID: Number(id),
          score: 1,
          exp: 5,
          rewards: [],
          ...stageEnemy(1, 1, index + 1),
        })),
      oneKeyUnlocked: false,
    }),
  },
};

import { achievementLadders } from '../../content/config/achievement.ts';
import { stacks } from '../../content/config/items/all.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';
import { measure } from './measures.ts';

/** How many stages of each ladder are paid: they are claimed from the lowest up. */
const paid = kept('achievements', (): Record<number, number> => ({}));

export const achievementsFeature: Feature = {
  records: {
    achievements: (player) =>
      Object.entries(achievementLadders).map(([id, { measure: what, stages }]) => ({
        id: Number(id),
        progress: measure(player, what),
        targets: stages.map(({ value, rewards }, index) => ({
          id: index,
          value,
          gotten: index < (paid(player)[Number(id)] ?? 0),
          rewards: stacks(rewards),
        })),
      })),
  },
};

import { achievementLadders } from '../../../content/config/achievement.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { refuse } from '../../Refusal.ts';
import { measure } from '../../measures.ts';
import { receive } from '../items/purse.ts';

/** How many stages of each achievement were claimed. They can only be claimed in their order. */
const paid = kept('achievements', (): Record<number, number> => ({}));

export const achievementsFeature: Feature = {
  records: {
    achievements: (player) =>
      Object.entries(achievementLadders).map(([id, { measure: what, stages }]) => ({
        id: Number(id),
        progress: measure(player, what),
        targets: stages.map(({ value, rewards }, index) => ({
          id: index + 1,
          value,
          gotten: index < (paid(player)[Number(id)] ?? 0),
          rewards,
        })),
      })),
  },
  requests: {
    [Action.GET_ACHIEVEMENT_REWARDS]: (player, { achievementID, targetID }) => {
      const { measure: what, stages } = achievementLadders[achievementID ?? 0] ?? refuse(Code.INVALID_ID);
      const { value, rewards } = stages[(targetID ?? 0) - 1] ?? refuse(Code.INVALID_ID);
      const next = (paid(player)[achievementID!] ?? 0) + 1;
      if (targetID! < next) refuse(Code.ALREADY_GOTTEN);
      if (targetID! > next) refuse(Code.LAST_NO_GOTTEN);
      if (measure(player, what) < value) refuse(Code.NO_DONE);
      paid(player)[achievementID!] = next;
      return receive(player, ...rewards);
    },
  },
};

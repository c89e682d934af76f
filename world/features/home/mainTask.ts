import type { Measure } from '../../../content/config/deeds.ts';
import { mainDuties, type TaskDuty } from '../../../content/config/mainTask.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { addHero, heroes } from '../heroes/heroes.ts';
import { measure } from '../../measures.ts';
import { receive, used } from '../items/purse.ts';

const mainTask = kept('mainTask', () => ({ id: 1 }));

/** How far a player is with a task. What he has done before the task came counts too. */
function progress(player: Player, { kind, params: [param = 0] }: TaskDuty): number {
  if (kind === 'itemUse') return used(player)[param] ?? 0;
  if (kind === 'heroLevel') return heroes(player)[param]?.level ?? 0;
  return measure(player, kind satisfies Measure);
}

export const mainTaskFeature: Feature = {
  records: {
    mainTask: (player) => {
      const { id } = mainTask(player);
      const duty = mainDuties[id];
      if (!duty) return { id, isOver: true };
      const { target, type, params, rewards, unlockHeroID } = duty;
      return { id, target, progress: progress(player, duty), type, params, rewards, unlockHeroID, isOver: false };
    },
  },
  requests: {
    [Action.GET_MAIN_TASK_REWARDS]: (player) => {
      const task = mainTask(player);
      const duty = mainDuties[task.id] ?? refuse(Code.END);
      if (progress(player, duty) < duty.target) refuse(Code.NO_DONE);
      task.id++;
      if (duty.unlockHeroID) addHero(player, duty.unlockHeroID);
      return receive(player, ...duty.rewards);
    },
  },
};

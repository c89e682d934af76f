import { dailyChests, dailyDuties, type DailyDuty } from '../../../content/config/dailyTask.ts';
import { itemID, stacks } from '../../../content/config/items/all.ts';
import { numbered } from '../../../content/config/numbered.ts';
import { Action, Code, type DailyTask } from '../../../content/proto/messages.ts';
import { oneOf } from '../../chance.ts';
import { deedsToday } from '../../deeds.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { receive } from '../items/purse.ts';
import { today } from './diligence.ts';

const chests = numbered(dailyChests);

const progress = (player: Player, { deed, target }: DailyDuty): number => Math.min(target, deedsToday(player)[deed] ?? 0);

/** Writes down that a reward of the day is taken, or refuses to give it twice. */
function take(taken: number[], id: number): void {
  if (taken.includes(id)) refuse(Code.ALREADY_GOTTEN);
  taken.push(id);
}

export const dailyTasksFeature: Feature = {
  records: {
    dailyTaskData: (player) => ({
      tasks: Object.entries(dailyDuties).map(([id, duty]) => ({
        id: Number(id) as DailyTask.ID,
        target: duty.target,
        progress: progress(player, duty),
        gotten: today(player).paid.includes(Number(id)),
        rewardActivePoints: duty.activePoints,
        rewardExp: duty.merit,
        rewardGold: duty.gold,
      })),
      activePoints: today(player).activity,
      targets: Object.entries(chests).map(([id, { points, rewards }]) => ({
        id: Number(id),
        points,
        gotten: today(player).opened.includes(Number(id)),
        rewards: stacks(rewards),
      })),
    }),
  },
  requests: {
    [Action.DAILY_TASK_GET_REWARDS]: (player, { taskID }) => {
      const duty = dailyDuties[taskID ?? 0] ?? refuse(Code.INVALID_ID);
      if (progress(player, duty) < duty.target) refuse(Code.NO_DONE);
      take(today(player).paid, taskID!);
      const { activePoints, merit, gold } = duty;
      return receive(
        player,
        { id: itemID('活跃度'), count: activePoints },
        { id: itemID('政绩'), count: merit },
        { id: itemID('元宝'), count: gold },
      );
    },
    /** Opens a chest, which gives gold and one of its other items, chosen by chance. */
    [Action.GET_ACTIVE_TARGET_REWARDS]: (player, { targetID }) => {
      const { points, rewards } = chests[targetID ?? 0] ?? refuse(Code.INVALID_ID);
      if (today(player).activity < points) refuse(Code.NO_ENOUGH);
      take(today(player).opened, targetID!);
      const [gold, ...goods] = stacks(rewards);
      return receive(player, gold!, oneOf(goods));
    },
  },
};

import { dailyChests, dailyDuties } from '../../content/config/dailyTask.ts';
import { stacks } from '../../content/config/items/all.ts';
import type { DailyTask } from '../../content/proto/messages.ts';
import { deedsToday } from '../deeds.ts';
import { keptToday } from '../facts.ts';
import type { Feature } from '../feature.ts';
import type { Player } from '../Player.ts';

const today = keptToday('dailyTasks', () => ({ activity: 0, paid: [] as number[], opened: [] as number[] }));

export function addActivity(player: Player, points: number): void {
  today(player).activity += points;
}

export const dailyTasksFeature: Feature = {
  records: {
    dailyTaskData: (player) => ({
      tasks: Object.entries(dailyDuties).map(([id, { deed, target, activePoints, merit, gold }]) => ({
        id: Number(id) as DailyTask.ID,
        target,
        progress: Math.min(target, deedsToday(player)[deed] ?? 0),
        gotten: today(player).paid.includes(Number(id)),
        rewardActivePoints: activePoints,
        rewardExp: merit,
        rewardGold: gold,
      })),
      activePoints: today(player).activity,
      targets: dailyChests.map(({ points, rewards }, id) => ({
        id,
        points,
        gotten: today(player).opened.includes(id),
        rewards: stacks(rewards),
      })),
    }),
  },
};

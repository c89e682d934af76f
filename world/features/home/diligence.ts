import { keptToday } from '../../facts.ts';
import type { Player } from '../../Player.ts';

/** How active a player has been today, and which of the day's tasks and chests have paid. */
export const today = keptToday('dailyTasks', () => ({ activity: 0, paid: [] as number[], opened: [] as number[] }));

export function addActivity(player: Player, points: number): void {
  today(player).activity += points;
}

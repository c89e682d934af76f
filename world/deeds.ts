import type { Deed } from '../content/config/deeds.ts';
import { kept, keptToday } from './facts.ts';
import type { Player } from './Player.ts';

type Counts = Partial<Record<Deed, number>>;

/**
 * How often a player has done each thing so far, for tasks, achievements and rankings. `deedsToday` counts only the present day.
 */
export const deeds = kept('deeds', ({ facts }: Player): Counts => {
  // Older worlds kept the banquet score with the other facts about banquets.
  const { score = 0 } = (facts['banquets'] ?? {}) as { score?: number };
  return { banquetScore: score };
});
export const deedsToday = keptToday('deedsToday', (): Counts => ({}));

/** Features report here what a player has done. `at` is earlier than the present if it ended while the world wasn't running. */
export function did(player: Player, deed: Deed, times = 1, at = player.now): void {
  for (const counts of [deeds(player), deedsToday(player)]) counts[deed] = (counts[deed] ?? 0) + times;
  for (const { onDeed } of player.world.features) onDeed?.(player, deed, times, at);
}

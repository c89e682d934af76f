import type { Deed } from '../content/config/deeds.ts';
import { kept, keptToday } from './facts.ts';
import type { Player } from './Player.ts';

type Counts = Partial<Record<Deed, number>>;

/** How often a player has done each thing, in all and today: tasks, achievements and rankings read it here. */
export const deeds = kept('deeds', ({ facts }: Player): Counts => {
  // Older worlds kept this one among the banquets.
  const { score = 0 } = (facts['banquets'] ?? {}) as { score?: number };
  return { banquetScore: score };
});
export const deedsToday = keptToday('deedsToday', (): Counts => ({}));

/** Every feature says here what a player has done. What came to its end while the world stood still has its own time. */
export function did(player: Player, deed: Deed, times = 1, at = player.now): void {
  for (const counts of [deeds(player), deedsToday(player)]) counts[deed] = (counts[deed] ?? 0) + times;
  for (const { onDeed } of player.world.features) onDeed?.(player, deed, times, at);
}

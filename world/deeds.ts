import type { Deed } from '../content/config/deeds.ts';
import { kept, keptToday } from './facts.ts';
import type { Player } from './Player.ts';

type Counts = Partial<Record<Deed, number>>;

/** How often a player has done each thing, in all and today: tasks, achievements and rankings read it here. */
export const deeds = kept('deeds', (): Counts => ({}));
export const deedsToday = keptToday('deedsToday', (): Counts => ({}));

/** Every feature says here what a player has done. */
export function did(player: Player, deed: Deed, times = 1): void {
  for (const counts of [deeds(player), deedsToday(player)]) counts[deed] = (counts[deed] ?? 0) + times;
  for (const { onDeed } of player.world.features) onDeed?.(player, deed, times);
}

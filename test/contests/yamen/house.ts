import { heroArrivals } from '../../../content/config/hero.ts';
import { HOUR } from '../../../world/calendar.ts';
import { endOfDay, type Keeper } from '../../../world/facts.ts';
import { addHero, heroes } from '../../../world/features/heroes/heroes.ts';
import type { Player } from '../../../world/Player.ts';

export const champion = heroArrivals.start;
/** Beyond any level that can be reached: he beats whoever he meets in a young world, and hardly gets a scratch. */
export const UNBEATABLE = 1600;

/** Enough heroes for the yamen, one of whom has a level. */
export function fillHouse(player: Player, level: number): void {
  for (const id of heroArrivals.mainLine.slice(0, 14)) addHero(player, id);
  heroes(player)[champion]!.level = level;
}

/** Seconds until a whole day's dispatches lie ahead, at whatever hour a test begins. */
export const untilMorning = ({ now }: Keeper): number => endOfDay(now) + HOUR - now;

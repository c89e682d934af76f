import { heroArrivals } from '../../../content/config/hero.ts';
import { HOUR } from '../../../world/calendar.ts';
import { Yamen } from '../../../content/proto/messages.ts';
import { endOfDay, type Keeper } from '../../../world/facts.ts';
import { addHero, heroes } from '../../../world/features/heroes/heroes.ts';
import { announce } from '../../../world/features/contests/yamen/aftermath.ts';
import { isUnlocked } from '../../../world/features/contests/yamen/facts.ts';
import { peopleOf } from '../../../world/people/people.ts';
import type { Person } from '../../../world/people/Person.ts';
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

/** The first of the simulated players who has the yamen. */
export const rival = (player: Player): Person => peopleOf(player).find(isUnlocked)!;

/** Brings him into the news: in a young world nobody has so many heroes to lose yet. */
export function makeNews(player: Player): void {
  const [attacker, defender] = [rival(player), peopleOf(player)[1]];
  const deed = { type: Yamen.BattleType.NORMAL, heroID: champion, winNum: 20, killAll: true, time: Math.floor(player.now) };
  announce({ attacker, defender: defender!, ...deed });
}

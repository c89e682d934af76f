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
/** A level that no hero can reach. With it he beats everybody in a young world, and loses hardly any strength. */
export const UNBEATABLE = 1600;

/** Gives the player enough heroes for the yamen. Only one of them, the champion, gets the level. */
export function fillHouse(player: Player, level: number): void {
  for (const id of heroArrivals.mainLine.slice(0, 14)) addHero(player, id);
  heroes(player)[champion]!.level = level;
}

/** Seconds until shortly after midnight. From there a test has a whole day's dispatches, at whatever hour it begins. */
export const untilMorning = ({ now }: Keeper): number => endOfDay(now) + HOUR - now;

/** The first simulated player to whom the yamen is open. */
export const rival = (player: Player): Person => peopleOf(player).find(isUnlocked)!;

/** Makes news of the rival's victory. In a young world there is none, because nobody has enough heroes for such a defeat yet. */
export function makeNews(player: Player): void {
  const [attacker, defender] = [rival(player), peopleOf(player)[1]];
  const deed = { type: Yamen.BattleType.NORMAL, heroID: champion, winNum: 20, killAll: true, time: Math.floor(player.now) };
  announce({ attacker, defender: defender!, ...deed });
}

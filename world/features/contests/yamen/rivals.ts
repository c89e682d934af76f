import { Yamen } from '../../../../content/proto/messages.ts';
import { HOUR, MINUTE } from '../../../calendar.ts';
import { type Occasion, occasions } from '../../../chance.ts';
import { kept } from '../../../facts.ts';
import { measure } from '../../../measures.ts';
import { peopleOf } from '../../../people/people.ts';
import type { Person } from '../../../people/Person.ts';
import { heroesOf, type Somebody } from '../../../people/somebody.ts';
import type { Player } from '../../../Player.ts';
import { announce, isNews, type Outcome, settle } from './aftermath.ts';
import { closestTo, won } from './battles.ts';
import { changeScore, isUnlocked } from './facts.ts';
import { sweep } from './debate.ts';

const { NORMAL, HUNT } = Yamen.BattleType;

/** How often simulated players come for a real one, and how many of their raids count after a long time away. */
const RAIDS = { every: 6 * HOUR, most: 4 };
/** The same for their feuds with one another. */
const FEUDS = { every: 15 * MINUTE, most: 200 };
const CHAMPIONS = 3;
const HUNT_CHANCE = 0.15;

/** Up to when each series has been played out. */
const playedUntil = kept('yamenRivals', (): Record<string, number> => ({}));

/** What has happened since it was last asked; the first time, since `from`. */
function due({ world }: Player, series: string, { every, most }: typeof RAIDS, from: number): Occasion[] {
  const since = (playedUntil(world)[series] = Math.min(playedUntil(world)[series] ?? from, world.now));
  const all = occasions(series, every, { from: since, until: world.now });
  if (all.length) playedUntil(world)[series] = all.at(-1)!.time;
  return all.slice(-most);
}

/** A simulated player sends one of his so many best heroes. */
function attack(attacker: Person, defender: Somebody, { time, chance }: Occasion, among: number): Outcome {
  const hero = chance.pick(attacker.heroes.toSorted((a, b) => b.attack - a.attack).slice(0, among));
  const house = heroesOf(defender);
  const winNum = sweep(hero, house, chance);
  const type = chance.next() < HUNT_CHANCE ? HUNT : NORMAL;
  return { attacker, defender, type, heroID: hero.id, winNum, killAll: winNum === house.length, time };
}

/** Lets the simulated players do what a player who knows the yamen would hear of. */
export function stirRivals(player: Player): void {
  const { server, now } = player;
  const court = peopleOf(player).filter(isUnlocked);
  if (!court.length) return;
  for (const occasion of due(player, `feuds ${server}`, FEUDS, now - FEUDS.most * FEUDS.every)) {
    const [attacker, defender] = [0, 1].map(() => occasion.chance.pick(court).at(occasion.time)) as [Person, Person];
    if (attacker.num === defender.num || ![attacker, defender].every(isUnlocked)) continue;
    const feud = attack(attacker, defender, occasion, CHAMPIONS);
    if (!isNews(feud)) continue;
    announce(feud);
    settle(feud);
    changeScore(attacker, won.score * feud.winNum);
  }
  for (const occasion of due(player, `raids ${player.id}`, RAIDS, now)) {
    const attacker = occasion.chance.pick(closestTo(measure(player, 'power'), court));
    // As with the player's own dispatches, the lot decides who goes.
    settle(attack(attacker, player, occasion, Infinity));
  }
}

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

/** How often simulated players attack a real one, and how many attacks count at most after a long absence. */
const RAIDS = { every: 6 * HOUR, most: 4 };
/** The same for their attacks on one another. */
const FEUDS = { every: 15 * MINUTE, most: 200 };
const CHAMPIONS = 3;
const HUNT_CHANCE = 0.15;

/** The time up to which each series of attacks has been played. */
const playedUntil = kept('yamenRivals', (): Record<string, number> => ({}));

/** The occasions since the last call; at the first call, those since `from`. */
function due({ world }: Player, series: string, { every, most }: typeof RAIDS, from: number): Occasion[] {
  const since = (playedUntil(world)[series] = Math.min(playedUntil(world)[series] ?? from, world.now));
  const all = occasions(series, every, { from: since, until: world.now });
  if (all.length) playedUntil(world)[series] = all.at(-1)!.time;
  return all.slice(-most);
}

/** Lets a simulated player attack with one of his best heroes; `among` says of how many. */
function attack(attacker: Person, defender: Somebody, { time, chance }: Occasion, among: number): Outcome {
  const hero = chance.pick(attacker.heroes.toSorted((a, b) => b.attack - a.attack).slice(0, among));
  const house = heroesOf(defender);
  const winNum = sweep(hero, house, chance);
  const type = chance.next() < HUNT_CHANCE ? HUNT : NORMAL;
  return { attacker, defender, type, heroID: hero.id, winNum, killAll: winNum === house.length, time };
}

/** Plays the attacks of simulated players that this player would hear of: on one another, and on him. */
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
    // The attacker's hero is any of his, as chance also chooses the player's when he is sent out.
    settle(attack(attacker, player, occasion, Infinity));
  }
}

import { armyHours, huntHours, huntRewards, lastWave, waveLoot } from '../../../content/config/dungeonRules.ts';
import { type Hours, MINUTE, openingOn, type Span } from '../../calendar.ts';
import { chanceOf, occasions } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { dayOf, endOfDay, kept } from '../../facts.ts';
import { peopleOf } from '../../people/people.ts';
import type { Place } from '../../people/Person.ts';
import { everybody, infoOf, nameOf, type Somebody } from '../../people/somebody.ts';
import { Player } from '../../Player.ts';
import { ranked } from '../../ranking.ts';
import { sum } from '../../sum.ts';
import { measureOf, runningTurns } from '../activities/turns.ts';
import { receive } from '../items/purse.ts';

/** About so often one of the simulated players strikes, in seconds. */
const STRIKE_EVERY = 2.5 * MINUTE;
const REMEMBERED_KILLERS = 20;

interface Killer {
  readonly userID: string;
  readonly userName: string;
  readonly killAt: number;
}

/** One day's fight of a whole server: first the army's waves, then its king. */
export interface Raid {
  readonly midnight: number;
  /** The time up to which the simulated players' blows have been counted. */
  seenUntil: number;
  /** Wave number n has n times this health. */
  readonly waveHP: number;
  wave: number;
  waveDamage: number;
  /** Who has beaten each wave, the latest first. */
  readonly reports: { readonly userName: string; readonly titleID: number; readonly batch: number; readonly itemID: number }[];
  readonly kingHP: number;
  /** The damage that each player has done to the king, by the players' numbers. */
  readonly damage: Record<string, number>;
  killer?: Killer;
}

const fronts = kept('raids', (): Record<string, { raid: Raid; killers: Killer[] }> => ({}));
export const earnings = kept('dungeon', () => ({ score: 0, credits: 0 }));

/** A player's rank in a hunt that has ended while he was offline; 0 when he has been told. */
export const missed = kept('huntMissed', () => ({ midnight: 0, rank: 0 }));

export function earn(player: Player, points: number): void {
  earnings(player).score += points;
  earnings(player).credits += points;
}

export const spanOf = (hours: Hours, { midnight }: Pick<Raid, 'midnight'>): Span => openingOn(dayOf(midnight) - 1, hours);

/** The simulated players' blows in a span. Most come from the few most active, so real players find places in the ranking. */
function blows(place: Place, span: Span) {
  const due = span.from < span.until ? occasions(`raid ${place.server}`, STRIKE_EVERY, span) : [];
  const people = due.length ? peopleOf(place) : [];
  return due.map(({ time, chance }) => {
    const person = people[Math.floor(people.length * chance.next() ** 4)]!.at(time);
    return { person, time, attack: Math.ceil(person.power * chance.between(0.08, 0.25)) };
  });
}

/**
 * The enemy is about as strong as all blows of the day's simulated players, so luck and the real players decide who wins. While
 * an activity counts fallen kings he is weaker and always falls. Otherwise players could miss the activity's last prize without
 * their fault.
 */
function newRaid(place: Place): Raid {
  const midnight = endOfDay(place.world.now);
  const isCounted = runningTurns(place.world).some((turn) => measureOf(turn) === 'warlordKill');
  const strength = (hours: Hours) => blows(place, spanOf(hours, { midnight })).reduce((sum, { attack }) => sum + attack, 0);
  return {
    midnight,
    seenUntil: 0,
    waveHP: Math.ceil(strength(armyHours) / ((lastWave * (lastWave + 1)) / 2)),
    wave: 1,
    waveDamage: 0,
    reports: [],
    kingHP: Math.ceil(strength(huntHours) * chanceOf('king', place.server, midnight).between(0.8, isCounted ? 0.95 : 1.08)),
    damage: {},
  };
}

const frontOf = (place: Place) => (fronts(place.world)[place.server] ??= { raid: newRaid(place), killers: [] });

/** Those who have beaten the king, the latest first. */
export const killersOf = (place: Place): readonly Killer[] => frontOf(place).killers;

export const waveLeft = ({ waveHP, wave, waveDamage }: Raid): number => waveHP * wave - waveDamage;
export const kingLeft = ({ kingHP, damage }: Raid): number => Math.max(0, kingHP - sum(Object.values(damage)));

/** Strikes the present wave, and returns its number if it is beaten. */
export function strikeArmy(raid: Raid, one: Somebody, attack: number): number | undefined {
  raid.waveDamage += attack;
  if (waveLeft(raid) > 0) return undefined;
  const batch = raid.wave++;
  raid.waveDamage = 0;
  raid.reports.unshift({ userName: nameOf(one), titleID: infoOf(one).titleID ?? 0, batch, itemID: waveLoot(batch) });
  return batch;
}

export const huntReward = (rank: number) => huntRewards.find(({ lastRank }) => rank > 0 && rank <= lastRank);

export function strikeKing(raid: Raid, one: Somebody, attack: number, time: number): void {
  raid.damage[one.num] = (raid.damage[one.num] ?? 0) + attack;
  if (kingLeft(raid)) return;
  raid.killer = { userID: `${one.server}:${one.num}`, userName: nameOf(one), killAt: Math.floor(time) };
  frontOf(one).killers = [raid.killer, ...killersOf(one)].slice(0, REMEMBERED_KILLERS);
  // Players who are offline get their rewards too.
  for (const { one: hunter, rank } of ranked(everybody(one), ({ num }) => raid.damage[num] ?? 0)) {
    if (!(hunter instanceof Player)) continue;
    did(hunter, 'warlordKill');
    const reward = huntReward(rank);
    if (!reward) continue;
    earn(hunter, reward.points);
    receive(hunter, reward.item);
    if (!hunter.world.isOnline(hunter)) Object.assign(missed(hunter), { midnight: raid.midnight, rank });
  }
}

function catchUp(place: Place, raid: Raid): void {
  const since = (hours: Hours) => {
    const { from, until } = spanOf(hours, raid);
    return blows(place, { from: Math.max(from, raid.seenUntil), until: Math.min(until, place.world.now) });
  };
  for (const { person, time, attack } of since(armyHours)) {
    if (raid.wave <= lastWave) strikeArmy(raid, person, attack);
    raid.seenUntil = time;
  }
  for (const { person, time, attack } of since(huntHours)) {
    if (!raid.killer) strikeKing(raid, person, attack, time);
    raid.seenUntil = time;
  }
}

/** Today's raid. Each call first adds the simulated players' blows that are due by now; an earlier day's raid is finished. */
export function raidOf(place: Place): Raid {
  const front = frontOf(place);
  catchUp(place, front.raid);
  if (front.raid.midnight !== endOfDay(place.world.now)) catchUp(place, (front.raid = newRaid(place)));
  return front.raid;
}

import { banquetGifts, banquetRank, banquetTypes } from '../../../content/config/banquet.ts';
import { BanquetType } from '../../../content/proto/messages.ts';
import { began, DAY, MINUTE } from '../../calendar.ts';
import { chanceOf, shuffled } from '../../chance.ts';
import { dayOf, momentOf } from '../../facts.ts';
import { characters } from '../../people/people.ts';
import type { Person, Place } from '../../people/Person.ts';
import { admitted, LASTS } from './Venue.ts';

const { HOME, OFFICE } = BanquetType.ID;
export const EVERY = 20 * MINUTE;
export const MOUSE = 4;
/** The number of turns in a day. At each of them a simulated player may open a banquet. */
const SLOTS = DAY / EVERY;

type Kind = (typeof banquetTypes)[number];

/** A simulated player, by his place among `characters`, at the banquet of another. */
interface Visit {
  readonly guest: number;
  readonly time: number;
  readonly seat: number;
  readonly gift: number;
}

interface Party {
  readonly turn: number;
  readonly host: number;
  readonly type: Kind['id'];
  readonly guests: readonly Visit[];
}

interface Gain {
  readonly time: number;
  readonly score: number;
}

/** A banquet's kind. If it was removed from the tables meanwhile, the first kind counts. `giftOf` does the same for gifts. */
export const kindOf = (type: BanquetType.ID | null): Kind => banquetTypes.find(({ id }) => id === type) ?? banquetTypes[0];
export const seatsOf = ({ type }: { readonly type: BanquetType.ID }): number => kindOf(type).seatsNum;
export const giftOf = ({ gift }: { readonly gift: number }) => banquetGifts.find(({ id }) => id === gift) ?? banquetGifts[0];
export const scoreOf = (guests: readonly { readonly gift: number }[]): number =>
  guests.reduce((sum, guest) => sum + giftOf(guest).score, 0);

/** Chooses a seat by luck. Seats near the door are taken more often, so that a hall looks full long before it is. */
export const anySeat = (seats: number, luck: number): number => 1 + Math.floor(seats * luck ** 1.6);
/** When a guest comes, by his `place` from 0 to 1: the first within minutes, the last when half the time is over. */
export const arrivalOf = (from: number, place: number, window = LASTS / 2): number => from + 20 + Math.floor(place ** 3 * window);

/** The turn of the day at which a simulated player can be host. Of several with the same turn, the most active usually is. */
const slotOf = (index: number): number => (19 * index) % SLOTS;
const hostOn = (day: number, hosts: readonly number[]): number | undefined =>
  hosts[day % 4 ? 0 : Math.floor(day / 4) % hosts.length];
/** So many of the most active simulated players usually give large banquets, to compete in races for the banquet score. */
const AMBITIOUS = 18;

/** The banquets that simulated players give in a day. Each is host once at most, and visits one office and two home banquets. */
function planned(place: Place, day: number): Party[] {
  const first = Math.ceil(momentOf(day) / EVERY);
  const able = admitted(place, banquetRank, day);
  const chance = chanceOf('parties', day);
  const halls = Array.from({ length: SLOTS }, (_, slot) => {
    const host = hostOn(
      day,
      able.filter((index) => slotOf(index) === slot),
    );
    const type = chance.next() < (host! < AMBITIOUS ? 0.75 : 0.15) ? OFFICE : HOME;
    const most = Math.round(seatsOf({ type }) * chance.between(0.4, 0.75));
    return { turn: first + slot, host, type, most, guests: [] as number[] };
  });
  const ways = shuffled([...halls.keys()].slice(1), () => chance.next());
  for (const type of [OFFICE, HOME, HOME]) {
    for (const guest of able) {
      const open = ways.find((way) => {
        const hall = halls[(slotOf(guest) + way) % SLOTS]!;
        return hall.type === type && hall.host !== undefined && hall.guests.length < hall.most && !hall.guests.includes(guest);
      });
      if (open) halls[(slotOf(guest) + open) % SLOTS]!.guests.push(guest);
    }
  }
  return halls.flatMap(({ turn, host, type, guests }) => {
    const from = turn * EVERY;
    // All guests come before midnight. When the clocks change in spring, the last turns don't belong to this day at all.
    const window = Math.min(LASTS / 2, momentOf(day + 1) - from - MINUTE);
    if (host === undefined || window < 0) return [];
    const visits = guests.map((guest, index) => ({
      guest,
      time: arrivalOf(from, (index + chance.next()) / guests.length, window),
      seat: anySeat(seatsOf({ type }), chance.next()),
      gift: chance.next() < 0.06 ? MOUSE : chance.pick([1, 2, 2, 3]),
    }));
    return [{ turn, host, type, guests: visits }];
  });
}

/** The scores that a day's banquets bring each person: for his gifts at once, for his own banquet when it is over. */
function gainsOf(parties: readonly Party[]): Gain[][] {
  const gains = characters.map((): Gain[] => []);
  for (const { turn, host, guests } of parties) {
    for (const visit of guests) gains[visit.guest]!.push({ time: visit.time, score: Math.max(0, scoreOf([visit])) });
    gains[host]!.push({ time: turn * EVERY + LASTS, score: Math.max(0, scoreOf(guests)) });
  }
  return gains;
}

/** The banquets of the latest days, remembered because every record needs them. */
const days = new Map<string, { readonly parties: readonly Party[]; readonly gains: readonly (readonly Gain[])[] }>();
const MOST_DAYS = 8;

function dayAt(place: Place, day: number) {
  const key = `${began(place.world).at} ${day}`;
  if (!days.has(key)) {
    if (days.size >= MOST_DAYS) days.clear();
    const parties = planned(place, day);
    days.set(key, { parties, gains: gainsOf(parties) });
  }
  return days.get(key)!;
}

export const partyAt = (place: Place, turn: number): Party | undefined =>
  dayAt(place, dayOf(turn * EVERY)).parties.find((party) => party.turn === turn);

const sums = new Map<string, readonly number[]>();
/** Each person's score from all banquets up to and including a day, when all of them are over. */
function sumsOf(place: Place, day: number): readonly number[] {
  const opened = began(place.world).at;
  let last = day;
  while (last >= dayOf(opened) && !sums.has(`${opened} ${last}`)) last--;
  let all = sums.get(`${opened} ${last}`) ?? characters.map(() => 0);
  while (last++ < day) {
    const { gains } = dayAt(place, last);
    all = all.map((sum, index) => gains[index]!.reduce((more, { score }) => more + score, sum));
    sums.set(`${opened} ${last}`, all);
  }
  return all;
}

const places = new Map(characters.map(({ num }, index) => [num, index]));

/** A simulated player's banquet score, calculated from the banquets at which players can see him. */
export function scoreOfPerson(person: Person): number {
  const [today, index] = [dayOf(person.time), places.get(person.num)!];
  const latest = [today - 1, today].filter((day) => day >= dayOf(began(person.world).at));
  return latest
    .flatMap((day) => dayAt(person, day).gains[index]!)
    .filter(({ time }) => time <= person.time)
    .reduce((sum, { score }) => sum + score, sumsOf(person, today - 2)[index]!);
}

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
/** The turns of a day at which somebody may open. */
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

/** A banquet may outlast its kind, and a guest his gift's: what has left the tables counts as the first that is there. */
export const kindOf = (type: BanquetType.ID | null): Kind => banquetTypes.find(({ id }) => id === type) ?? banquetTypes[0];
export const seatsOf = ({ type }: { readonly type: BanquetType.ID }): number => kindOf(type).seatsNum;
export const giftOf = ({ gift }: { readonly gift: number }) => banquetGifts.find(({ id }) => id === gift) ?? banquetGifts[0];
export const scoreOf = (guests: readonly { readonly gift: number }[]): number =>
  guests.reduce((sum, guest) => sum + giftOf(guest).score, 0);

/** The seats near the door fill first: a hall looks full long before it is. */
export const anySeat = (seats: number, luck: number): number => 1 + Math.floor(seats * luck ** 1.6);
/** The first are at the door within minutes, the last drop in when half the time is over. */
export const arrivalOf = (from: number, place: number, window = LASTS / 2): number => from + 20 + Math.floor(place ** 3 * window);

/** Everybody has a turn of the day of his own, the keenest far apart. Of those who share one the keenest is host on most days. */
const slotOf = (index: number): number => (19 * index) % SLOTS;
const hostOn = (day: number, hosts: readonly number[]): number | undefined =>
  hosts[day % 4 ? 0 : Math.floor(day / 4) % hosts.length];
/** Whoever wants to be first in a race of banquets spends on the large ones. */
const AMBITIOUS = 18;

/** What simulated players give one another in a day: each is host once at most, and goes to an office banquet and two at home. */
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
    // Nobody's visit belongs to the next day; and in spring a day may have fewer turns.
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

/** What a day's parties bring everybody: his gifts' scores at once, and his own banquet's when it is over. */
function gainsOf(parties: readonly Party[]): Gain[][] {
  const gains = characters.map((): Gain[] => []);
  for (const { turn, host, guests } of parties) {
    for (const visit of guests) gains[visit.guest]!.push({ time: visit.time, score: Math.max(0, scoreOf([visit])) });
    gains[host]!.push({ time: turn * EVERY + LASTS, score: Math.max(0, scoreOf(guests)) });
  }
  return gains;
}

/** Every record asks for them. */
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
/** What the parties up to a day's have brought everybody when all of them are over. */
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

/** A simulated player's score follows from the banquets at which he is seen. */
export function scoreOfPerson(person: Person): number {
  const [today, index] = [dayOf(person.time), places.get(person.num)!];
  const latest = [today - 1, today].filter((day) => day >= dayOf(began(person.world).at));
  return latest
    .flatMap((day) => dayAt(person, day).gains[index]!)
    .filter(({ time }) => time <= person.time)
    .reduce((sum, { score }) => sum + score, sumsOf(person, today - 2)[index]!);
}

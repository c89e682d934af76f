import { banquetGifts, banquetTypes } from '../../../content/config/banquet.ts';
import type { BanquetType } from '../../../content/proto/messages.ts';
import { MINUTE } from '../../calendar.ts';
import { chanceOf } from '../../chance.ts';
import type { Place } from '../../Person.ts';
import type { World } from '../../World.ts';
import { type Gathering, LASTS, type Official, simulated, Venue } from './Venue.ts';

export interface Guest {
  readonly who: Official;
  readonly time: number;
  /** Counted from 1. */
  readonly seat: number;
  readonly gift: number;
}

export interface Feast extends Gathering {
  readonly type: BanquetType.ID;
  readonly isPublic: boolean;
  /** How many simulated players will come with a mouse. */
  readonly mice: number;
  /** The real players who have come. */
  readonly visits: Guest[];
}

const EVERY = 20 * MINUTE;
const MOUSE = 4;
/** Simulated players keep it free as long as they can: whoever opens the door sees where he may sit. */
const BY_THE_DOOR = 5;

export const seatsOf = ({ type }: Pick<Feast, 'type'>): number => banquetTypes.find(({ id }) => id === type)!.seatsNum;
export const giftOf = ({ gift }: Guest) => banquetGifts.find(({ id }) => id === gift)!;
export const isMouse = ({ gift }: Guest): boolean => gift === MOUSE;
export const scoreOf = (guests: readonly Guest[]): number => guests.reduce((sum, guest) => sum + giftOf(guest).score, 0);

/** Sixty simulated players are hosts and sixty others are guests, in an order in which nobody comes twice within sixty. */
const hostOf = (place: Place, turn: number): Official => simulated(place, 2 * ((7 * turn) % 60), turn * EVERY);
const guestOf = (place: Place, turn: number, time: number): Official => simulated(place, 2 * ((7 * turn) % 60) + 1, time);

export const house = new Venue<Feast>('feasts', EVERY, (place, turn) => {
  const { id: type, seatsNum } = banquetTypes[turn % 3 ? 0 : 1];
  const mice = Math.floor(chanceOf('mice', turn).between(0, 1 + seatsNum / 10));
  return { host: hostOf(place, turn), type, isPublic: true, mice, visits: [] };
});

/** The simulated players who mean to come. They leave some seats to real ones. */
function invited(place: Place, feast: Feast): Guest[] {
  const chance = chanceOf('guests', feast.id, feast.from);
  const seats = seatsOf(feast);
  // The seats near the door fill first: a hall looks full long before it is.
  const anySeat = () => 1 + Math.floor(seats * chance.next() ** 1.6);
  const first = Math.floor(chance.between(0, 60));
  const count = Math.round(seats * chance.between(0.55, 0.7) * (feast.isPublic ? 1 : 0.75));
  const friends = Array.from({ length: count }, (_, index) => {
    // The first are at the door within minutes, the last drop in when it is half over.
    const time = feast.from + 20 + Math.floor(((index + chance.next()) / count) ** 3 * (LASTS / 2));
    return { who: guestOf(place, first + index, time), time, seat: anySeat(), gift: chance.pick([1, 2, 2, 3]) };
  });
  // Mice come from hosts who have just opened: their banquets outlast this one, and revenge can be taken there.
  const foes = Array.from({ length: feast.mice }, (_, index) => {
    const turn = Math.floor(feast.from / EVERY) + 3 + index;
    return { who: hostOf(place, turn), time: Math.floor((turn + chance.next()) * EVERY), seat: anySeat(), gift: MOUSE };
  });
  return [...friends, ...foes];
}

/** Who sits there by now, in the order of their coming. Whoever found his seat taken has moved on to the next. */
export function guestsOf(world: World, feast: Feast): Guest[] {
  const seats = seatsOf(feast);
  const come = invited({ world, server: feast.server }, feast).filter(({ time }) => time <= world.now);
  const guests: Guest[] = [];
  for (const guest of [...come, ...feast.visits].toSorted((a, b) => a.time - b.time).slice(0, seats)) {
    let { seat } = guest;
    const isPolite = !feast.visits.includes(guest) && guests.length < seats - 1;
    while (guests.some((other) => other.seat === seat) || (isPolite && seat === BY_THE_DOOR)) seat = (seat % seats) + 1;
    guests.push({ ...guest, seat });
  }
  return guests;
}

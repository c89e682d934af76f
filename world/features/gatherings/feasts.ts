import { banquetRank } from '../../../content/config/banquet.ts';
import type { BanquetType } from '../../../content/proto/messages.ts';
import { chanceOf, shuffled } from '../../chance.ts';
import { dayOf } from '../../facts.ts';
import type { Place } from '../../people/Person.ts';
import type { World } from '../../World.ts';
import { anySeat, arrivalOf, EVERY, MOUSE, partyAt, seatsOf } from './parties.ts';
import { admitted, type Gathering, isSimulated, LASTS, type Official, simulated, Venue } from './Venue.ts';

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
  /** The real players who have come. */
  readonly visits: Guest[];
}

/** A seat next to the door. Simulated players leave it free as long as they can, so that a player who enters sees a free seat. */
const BY_THE_DOOR = 5;

export const isMouse = ({ gift }: Guest): boolean => gift === MOUSE;

export const house = new Venue<Feast>('feasts', EVERY, (place, turn) => {
  const party = partyAt(place, turn);
  return party && { host: simulated(place, party.host, turn * EVERY), type: party.type, isPublic: true, visits: [] };
});

/** The simulated guests of a real player's banquet. They leave some seats to real players. */
function friendsOf(place: Place, feast: Feast): Guest[] {
  const chance = chanceOf('guests', feast.id, feast.from);
  const seats = seatsOf(feast);
  const count = Math.round(seats * chance.between(0.55, 0.7) * (feast.isPublic ? 1 : 0.75));
  const friends = shuffled(admitted(place, banquetRank, dayOf(feast.from)), () => chance.next()).slice(0, count);
  return friends.map((index, nth) => {
    const time = arrivalOf(feast.from, (nth + chance.next()) / count);
    return { who: simulated(place, index, time), time, seat: anySeat(seats, chance.next()), gift: chance.pick([1, 2, 2, 3]) };
  });
}

/** The simulated guests who bring mice. They are hosts of the next banquets, so that the player can take revenge there. */
function foesOf(place: Place, feast: Feast): Guest[] {
  const chance = chanceOf('foes', feast.id, feast.from);
  const seats = seatsOf(feast);
  const first = Math.ceil(feast.from / EVERY) + 3;
  const turns = Array.from({ length: LASTS / EVERY - 4 }, (_, index) => first + index);
  const hosts = turns.flatMap((turn) => partyAt(place, turn) ?? []).slice(0, feast.isPublic ? seats / 10 : 0);
  return hosts.map(({ turn, host }) => {
    const time = Math.floor((turn + chance.next()) * EVERY);
    return { who: simulated(place, host, time), time, seat: anySeat(seats, chance.next()), gift: MOUSE };
  });
}

function invited(place: Place, feast: Feast): Guest[] {
  if (!isSimulated(feast)) {
    const foes = foesOf(place, feast);
    // Somebody who brings a mouse doesn't come as a friend too.
    return [...friendsOf(place, feast).filter(({ who }) => !foes.some((foe) => foe.who.num === who.num)), ...foes];
  }
  const { guests } = partyAt(place, feast.from / EVERY)!;
  return guests.map(({ guest, ...visit }) => ({ ...visit, who: simulated(place, guest, visit.time) }));
}

/** The guests who have arrived by now, in this order. If a guest's seat was taken he has got the next free one. */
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

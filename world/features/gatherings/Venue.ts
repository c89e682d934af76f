import { began, HOUR } from '../../calendar.ts';
import { kept, momentOf } from '../../facts.ts';
import { characters } from '../../people/people.ts';
import { type Character, Person, type Place } from '../../people/Person.ts';
import { type Somebody, somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import type { World } from '../../World.ts';
import { career } from '../home/career.ts';
import { user } from '../home/user.ts';
import { wornTitle } from '../items/wardrobe.ts';

/** Somebody as he was when he came in: what he becomes later changes nothing of what has happened. */
export interface Official {
  readonly num: string;
  readonly name: string;
  readonly avatarID: number;
  readonly rank: number;
  readonly merit: number;
  readonly title: number;
}

export function officialOf(one: Somebody): Official {
  if (one instanceof Person) {
    const { num, name, avatarID, rank, merit, title } = one;
    return { num, name, avatarID, rank, merit, title };
  }
  const { name, avatarID } = user(one);
  const { rank, merit } = career(one);
  return { num: one.num, name, avatarID, rank, merit, title: wornTitle(one) };
}

/**
 * What has become of somebody: of a simulated player by a moment that is caught up with, of a real one by now. Whom the host has taken
 * out of the file stays as he was.
 */
export function grown(place: Place, official: Official, time: number): Official {
  const one = somebody(place, official.num);
  return one ? officialOf(one instanceof Person ? one.at(time) : one) : official;
}

const admissions = new Map<string, readonly number[]>();
/** Simulated players keep the rules of a house, too: the places among `characters` of those who have the rank for it on a day. */
export function admitted(place: Place, rank: number, day: number): readonly number[] {
  const [key, time] = [`${began(place.world).at} ${rank} ${day}`, momentOf(day)];
  const may = (character: Character): boolean => new Person(character, place, time).rank >= rank;
  if (!admissions.has(key))
    admissions.set(
      key,
      [...characters.keys()].filter((index) => may(characters[index]!)),
    );
  return admissions.get(key)!;
}
export const simulated = (place: Place, index: number, time: number): Official =>
  officialOf(new Person(characters[index]!, place, time));

/** What everything that lasts has. Times are whole seconds, so that no order hangs on a rounding. */
export interface Gathering {
  /** Odd with a simulated host, even with a real one. */
  readonly id: number;
  readonly server: string;
  readonly host: Official;
  readonly from: number;
}
type Own<Kind> = Omit<Kind, 'id' | 'server' | 'from'>;

export const LASTS = 3 * HOUR;
export const endOf = ({ from }: Gathering): number => from + LASTS;
/** One that has yet to begin comes from a clock that was wrong and has been set back. */
export const isOver = (gathering: Gathering, now: number): boolean => endOf(gathering) <= now || gathering.from > now;
export const isSimulated = ({ id }: Pick<Gathering, 'id'>): boolean => id % 2 === 1;

/**
 * A house in which simulated players take turns to be hosts, and real ones may be. A gathering is only kept once a real player
 * has a part in it; all else follows from its number.
 */
export class Venue<Kind extends Gathering> {
  readonly #facts: (world: World) => { opened: number; gatherings: Kind[] };
  readonly #every: number;
  readonly #invent: (place: Place, turn: number) => Own<Kind> | undefined;

  /** A simulated host may open at every turn, `every` seconds after the last. */
  constructor(name: string, every: number, invent: (place: Place, turn: number) => Own<Kind> | undefined) {
    this.#facts = kept(name, () => ({ opened: 0, gatherings: [] }));
    this.#every = every;
    this.#invent = invent;
  }

  /** Those that real players have a part in, on all servers, over or not. */
  kept(world: World): readonly Kind[] {
    return this.#facts(world).gatherings;
  }

  /** The oldest first. */
  running(place: Place): Kind[] {
    const { server, world } = place;
    const real = this.kept(world).filter((each) => each.server === server && !isOver(each, world.now));
    const last = Math.floor(world.now / this.#every);
    const turns = Array.from({ length: LASTS / this.#every }, (_, ago) => last - ago);
    const invented = turns
      .filter((turn) => !real.some(({ id }) => id === 2 * turn + 1))
      .flatMap((turn) => {
        const own = this.#invent(place, turn);
        return own ? [{ ...own, id: 2 * turn + 1, server, from: turn * this.#every } as Kind] : [];
      });
    return [...invented, ...real].toSorted((a, b) => a.from - b.from);
  }

  find(place: Place, id: number | null): Kind | undefined {
    return this.running(place).find((each) => each.id === id);
  }

  open(player: Player, own: Omit<Own<Kind>, 'host'>): Kind {
    const id = 2 * ++this.#facts(player.world).opened;
    return this.keep(player.world, {
      ...own,
      id,
      server: player.server,
      host: officialOf(player),
      from: Math.floor(player.now),
    } as Kind);
  }

  /** From now on what is written into it lasts. */
  keep(world: World, gathering: Kind): Kind {
    const { gatherings } = this.#facts(world);
    if (!gatherings.includes(gathering)) gatherings.push(gathering);
    return gathering;
  }

  forget(world: World, gathering: Kind): void {
    this.#facts(world).gatherings = this.kept(world).filter((each) => each !== gathering);
  }
}

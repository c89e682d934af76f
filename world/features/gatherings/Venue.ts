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

/** A person as he was when he came to a gathering. If he changes later, what has happened there stays as it was. */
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

/** The same person as he is at `time` if he is simulated, else as he is now. If he was removed from the world he is unchanged. */
export function grown(place: Place, official: Official, time: number): Official {
  const one = somebody(place, official.num);
  return one ? officialOf(one instanceof Person ? one.at(time) : one) : official;
}

const admissions = new Map<string, readonly number[]>();
/** The simulated players who have the required rank on a day, as indexes of `characters`. */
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

/** What banquets and study groups have in common. Times are whole seconds, so that rounding can't change an order. */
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
/** A gathering that begins in the future counts as over: the clock was wrong when it began, and has been set back. */
export const isOver = (gathering: Gathering, now: number): boolean => endOf(gathering) <= now || gathering.from > now;
export const isSimulated = ({ id }: Pick<Gathering, 'id'>): boolean => id % 2 === 1;

/**
 * A house in which simulated players are hosts by turns, and real ones can be too. Only gatherings in which a real player takes
 * part are saved. All others are calculated from their numbers.
 */
export class Venue<Kind extends Gathering> {
  readonly #facts: (world: World) => { opened: number; gatherings: Kind[] };
  readonly #every: number;
  readonly #invent: (place: Place, turn: number) => Own<Kind> | undefined;

  /** Every `every` seconds there is a turn, at which `invent` can return a gathering with a simulated host. */
  constructor(name: string, every: number, invent: (place: Place, turn: number) => Own<Kind> | undefined) {
    this.#facts = kept(name, () => ({ opened: 0, gatherings: [] }));
    this.#every = every;
    this.#invent = invent;
  }

  /** The gatherings in which real players take part, on all servers, over or not. */
  kept(world: World): readonly Kind[] {
    return this.#facts(world).gatherings;
  }

  /** All gatherings that are going on, the oldest first. */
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

  /** Saves a gathering, with all that is changed in it from now on. */
  keep(world: World, gathering: Kind): Kind {
    const { gatherings } = this.#facts(world);
    if (!gatherings.includes(gathering)) gatherings.push(gathering);
    return gathering;
  }

  forget(world: World, gathering: Kind): void {
    this.#facts(world).gatherings = this.kept(world).filter((each) => each !== gathering);
  }
}

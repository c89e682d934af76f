import { Sex } from '../../content/proto/messages.ts';
import type { World } from '../World.ts';
import { cast } from './cast.ts';
import { type Character, Person, type Place, stepOf } from './Person.ts';

/** The titles of the first people in the list, one each. All other titles are left to real players. */
const titles = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** The simulated players as they are in every world. */
export const characters: readonly Character[] = cast.map(([name, avatarID, vipLevel, alliance], index) => ({
  num: String(1_000_000_007 + 4_999 * index),
  name,
  sex: avatarID < 5 ? Sex.FEMALE : Sex.MALE,
  avatarID,
  vipLevel,
  title: titles[index] ?? 0,
  alliance,
  // A few advance very fast, and most play only now and then.
  zeal: 2.4 / (1 + index / 12),
}));

/**
 * The last answer of `peopleOf`. It is remembered because nearly every record needs it, and it changes only every few minutes.
 */
let latest: { readonly world: World; readonly moment: string; readonly people: readonly Person[] } | undefined;

/** The simulated players of a server, as they are now. */
export function peopleOf(place: Place): readonly Person[] {
  const { world, server } = place;
  const time = stepOf(world, world.now);
  const moment = `${server} ${time}`;
  if (latest?.world !== world || latest.moment !== moment)
    latest = { world, moment, people: characters.map((character) => new Person(character, place, world.now)) };
  return latest.people;
}

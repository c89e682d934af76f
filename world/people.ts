import { Chance } from '../content/art/kit/chance.ts';
import { titles as titleTable } from '../content/config/title.ts';
import { Sex } from '../content/proto/messages.ts';
import { fullName } from './names.ts';
import { type Character, Person, type Place, stepOf } from './Person.ts';
import type { World } from './World.ts';

export interface Alliance {
  /** Six digits. */
  readonly id: number;
  readonly name: string;
  readonly level: number;
}

const chance = new Chance('丹墀');
const random = () => chance.next();

export const alliances: readonly Alliance[] = [
  '清风社',
  '铁血盟',
  '白鹿书院',
  '天下粮仓',
  '醉仙楼',
  '不早朝',
  '烟雨阁',
  '长安客',
  '小鱼塘',
  '御前行走',
  '饺子馆',
  '五更天',
].map((name, index) => ({ id: 100_001 + 137 * index, name, level: 10 - Math.floor(index / 2) }));

/** Worn by whoever leads, one person each. Two thrones wait for somebody. */
const titles = Object.values(titleTable)
  .flatMap(({ id, in_palace }) => (in_palace ? [id] : []))
  .slice(0, -2);

const taken = new Set<string>();
function newName(sex: Sex): string {
  const name = fullName(sex, random);
  if (taken.has(name)) return newName(sex);
  taken.add(name);
  return name;
}

function invent(index: number): Character {
  const sex = random() < 0.5 ? Sex.MALE : Sex.FEMALE;
  // A few hurry far ahead, and most look in now and then.
  const zeal = 2.4 / (1 + index / 12);
  return {
    num: String(1_000_000_007 + 4_999 * index),
    name: newName(sex),
    sex,
    avatarID: Math.floor(random() * 5) + (sex === Sex.MALE ? 5 : 0),
    vipLevel: Math.floor(2.5 * zeal + 4 * random() ** 3),
    title: titles[index] ?? 0,
    alliance: random() < 0.8 ? alliances[Math.floor(alliances.length * random())] : undefined,
    zeal,
  };
}

/** Two hundred who play beside the players, the keenest first. */
export const characters: readonly Character[] = Array.from({ length: 200 }, (_, index) => invent(index));

/** Nearly every record asks for them, and they change only step by step. */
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

import { Chance } from '../content/art/kit/chance.ts';
import { meritFor, powerAt } from '../content/config/pace.ts';
import { titles as titleTable } from '../content/config/title.ts';
import { type Draft, Sex, type UserInfo } from '../content/proto/messages.ts';
import { fullName } from './names.ts';

/** Somebody who plays beside the player: always there, always the same. */
export interface Person {
  readonly num: string;
  readonly name: string;
  readonly sex: Sex;
  readonly avatarID: number;
  readonly rank: number;
  readonly vipLevel: number;
  readonly title: number;
  /** The chapter that they fight in; everything else they have is what one has by then. */
  readonly chapter: number;
  readonly power: number;
  readonly intimacy: number;
  /** The alliance they belong to, if any. */
  readonly alliance: Alliance | undefined;
}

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

function invent(index: number): Person {
  const sex = random() < 0.5 ? Sex.MALE : Sex.FEMALE;
  // A few lead far ahead, most have come some way, and some have just begun.
  const chapter = Math.ceil(140 * (1 - index / 200) ** 2.2);
  const own = 0.85 + 0.3 * random();
  return {
    num: String(1_000_000_007 + 4_999 * index),
    name: newName(sex),
    sex,
    avatarID: Math.floor(random() * 5) + (sex === Sex.MALE ? 5 : 0),
    rank: Math.max(1, Math.min(18, Math.round(4.6 * (chapter / 5) ** 0.42 * own))),
    vipLevel: Math.floor(10 * random() ** 3),
    title: titles[index] ?? 0,
    chapter,
    power: Math.round(powerAt(chapter) * own),
    intimacy: Math.round(12 * chapter * own),
    alliance: random() < 0.8 ? alliances[Math.floor(alliances.length * random())] : undefined,
  };
}

/** Two hundred others, the strongest first. */
export const people: readonly Person[] = Array.from({ length: 200 }, (_, index) => invent(index));

/** A person as others see them. */
export const personInfo = (person: Person, serverID: string, now: number): Draft<UserInfo> => ({
  serverID,
  userNum: person.num,
  name: person.name,
  avatarID: person.avatarID,
  careerLevel: person.rank,
  vipLevel: person.vipLevel,
  titleID: person.title,
  attrs: ['force', 'intelligence', 'politics', 'charm'].map((id) => ({ id, value: Math.round(person.power / 4) })),
  unionName: person.alliance?.name ?? '',
  // On the way to the next rank.
  exp: Math.round((meritFor(person.rank + 1) * (person.power % 100)) / 100),
  intimacy: person.intimacy,
  stageInfo: { chapterID: person.chapter, sectionID: 1 + (person.power % 5) },
  gottenTitleIDs: person.title ? [person.title] : [],
  loginTime: now - (person.power % 7200),
});

import { type Attribute, books } from '../../content/config/book.ts';
import { heroArrivals, heroBooks, heroes as known } from '../../content/config/hero.ts';
import { heroRanks, promotionItems } from '../../content/config/heroStatus.ts';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { HeroSkill } from '../../content/proto/messages.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';
import type { Player } from '../Player.ts';

const attributeNames: Readonly<Record<Attribute, ItemName>> = {
  force: '武力',
  intelligence: '智力',
  politics: '政治',
  charm: '魅力',
};
const kinds = Object.keys(attributeNames) as Attribute[];

/** How far a player has brought a hero. */
interface Training {
  level: number;
  status: number;
  bookExp: number;
  skillExp: number;
  /** What pills have added. */
  pills: Record<Attribute, number>;
}

const beginner = (): Training => ({
  level: 1,
  status: 0,
  bookExp: 0,
  skillExp: 0,
  pills: { force: 0, intelligence: 0, politics: 0, charm: 0 },
});

export const heroes = kept('heroes', (): Record<number, Training> => ({ [heroArrivals.start]: beginner() }));

export function addHero(player: Player, id: number): void {
  if (known[id]) heroes(player)[id] ??= beginner();
}

/** Adds what an item gives to a hero: an attribute, or experience. */
export function improveHero(player: Player, id: number, what: ItemName, amount: number): void {
  const hero = heroes(player)[id]!;
  const kind = kinds.find((each) => attributeNames[each] === what);
  if (kind) hero.pills[kind] += amount;
  else hero[what === '技能经验' ? 'skillExp' : 'bookExp'] += amount;
}

const libraryOf = (id: number) => heroBooks[id]!.map((name) => books[name]);

/** What a hero has of an attribute: aptitude by level, and pills. */
function attribute(id: number, { level, pills }: Training, kind: Attribute) {
  const aptitude = libraryOf(id).reduce((sum, book) => sum + (book.attribute === kind ? book.star : 0), 0);
  const talentCtb = aptitude * level * 4;
  return { id: kind, value: talentCtb + pills[kind], talentCtb, girlCtb: 0, elixirCtb: pills[kind], haloCtb: 0 };
}

/** The four attributes of the whole house. */
export function attributes(player: Player): Record<Attribute, number> {
  const sum = { force: 0, intelligence: 0, politics: 0, charm: 0 };
  for (const [id, hero] of Object.entries(heroes(player))) {
    for (const kind of kinds) sum[kind] += attribute(Number(id), hero, kind).value;
  }
  return sum;
}

function heroRecord(id: number, hero: Training) {
  const attrs = kinds.map((kind) => attribute(id, hero, kind));
  const total = attrs.reduce((sum, { value }) => sum + value, 0);
  const library = libraryOf(id);
  const rested = { canFight: true, canRecover: false };
  return {
    id,
    level: hero.level,
    status: hero.status,
    advantages: [attrs.reduce((best, each) => (each.value > best.value ? each : best)).id],
    totalAttr: total,
    attrs,
    attack: total,
    upgradeUsedCoin: 0,
    upgradeNeedCoin: 50 * hero.level,
    totalTalent: library.reduce((sum, { star }) => sum + star, 0),
    bookExp: hero.bookExp,
    books: library.map(({ id: book, attribute: type, star }) => ({
      id: book,
      type,
      star,
      level: 1,
      talent: star,
      upgradedTalent: 2 * star,
      academyAddLevel: 0,
    })),
    skillExp: hero.skillExp,
    skills: Object.values(HeroSkill.Type).map((skill) => ({
      id: skill,
      level: 0,
      isMaxLevel: false,
      value: 0,
      nextValue: 0.05,
      upgradeExp: 50,
    })),
    groupID: 0 as const,
    halos: [],
    stageFightStatus: rested,
    dungeonFightStatus: rested,
    UnionDungeonFightStatus: rested,
  };
}

const statuses = Object.entries(heroRanks).map(([id, rank]) => ({
  id: Number(id),
  heroMaxLevel: rank.hero_max_level,
  bookMaxLevel: rank.book_max_level,
  rewardBookExp: rank.reward_book_exp,
  promoteItems: promotionItems[Number(id)] ?? [],
}));

const tomes = ['一星', '二星', '三星', '四星', '五星', '六星', '七星', '八星', '九星'] as const;
const bookStarDatas = tomes.map((stars, index) => ({
  id: index + 1,
  star: index + 1,
  scrollUpgradeProb: (9 - index) / 10,
  upgradeNeedExp: 50 * (index + 1),
  upgradeBookID: itemID(`${stars}书籍宝典`),
}));

const attrScrolls = kinds.map((attr, index) => ({
  id: index + 1,
  attr,
  scrollID: itemID(`${attributeNames[attr] as '武力'}强化卷轴`),
}));

export const heroesFeature: Feature = {
  records: {
    heroData: (player) => ({
      heroes: Object.entries(heroes(player)).map(([id, hero]) => heroRecord(Number(id), hero)),
      statuses,
      bookStarDatas,
      attrScrolls,
    }),
  },
};

import { type Attribute, books } from '../../../content/config/book.ts';
import { type HaloRule, haloRules } from '../../../content/config/halo.ts';
import { heroArrivals, heroBooks, heroes as known } from '../../../content/config/hero.ts';
import { heroGroupMembers } from '../../../content/config/heroGroup.ts';
import { fromAptitude, silverFor } from '../../../content/config/pace.ts';
import { heroRanks, promotionItems } from '../../../content/config/heroStatus.ts';
import { itemID } from '../../../content/config/items/all.ts';
import type { HeroValue, WifeValue } from '../../../content/config/itemUse.ts';
import { type HeroGroup, HeroHalo, HeroSkill, Response } from '../../../content/proto/messages.ts';
import { kept, keptPeople } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { remembered } from '../../remembered.ts';
import { fightStatus } from '../../weary.ts';
import { academyLevels } from '../gatherings/scholars.ts';
import { dowry } from '../household/weddings.ts';
import { improveWife, isOfWives, wivesShare } from '../household/wives.ts';

const attributeNames: Readonly<Record<Attribute, HeroValue>> = {
  force: '武力',
  intelligence: '智力',
  politics: '政治',
  charm: '魅力',
};
const kinds = Object.keys(attributeNames) as Attribute[];

/** How far a player has trained a hero. */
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

export const heroes = keptPeople('heroes', known, beginner, heroArrivals.start);

/** Silver that has been paid towards each hero's next level. */
export const deposits = kept('heroesPaid', (): Record<number, number> => ({}));

/** Levels that each hero's books, skills and halos have gained, by names such as "1000 book 107". */
const gained = kept('heroesGained', (): Record<string, number> => ({}));
type Lesson = 'book' | 'skill' | 'halo';
const lessonsIn = (player: Player, hero: number, what: Lesson, id: number) => gained(player)[`${hero} ${what} ${id}`] ?? 0;
export function teach(player: Player, hero: number, what: Lesson, id: number): void {
  gained(player)[`${hero} ${what} ${id}`] = lessonsIn(player, hero, what, id) + 1;
}

export function addHero(player: Player, id: number): void {
  if (!known[id] || heroes(player)[id]) return;
  heroes(player)[id] = beginner();
  for (const halo of haloRecords(player, id)) {
    if (halo.upgradeType === HeroHalo.UpgradeType.UNLOCK_HERO) tellOfHalo(player, id, halo.id);
  }
}

const values: Readonly<Record<HeroValue, Attribute | 'skillExp' | 'bookExp'>> = {
  武力: 'force',
  智力: 'intelligence',
  政治: 'politics',
  魅力: 'charm',
  技能经验: 'skillExp',
  书籍经验: 'bookExp',
};

/** Adds what an item gives to a hero: an attribute, or experience. */
export function improveHero(player: Player, id: number, what: HeroValue, amount: number): void {
  const hero = heroes(player)[id]!;
  const value = values[what];
  if (value === 'skillExp' || value === 'bookExp') hero[value] += amount;
  else hero.pills[value] += amount;
}

/** The same for a hero or a wife. */
export function improve(player: Player, id: number, what: HeroValue | WifeValue, amount: number): void {
  if (isOfWives(what)) improveWife(player, id, what, amount);
  else improveHero(player, id, what, amount);
}

// Books

const libraryOf = remembered((id: number) => heroBooks[id]!.map((name) => books[name]));

/**
 * A hero's books. Each level gives as much aptitude as the book has stars. Levels from the academy are added, and have no limit.
 */
export const bookRecords = (player: Player, hero: number) =>
  libraryOf(hero).map(({ id, attribute, star }) => {
    const level = 1 + lessonsIn(player, hero, 'book', id);
    const academyAddLevel = academyLevels(player, id);
    const talent = star * (level + academyAddLevel);
    return { id, type: attribute, star, level, talent, upgradedTalent: talent + star, academyAddLevel };
  });

const starsIn = (id: number, kind: Attribute): number =>
  libraryOf(id).reduce((sum, { attribute, star }) => sum + (attribute === kind ? star : 0), 0);

/** The attributes for which a hero's books have most stars. */
function specialities(id: number): string[] {
  const most = Math.max(...kinds.map((kind) => starsIn(id, kind)));
  const best = kinds.filter((kind) => starsIn(id, kind) === most);
  return best.length === kinds.length ? ['balance'] : best;
}

// Skills

/** What each level adds to the chance of a critical hit in a debate, and to its damage. */
const skillSteps = { [HeroSkill.Type.CRITICAL_RPOB]: 0.0125, [HeroSkill.Type.CRITICAL_DAMAGE]: 0.05 } as const;
const HIGHEST_SKILL = 20;

export const skillRecords = (player: Player, hero: number) =>
  Object.values(HeroSkill.Type).map((id) => {
    const level = lessonsIn(player, hero, 'skill', id);
    return {
      id,
      level,
      isMaxLevel: level >= HIGHEST_SKILL,
      value: level * skillSteps[id],
      nextValue: (level + 1) * skillSteps[id],
      upgradeExp: 50 * (level + 1),
    };
  });

// Halos

const groupOf = remembered((hero: number) =>
  Number(Object.keys(heroGroupMembers).find((group) => heroGroupMembers[Number(group)]!.includes(hero)) ?? 0),
);
const halosOf = remembered((hero: number) => Object.entries(haloRules).filter(([, { group }]) => group === groupOf(hero)));

/** The bonus at a level. If a group has more heroes than bonuses, the last bonus stays. */
const bonusAt = (bonuses: HaloRule['bonuses'], level: number): number => bonuses[Math.min(level, bonuses.length) - 1] ?? 0;

function haloRecord(player: Player, hero: number, id: number, { group, raises, bonuses, item }: HaloRule) {
  const together = heroGroupMembers[group]!.filter((member) => heroes(player)[member]).length;
  const level = item ? lessonsIn(player, hero, 'halo', id) : together;
  return {
    id,
    level,
    isMaxLevel: level >= bonuses.length,
    enhanceAttr: raises,
    value: bonusAt(bonuses, level),
    nextLevelValue: bonuses[level] ?? 0,
    upgradeType: item ? HeroHalo.UpgradeType.ITEM : HeroHalo.UpgradeType.UNLOCK_HERO,
    upgradeGroup: item ? 0 : level + 1,
    upgradeItemID: item ? itemID(item) : 0,
    upgradeValue: item ? level + 1 : 0,
  };
}
export const haloRecords = (player: Player, hero: number) =>
  halosOf(hero).map(([id, rule]) => haloRecord(player, hero, Number(id), rule));

/** Tells the player that a hero's halo has gained a level. */
export function tellOfHalo(player: Player, heroID: number, haloID: number): void {
  const groupID = groupOf(heroID) as HeroGroup;
  const { level, enhanceAttr, value } = haloRecords(player, heroID).find(({ id }) => id === haloID)!;
  player.tell(Response.HERO_GROUP_UPDATE, {
    groupID,
    unlockedHeroes: heroGroupMembers[groupID]!.filter((member) => heroes(player)[member]),
    haloID,
    haloLevel: level,
    haloEnhanceAttr: enhanceAttr,
    haloPrevLevelValue: bonusAt(haloRules[haloID]!.bonuses, level - 1),
    haloValue: value,
    heroID,
  });
}

// Attributes

/** What a hero has of each attribute: aptitude by level, pills, and what wives and halos add to both. */
function attributesOf(player: Player, id: number, { level, pills }: Training) {
  const library = bookRecords(player, id);
  const halos = haloRecords(player, id);
  const fromWives = wivesShare(player, id);
  return kinds.map((kind) => {
    const aptitude = library.reduce((sum, { type, talent }) => sum + (type === kind ? talent : 0), 0);
    const share = halos.reduce((sum, { enhanceAttr, value }) => sum + ([kind, 'all'].includes(enhanceAttr) ? value : 0), 0);
    const talentCtb = fromAptitude(aptitude, level);
    const elixirCtb = pills[kind];
    const own = talentCtb + elixirCtb;
    const girlCtb = fromWives(kind, own);
    const haloCtb = Math.round(own * share);
    return { id: kind, value: own + girlCtb + haloCtb, talentCtb, girlCtb, elixirCtb, haloCtb };
  });
}

/** A player's four attributes: those of all his heroes, and in equal parts what his children's spouses add. */
export function attributes(player: Player): Record<Attribute, number> {
  const part = Math.floor(dowry(player) / kinds.length);
  const sum = { force: part + (dowry(player) % kinds.length), intelligence: part, politics: part, charm: part };
  for (const [id, hero] of Object.entries(heroes(player))) {
    for (const { id: kind, value } of attributesOf(player, Number(id), hero)) sum[kind] += value;
  }
  return sum;
}

/** The attack of a player's hero, or undefined if the player doesn't have him. */
export function heroAttack(player: Player, id: number): number | undefined {
  const hero = heroes(player)[id];
  return hero && attributesOf(player, id, hero).reduce((sum, { value }) => sum + value, 0);
}

/** A hero as an opponent meets him. */
export interface Fighter {
  readonly id: number;
  readonly level: number;
  readonly status: number;
  readonly talent: number;
  readonly attributes: Readonly<Record<Attribute, number>>;
  readonly attack: number;
  /** What his skills add to the chance of a critical hit, and to its damage. */
  readonly criticalChance: number;
  readonly criticalDamage: number;
}

export function fighter(
  hero: Omit<Fighter, 'attack' | 'criticalChance' | 'criticalDamage'>,
  levelOf: (skill: HeroSkill.Type) => number,
): Fighter {
  const skill = (id: HeroSkill.Type) => levelOf(id) * skillSteps[id];
  return {
    ...hero,
    attack: kinds.reduce((sum, kind) => sum + hero.attributes[kind], 0),
    criticalChance: skill(HeroSkill.Type.CRITICAL_RPOB),
    criticalDamage: skill(HeroSkill.Type.CRITICAL_DAMAGE),
  };
}

export const fighters = (player: Player): Fighter[] =>
  Object.entries(heroes(player)).map(([key, hero]) => {
    const id = Number(key);
    const talent = bookRecords(player, id).reduce((sum, book) => sum + book.talent, 0);
    const values = attributesOf(player, id, hero).map(({ id: kind, value }) => [kind, value]);
    const own = { id, level: hero.level, status: hero.status, talent, attributes: Object.fromEntries(values) };
    return fighter(own, (skill) => lessonsIn(player, id, 'skill', skill));
  });

// The record

/** The silver for the next level; 0 at the highest level that the hero's rank allows. */
export const levelPrice = ({ level, status }: Training): number =>
  level < heroRanks[status]!.hero_max_level ? silverFor(level) : 0;

function heroRecord(player: Player, id: number, hero: Training) {
  const attrs = attributesOf(player, id, hero);
  const total = attrs.reduce((sum, { value }) => sum + value, 0);
  const library = bookRecords(player, id);
  return {
    id,
    level: hero.level,
    status: hero.status,
    advantages: specialities(id),
    totalAttr: total,
    attrs,
    attack: total,
    upgradeUsedCoin: deposits(player)[id] ?? 0,
    upgradeNeedCoin: levelPrice(hero),
    totalTalent: library.reduce((sum, { talent }) => sum + talent, 0),
    bookExp: hero.bookExp,
    books: library,
    skillExp: hero.skillExp,
    skills: skillRecords(player, id),
    groupID: groupOf(id) as HeroGroup,
    halos: haloRecords(player, id),
    stageFightStatus: fightStatus(player, 'stage', id),
    dungeonFightStatus: fightStatus(player, 'dungeon', id),
    UnionDungeonFightStatus: fightStatus(player, 'union_dungeon', id),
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
/** A scroll's chance, by the book's stars. With more stars a level is worth more, so scrolls are about as useful for all. */
const scrollChances = [0.9, 0.5, 0.35, 0.3, 0.25, 0.2, 0.2, 0.15, 0.15];
export const bookStarDatas = tomes.map((stars, index) => ({
  id: index + 1,
  star: index + 1,
  scrollUpgradeProb: scrollChances[index]!,
  upgradeNeedExp: 100 * (index + 1),
  upgradeBookID: itemID(`${stars}书籍宝典`),
}));

export const attrScrolls = kinds.map((attr, index) => ({
  id: index + 1,
  attr,
  scrollID: itemID(`${attributeNames[attr] as '武力'}强化卷轴`),
}));

export const heroesFeature: Feature = {
  standings: {
    heroes: (player) => Object.keys(heroes(player)).length,
    bestHeroLevel: (player) => Math.max(...Object.values(heroes(player)).map(({ level }) => level)),
  },
  records: {
    heroData: (player) => ({
      heroes: Object.entries(heroes(player)).map(([id, hero]) => heroRecord(player, Number(id), hero)),
      statuses,
      bookStarDatas,
      attrScrolls,
    }),
  },
};

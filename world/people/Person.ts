import type { Chance } from '../../content/art/kit/chance.ts';
import { type Attribute, books } from '../../content/config/book.ts';
import { lastChapter } from '../../content/config/chapters.ts';
import type { Measure } from '../../content/config/deeds.ts';
import { gifts, vipGifts } from '../../content/config/gift.ts';
import { heroArrivals, heroBooks } from '../../content/config/hero.ts';
import { heroRanks } from '../../content/config/heroStatus.ts';
import { chapterOn, fromAptitude, meritFor, powerAt, rankAt } from '../../content/config/pace.ts';
import type { Sex } from '../../content/proto/messages.ts';
import { began, DAY, HOUR, MINUTE } from '../calendar.ts';
import { chanceOf } from '../chance.ts';
import { type Fighter, fighter } from '../features/heroes/heroes.ts';
import { remembered } from '../remembered.ts';
import { sum } from '../sum.ts';
import type { World } from '../World.ts';
import { doors, usual } from './usual.ts';

/** One server of a world. Each real or simulated player is on one. */
export interface Place {
  readonly world: World;
  readonly server: string;
}

/** What never changes about a simulated player. */
export interface Character {
  readonly num: string;
  readonly name: string;
  readonly sex: Sex;
  readonly avatarID: number;
  readonly vipLevel: number;
  readonly title: number;
  /** The alliance that they belong to when a server opens, if any. */
  readonly alliance: string | undefined;
  /** How fast they advance; 1 is the pace that an active player is meant to have. */
  readonly zeal: number;
}

/** Simulated players advance in steps of this length. Otherwise every record that shows one would be pushed each second. */
const STEP = 10 * MINUTE;
export function stepOf(world: World, time: number): number {
  const opened = began(world).at;
  return opened + STEP * Math.floor(Math.max(0, time - opened) / STEP);
}

/** Simulated players begin with the progress of one day, because a real player's first hours bring as much as a later day. */
const HEAD_START_DAYS = 1;
const HIGHEST_RANK = 18;
const SECTIONS = 5;

/** The heroes who come with a player's first payment, and with the VIP levels up to this one. */
const patrons = remembered((vipLevel: number): readonly number[] =>
  [
    ...(vipLevel ? [gifts[1]!] : []),
    ...Object.entries(vipGifts).flatMap(([level, gift]) => (Number(level) <= vipLevel ? gift : [])),
  ].flatMap(({ heroID }) => heroID ?? []),
);

const ranksOfHeroes = Object.values(heroRanks);

/** Divides an amount into whole shares, by weights. */
function shareOut<Key extends string | number>(amount: number, weights: readonly (readonly [Key, number])[]) {
  const whole = sum(weights.map(([, weight]) => weight));
  const shares = weights.map(([key, weight]) => [key, Math.floor((amount * weight) / whole)] as [Key, number]);
  shares[0]![1] += amount - sum(shares.map(([, share]) => share));
  return shares;
}

const kinds = ['force', 'intelligence', 'politics', 'charm'] as const;
const inAttributes = (amount: number, weightOf: (kind: Attribute) => number) =>
  Object.fromEntries(
    shareOut(
      amount,
      kinds.map((kind) => [kind, weightOf(kind)] as const),
    ),
  ) as Record<Attribute, number>;

/** A hero with this attack. His level and his other values are such as he would need for it. */
function trained(id: number, attack: number): Fighter {
  const library = heroBooks[id]!.map((name) => books[name]);
  const starsIn = (kind: Attribute) => sum(library.map(({ attribute, star }) => (attribute === kind ? star : 0)));
  const stars = sum(kinds.map(starsIn));
  const level = Math.min(
    Math.ceil(Math.min(attack / fromAptitude(stars, 1), 4 * attack ** 0.34)),
    ranksOfHeroes.at(-1)!.hero_max_level,
  );
  const status = ranksOfHeroes.findIndex(({ hero_max_level }) => level <= hero_max_level);
  const talent = Math.max(stars, Math.round(attack / fromAptitude(1, level)));
  return fighter({ id, level, status, talent, attributes: inAttributes(attack, starsIn) }, () => Math.floor(level / 25));
}

/** How much a simulated player likes a matter, which is 1 on average, and in which rhythm he spends more or less time on it. */
const habitsOf = remembered((num: string) =>
  remembered((matter: string) => {
    const chance = chanceOf(num, matter);
    return { liking: chance.between(0.8, 1.2), beat: chance.between(1.5, 4), phase: chance.between(0, 2 * Math.PI) };
  }),
);

/** A simulated player at one moment. Nothing about them is saved: all is calculated from their character and the world's age. */
export class Person implements Character, Place {
  readonly num: string;
  readonly name: string;
  readonly sex: Sex;
  readonly avatarID: number;
  readonly vipLevel: number;
  readonly title: number;
  readonly alliance: string | undefined;
  readonly zeal: number;
  readonly world: World;
  readonly server: string;
  /** The moment that this object describes. */
  readonly time: number;
  readonly #character: Character;
  #heroIDs: readonly number[] | undefined;

  constructor(character: Character, { world, server }: Place, time: number) {
    this.num = character.num;
    this.name = character.name;
    this.sex = character.sex;
    this.avatarID = character.avatarID;
    this.vipLevel = character.vipLevel;
    this.title = character.title;
    this.alliance = character.alliance;
    this.zeal = character.zeal;
    this.#character = character;
    this.world = world;
    this.server = server;
    this.time = stepOf(world, time);
  }

  /** The same person at another time. */
  at(time: number): Person {
    return new Person(this.#character, this, time);
  }

  /** Random numbers of their own, always the same for the same seeds. */
  chance(...seeds: readonly (string | number)[]): Chance {
    return chanceOf(this.num, ...seeds);
  }

  /**
   * How much they have played for a matter, in days of an active player. The pace changes, so that places in rankings change too.
   */
  effort(matter: string): number {
    const { liking, beat, phase } = habitsOf(this.num)(matter);
    const spurt = (0.9 * (Math.sin(beat * this.#age + phase) - Math.sin(phase))) / beat;
    return this.zeal * liking * (HEAD_START_DAYS + this.#age + spurt);
  }

  /** How far they have come by a measure. */
  reached(what: Measure): number {
    return Math.floor(usual[what]?.(this.#open(what), this) ?? 0);
  }

  /** Their effort for a matter since it was opened to them. What they have played before doesn't count for it. */
  #open(what: Measure): number {
    const isOpen = doors[what];
    const effort = this.effort(what);
    if (!isOpen) return effort;
    if (!isOpen(this)) return 0;
    let [shut, opened] = [began(this.world).at, this.time];
    if (isOpen(this.at(shut))) return effort;
    while (opened - shut > STEP) {
      const middle = (shut + opened) / 2;
      if (isOpen(this.at(middle))) opened = middle;
      else shut = middle;
    }
    return effort - this.at(opened).effort(what);
  }

  /** The days on which they have played. */
  get days(): number {
    return 1 + Math.floor(this.#age);
  }

  /** When they last logged in. */
  get seen(): number {
    const every = (2 * HOUR) / this.zeal;
    return Math.round(this.time - ((this.time + this.chance('seen').next() * every) % every));
  }

  get chapter(): number {
    return Math.floor(this.#way);
  }

  get section(): number {
    return 1 + Math.floor(SECTIONS * (this.#way % 1));
  }

  get rank(): number {
    return Math.floor(this.#career);
  }

  /** What they have gathered towards the next rank. */
  get merit(): number {
    return Math.floor(meritFor(this.rank + 1) * (this.#career % 1));
  }

  get power(): number {
    return Math.round(powerAt(this.#paced) * this.#knack('power', 0.75));
  }

  get attributes(): Record<Attribute, number> {
    return inAttributes(this.power, (kind) => this.#knack(kind, 2));
  }

  /** The heroes who have come with their rank, with main tasks and as presents. */
  get heroIDs(): readonly number[] {
    // Remembered, because the search for rivals asks everybody each second.
    return (this.#heroIDs ??= this.#arrived());
  }

  #arrived(): readonly number[] {
    const { start, ranks, mainLine } = heroArrivals;
    const promoted = Object.entries(ranks).flatMap(([from, id]) => (Number(from) <= this.rank ? [id] : []));
    const joined = mainLine.slice(0, Math.floor(2 * this.chapter ** 0.4));
    return [start, ...promoted, ...joined, ...(this.days > 1 ? [gifts[2]!.heroID!] : []), ...patrons(this.vipLevel)];
  }

  /** Their heroes, whose attacks add up to their power. */
  get heroes(): Fighter[] {
    const { heroIDs, power } = this;
    // As with real players, a few favourite heroes are much stronger than the others.
    const byFavour = heroIDs.toSorted((a, b) => this.#knack(`hero ${b}`, 1) - this.#knack(`hero ${a}`, 1));
    const favour = byFavour.map((id, place) => [id, (place + 1) ** -1.3] as const);
    return shareOut(power, favour).map(([id, attack]) => trained(id, attack));
  }

  /** A constant factor around 1. It differs from 1 by `share` times as much as their liking for the matter does. */
  #knack(matter: string, share: number): number {
    return 1 + share * (habitsOf(this.num)(matter).liking - 1);
  }

  /** Days since the world opened. */
  get #age(): number {
    return (this.time - began(this.world).at) / DAY;
  }

  /** The chapter that an active player reaches with as much play. It may be higher than the last one. */
  get #paced(): number {
    return chapterOn(this.effort('campaign'));
  }

  get #way(): number {
    return Math.min(Math.max(1, this.#paced), lastChapter + 0.9);
  }

  get #career(): number {
    return Math.min(rankAt(this.#paced * this.#knack('rank', 1)), HIGHEST_RANK);
  }
}

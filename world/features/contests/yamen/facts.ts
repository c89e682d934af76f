import { yamenHeroes } from '../../../../content/config/doors.ts';
import type { Yamen, YamenDefenseRecord, YamenEnemy, YamenNews } from '../../../../content/proto/messages.ts';
import { kept, keptToday } from '../../../facts.ts';
import { measure } from '../../../measures.ts';
import { Person, type Place } from '../../../people/Person.ts';
import { everybody, type Somebody } from '../../../people/somebody.ts';
import type { Player } from '../../../Player.ts';
import { sum } from '../../../sum.ts';
import { heroes } from '../../heroes/heroes.ts';
import type { Stack } from '../../items/purse.ts';
import type { Debater } from './debate.ts';

export const DEBATER_LEVEL = 60;
export const FREE_DISPATCHES = 4;
export const ORDERED_DISPATCHES = 5;

type Whole<Message> = { [Field in keyof Message]: NonNullable<Message[Field]> };

/** A battle of one hero against all heroes of an opponent. It exists from the moment when the player is offered it. */
export interface Battle {
  /** Distinguishes this battle from an earlier one of the same hero. */
  readonly id: number;
  readonly type: Yamen.BattleType;
  hasStarted: boolean;
  readonly hero: Debater;
  readonly opponent: { readonly num: string; readonly name: string; readonly score: number };
  /** The foes who aren't beaten yet. The player can choose among the first few. */
  readonly foes: Debater[];
  winNum: number;
  /** The seed that decides which boosts the battle offers. */
  readonly luck: number;
  bought?: number;
}

interface Office {
  score: number;
  orbs: number;
  /** When the next free dispatch is due. */
  restsUntil: number;
  battle?: Battle | undefined;
  lottery?: { readonly heroID: number; readonly cards: readonly Stack[] } | undefined;
  lastChallengeID: number;
  defenseRecords: Whole<YamenDefenseRecord>[];
  enemies: (Whole<YamenEnemy> & { readonly num: string })[];
  unreadNum: number;
  /** The last id that a battle, a record or an enemy has got. */
  serial: number;
}

const desk = kept('yamen', (): Office => ({
  score: 0,
  orbs: 0,
  restsUntil: 0,
  lastChallengeID: 0,
  defenseRecords: [],
  enemies: [],
  unreadNum: 0,
  serial: 0,
}));

/** What is kept about a player in the yamen. */
export function office(player: Player): Office {
  const own = desk(player);
  // If a hero was removed from the tables, his battle and his lottery are dropped. Otherwise the player could never end them.
  if (own.battle && !heroes(player)[own.battle.hero.heroID]) own.battle = undefined;
  if (own.lottery && !heroes(player)[own.lottery.heroID]) own.lottery = undefined;
  return own;
}

/** The free and ordered dispatches of the day, and the heroes whom the player has sent out himself. */
export const today = keptToday('yamenToday', () => ({ free: 0, ordered: 0, challengers: [] as number[] }));

interface Court {
  /** The newest first. */
  news: (Whole<YamenNews> & { readonly num: string })[];
}

const courts = kept('yamen', (): Record<string, Court> => ({}));
/** What all players of a server have in common. */
export const courtOf = ({ world, server }: Place): Court => (courts(world)[server] ??= { news: [] });

export const isUnlocked = (one: Somebody): boolean => measure(one, 'heroes') >= yamenHeroes;
/** All players of a server to whom the yamen is open. */
export const court = (place: Place): Somebody[] => everybody(place).filter(isUnlocked);

export const debaterIDs = (player: Player): number[] =>
  Object.entries(heroes(player)).flatMap(([id, { level }]) => (level >= DEBATER_LEVEL ? [Number(id)] : []));

export const scoreOf = (one: Somebody): number => measure(one, 'yamenScore');

interface Change {
  readonly time: number;
  readonly by: number;
}
const CHANGES_KEPT = 12;
/** Changes of simulated players' scores that others were told of, by server and number. The rest comes from `usual`. */
const changes = kept('yamenChanges', (): Record<string, Change[]> => ({}));

/** A simulated player's score. It includes what others were told of him, from the time at which that has happened. */
export function seenScore(person: Person): number {
  const seen = (changes(person.world)[`${person.server} ${person.num}`] ?? []).filter(({ time }) => time <= person.time);
  return Math.max(0, person.reached('yamenScore') + sum(seen.map(({ by }) => by)));
}

/** Changes a score, but never to less than 0. Returns how much it has really changed. */
export function changeScore(one: Somebody, by: number): number {
  const change = Math.max(by, 0 - scoreOf(one));
  if (one instanceof Person) {
    const all = (changes(one.world)[`${one.server} ${one.num}`] ??= []);
    all.push({ time: one.time, by: change });
    if (all.length > CHANGES_KEPT) all.splice(0, 2, { time: all[1]!.time, by: all[0]!.by + all[1]!.by });
  } else office(one).score += change;
  return change;
}

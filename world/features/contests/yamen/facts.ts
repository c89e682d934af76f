import { yamenHeroes } from '../../../../content/config/doors.ts';
import type { Yamen, YamenDefenseRecord, YamenEnemy, YamenNews } from '../../../../content/proto/messages.ts';
import { kept, keptToday } from '../../../facts.ts';
import { measure } from '../../../measures.ts';
import { Person, type Place } from '../../../Person.ts';
import type { Player } from '../../../Player.ts';
import type { Somebody } from '../../../somebody.ts';
import { heroes } from '../../heroes/heroes.ts';
import type { Stack } from '../../items/purse.ts';
import type { Debater } from './debate.ts';

export const DEBATER_LEVEL = 60;
export const FREE_DISPATCHES = 4;
export const ORDERED_DISPATCHES = 5;

type Whole<Message> = { [Field in keyof Message]: NonNullable<Message[Field]> };

/** One hero against a whole house, from the moment he waits in the hall. */
export interface Battle {
  /** Tells it from an earlier one of the same hero. */
  readonly id: number;
  readonly type: Yamen.BattleType;
  hasStarted: boolean;
  readonly hero: Debater;
  readonly opponent: { readonly num: string; readonly name: string; readonly score: number };
  /** Those who aren't beaten yet; the first few are on offer. */
  readonly foes: Debater[];
  winNum: number;
  /** Decides what the store offers. */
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

/** A player's affairs with the yamen. */
export const office = kept('yamen', (): Office => ({
  score: 0,
  orbs: 0,
  restsUntil: 0,
  lastChallengeID: 0,
  defenseRecords: [],
  enemies: [],
  unreadNum: 0,
  serial: 0,
}));

/** The dispatches of the day, and the heroes who have gone out at the player's own wish. */
export const today = keptToday('yamenToday', () => ({ free: 0, ordered: 0, challengers: [] as number[] }));

interface Court {
  /** The newest first. */
  news: (Whole<YamenNews> & { readonly num: string })[];
  /** The score that simulated players have lost to real ones, by number. */
  readonly losses: Record<string, number>;
}

const courts = kept('yamen', (): Record<string, Court> => ({}));
/** What all of one server share. */
export const courtOf = ({ world, server }: Place): Court => (courts(world)[server] ??= { news: [], losses: {} });

export const isUnlocked = (player: Player): boolean => Object.keys(heroes(player)).length >= yamenHeroes;

export const debaterIDs = (player: Player): number[] =>
  Object.entries(heroes(player)).flatMap(([id, { level }]) => (level >= DEBATER_LEVEL ? [Number(id)] : []));

export const scoreOf = (one: Somebody): number =>
  one instanceof Person ? Math.max(0, measure(one, 'yamenScore') - (courtOf(one).losses[one.num] ?? 0)) : office(one).score;

/** Nobody falls below nothing: gives what has really changed. */
export function changeScore(one: Somebody, by: number): number {
  const change = Math.max(by, 0 - scoreOf(one));
  if (one instanceof Person) courtOf(one).losses[one.num] = (courtOf(one).losses[one.num] ?? 0) - change;
  else office(one).score += change;
  return change;
}

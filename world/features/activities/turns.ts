import type { Measure } from '../../../content/config/deeds.ts';
import { charge, rank, type StoreEvent, time, unionRank } from '../../../content/config/activity.ts';
import { festivals, heroOffers, lanternPrizes, storeHours } from '../../../content/config/activityPrizes.ts';
import { Code } from '../../../content/proto/messages.ts';
import { began, FORTNIGHT, type Span, turnOf } from '../../calendar.ts';
import { dayOf, endOfDay, isPast, type Keeper, kept, momentOf } from '../../facts.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';

export type Kind = 'charge' | 'time' | 'rank' | 'union_rank' | 'store' | 'hero' | 'union_charge' | 'lottery';

/** One occurrence of an activity. */
export interface Turn extends Span {
  readonly type: Kind;
  readonly id: number;
  /** Until then prizes can be claimed. This is always a midnight. */
  readonly gone: number;
}

type Line<Type, ID> = readonly [type: Type, first: number, days: number, ids: readonly ID[]];

/**
 * Every fortnight of the world: what begins on which day, and for how many days. Where a line has several ids they take turns.
 * The first day has targets only, and at most four kinds have a button at home at once.
 * Each id's first turn comes when an active player can take part: the crusade opens to him after some forty days.
 */
export const calendar: readonly (Line<Exclude<Kind, 'store'>, number> | Line<'store', StoreEvent>)[] = [
  ['time', 0, 7, [8, 9, 10, 16]],
  ['time', 0, 7, [11, 17, 24, 12]],
  ['time', 0, 7, [3, 2, 18, 21]],
  ['time', 0, 7, [5, 6, 4, 14]],
  ['time', 5, 7, [7, 20, 19, 22]],
  ['time', 5, 7, [1, 13, 23, 27]],
  ['time', 5, 7, [25, 26, 15]],
  ['rank', 1, 3, [2, 8]],
  ['rank', 1, 3, [1, 9]],
  ['rank', 7, 3, [4, 7]],
  ['rank', 8, 3, [3, 10]],
  ['union_rank', 2, 3, [1, 3]],
  ['union_rank', 8, 3, [2, 4]],
  ['store', 1, 2, [2]],
  ['store', 4, 2, [5]],
  ['store', 7, 2, [7]],
  ['store', 10, 2, [9]],
  ['hero', 2, 4, [1]],
  ['hero', 10, 4, [2]],
  ['charge', 6, 4, [4]],
  ['charge', 6, 4, [5]],
  ['lottery', 6, 2, [1]],
  ['lottery', 8, 2, [2]],
  ['union_charge', 3, 5, [1]],
];

/** Activities of these kinds stay visible for a day after their end. */
const lingering: readonly Kind[] = ['time', 'rank', 'union_rank', 'store'];

/** The recharge rewards always run: the first begins anew every day, the other two every month. */
function rechargeTurns(now: number): Turn[] {
  const date = new Date(now * 1000);
  const month = (ahead: number): number => new Date(date.getFullYear(), date.getMonth() + ahead).getTime() / 1000;
  const turn = (id: number, from: number, until: number): Turn => ({ type: 'charge', id, from, until, gone: until });
  return [turn(1, momentOf(dayOf(now)), endOfDay(now)), turn(2, month(0), month(1)), turn(3, month(0), month(1))];
}

function schedule(world: Keeper): Turn[] {
  const held = calendar.flatMap(([type, first, days, ids]) =>
    ids.flatMap((id, place) => {
      const turn = turnOf(world, { first: first + place * FORTNIGHT, days, every: ids.length * FORTNIGHT });
      if (!turn) return [];
      // A store event ends with its last day's hours, or its page would count down to an opening that never comes.
      const until = type === 'store' ? momentOf(dayOf(turn.until) - 1, storeHours[id]![1]) : turn.until;
      return { type, id, from: turn.from, until, gone: lingering.includes(type) ? endOfDay(turn.until) : turn.until };
    }),
  );
  return [...rechargeTurns(world.now), ...held];
}

/** The present day's turns, and those that are gone but whose prizes haven't been sent yet. */
const page = kept('activityTurns', (world: Keeper) => {
  // In a new world this notes when it has begun. The schedule is asked for noon, and would otherwise note that time.
  began(world);
  const { facts, now } = world;
  // Older worlds kept only the first day whose prizes hadn't been sent.
  const { day = dayOf(now) } = (facts['activityPost'] ?? {}) as { day?: number };
  delete facts['activityPost'];
  return { day, turns: schedule({ facts, now: momentOf(day, 12) }), gone: [] as Turn[] };
});

const isSame = (one: Turn, other: Turn): boolean => one.type === other.type && one.id === other.id;

/** Goes on to the next day. Activities that have begun go on as announced, even if a newer version has another calendar. */
function nextPage(world: Keeper): void {
  const { day, turns, gone } = page(world);
  const ended = turns.filter((turn) => day < dayOf(turn.gone) && turn.gone <= world.now);
  gone.push(...ended.toSorted((a, b) => a.gone - b.gone));
  const begun = turns.filter(({ from }) => from <= world.now);
  const planned = schedule(world).map((next) => begun.find((turn) => isSame(turn, next) && next.from < turn.gone) ?? next);
  const dropped = begun.filter((turn) => !planned.some((next) => isSame(turn, next)));
  Object.assign(page(world), { day: dayOf(world.now), turns: [...planned, ...dropped] });
}

/** If the world wasn't running for longer than this, races that ended before the last so many days are left out. */
const MOST_DAYS = 31;

/** The latest turn of every activity that has ever been held. They change only at midnight. */
export function turnsOf(world: Keeper): readonly Turn[] {
  const [{ day }, today] = [page(world), dayOf(world.now)];
  if (isPast(day, world.now)) {
    // All missed days are made up for, because races between alliances also end while the world isn't running.
    const from = Math.min(today, Math.max(day + 1, today - MOST_DAYS));
    for (let next = from; next <= today; next++) nextPage({ facts: world.facts, now: momentOf(next) });
  }
  return page(world).turns.filter(isKnown);
}

/** The turns that are gone since the last call. */
export function takeGone(world: Keeper): readonly Turn[] {
  turnsOf(world);
  return page(world).gone.splice(0).filter(isKnown);
}

export const runningTurns = (world: Keeper, at = world.now): Turn[] =>
  turnsOf(world).filter(({ from, until }) => from <= at && at < until);

/** Whether a turn's page is there. Once gone it doesn't come back when the clock is set back, as its prizes have been sent. */
export const isThere = (world: Keeper, { gone }: Turn): boolean => Math.max(world.now, momentOf(page(world).day)) < gone;

/** The turn that a request means, or a refusal. */
export function turnFor(world: Keeper, type: string | null, id: number | null): Turn {
  const turn = turnsOf(world).find((each) => each.type === type && each.id === id) ?? refuse(Code.INVALID_ID);
  return isThere(world, turn) ? turn : refuse(Code.ACTIVITY_END);
}

const tables = {
  charge: { ...charge, ...festivals },
  time,
  rank,
  union_rank: unionRank,
  union_charge: { 1: { measure: 'goldCharged' } },
  store: storeHours,
  hero: heroOffers,
  lottery: lanternPrizes,
} satisfies Record<Kind, object>;

const rowOf = ({ type, id }: Turn) => (tables[type] as Readonly<Record<number, { readonly measure?: Measure }>>)[id];

/** Whether an activity is in the tables. One that was removed while it ran is over, because its prizes aren't known any more. */
const isKnown = (turn: Turn): boolean => !!rowOf(turn);

/** What an activity measures, unless it keeps a score of its own. */
export const measureOf = (turn: Turn): Measure | undefined => rowOf(turn)?.measure;

/**
 * The beginning of every activity's record. When the time is up it becomes 0, which is pushed as a change: clients don't count
 * down every kind of activity by themselves.
 */
export const headOf = ({ now }: Keeper, { id, type, from, until }: Turn) => ({
  id,
  type,
  info: { isDead: false, startTime: from, endTime: until - 1, remainTime: now < until ? new Moment(until) : 0 },
});

/** The beginning of the record when an activity is gone. Clients remove it only if they are told. */
export const deadHeadOf = ({ id, type }: Turn) => ({ id, type, info: { isDead: true, remainTime: 0 } });

import { type Draft, Dungeon, type Home, type Menu, type Misc, type Outdoor, Response } from '../content/proto/messages.ts';
import type { PushId } from '../content/proto/numbers.ts';

/** The parts of the record that a player gets with the login; afterwards each is pushed when it has changed. */
export type Parts = Menu & Home & Outdoor & Misc;
export type PartName = keyof Parts;

/** A few parts aren't pushed by their changed fields: but always whole, or with nothing but what is fresh. */
export type Manner = 'whole' | 'fresh';

type Place = readonly ['menu' | 'home' | 'outdoor' | 'misc', PushId | null, Manner?];

/** Where a part stands in the login record, and the number of its push. */
export const parts: { readonly [Name in PartName]: Place } = {
  heroData: ['menu', Response.HERO_DATA],
  itemData: ['menu', Response.ITEM_DATA],
  dailyTaskData: ['menu', Response.DAILY_TASK_DATA],
  achievements: ['menu', Response.ACHIEVEMENT],
  checkinData: ['menu', Response.CHECKIN],
  vipData: ['menu', Response.VIP_DATA],
  giftData: ['menu', Response.GIFT_DATA],
  storeData: ['menu', Response.STORE_DATA],
  user: ['home', Response.USER],
  career: ['home', Response.CAREER],
  assetData: ['home', Response.ASSET_DATA],
  resource: ['home', Response.RESOURCE],
  affairData: ['home', Response.AFFAIR_DATA],
  girlData: ['home', Response.GIRL_DATA],
  mainTask: ['home', Response.MAIN_TASK],
  nursery: ['home', Response.NURSERY],
  matchmaker: ['home', Response.MATCHMAKER],
  activityData: ['home', Response.ACTIVITY_DATA],
  // The boss is there as long as the pushes say so.
  stage: ['outdoor', Response.STAGE, 'whole'],
  visitData: ['outdoor', Response.VISIT_DATA],
  jail: ['outdoor', Response.JAIL],
  school: ['outdoor', Response.SCHOOL],
  dungeon: ['outdoor', Response.DUNGEON],
  palace: ['outdoor', Response.PALACE],
  yamen: ['outdoor', Response.YAMEN],
  // Clients put every piece of news that they are told in front of the others.
  unionData: ['outdoor', Response.UNION_DATA, 'fresh'],
  banquetData: ['outdoor', Response.BANQUET_DATA],
  academyData: ['outdoor', Response.ACADEMY_DATA],
  tradeData: ['outdoor', Response.TRADE_DATA],
  aggressData: ['outdoor', Response.AGGRESS_DATA, 'whole'],
  paymentData: ['misc', Response.PAYMENT_DATA],
  // After the login the client keeps these itself: the first by what it asks for, the others by each line and mail that it is told of.
  guide: ['misc', null],
  channelData: ['misc', null],
  mails: ['misc', null],
  socialData: ['misc', Response.SOCIAL_DATA],
};

/** Pushes that make a client forget a part before another takes its place: this one drops its king, then its army. */
export const clearings: { readonly [Name in PartName]?: readonly object[] } = {
  dungeon: [{ nextDungeon: Dungeon.ID.NONE }, { nextDungeon: Dungeon.ID.WARLORD }],
};

/** A moment in a record: it travels as the seconds that are left until then, which alone are no change. */
export class Moment {
  readonly at: number;

  constructor(at: number) {
    this.at = at;
  }
}

/** A record as features make it. */
type Live<Value> = Value extends number
  ? Value | Moment
  : Value extends readonly (infer Element)[]
    ? readonly Live<Element>[]
    : Value extends object
      ? { readonly [Field in keyof Value]: Live<Value[Field]> }
      : Value;
export type LivePart<Name extends PartName> = Live<
  Parts[Name] extends (infer Element)[] ? readonly Draft<Element>[] : Draft<NonNullable<Parts[Name]>>
>;

/** The record as it travels. */
export function travelling(value: unknown, now: number): unknown {
  if (value instanceof Moment) return Math.max(0, value.at - now);
  if (Array.isArray(value)) return value.map((element) => travelling(element, now));
  if (typeof value !== 'object' || value === null) return value;
  const copy: Record<string, unknown> = { ...value };
  for (const field in copy) copy[field] = travelling(copy[field], now);
  return copy;
}

export interface Row {
  readonly id: number | string;
}
export const isRows = (value: unknown): value is readonly Row[] =>
  Array.isArray(value) && value.every((row) => typeof row === 'object' && row !== null && 'id' in row);

/** Nobody can take a row back from a client: one that is gone is marked so. */
function lostRows(before: readonly Row[], after: readonly Row[]): readonly Row[] {
  const left = new Set(after.map(({ id }) => id));
  return before.flatMap(({ id }) => (left.has(id) ? [] : [{ id, clear: true }]));
}

/** The rows that are new or have changed, each whole, and the marks of those that are gone, also from lists within them. */
export function changedRows(before: readonly Row[], after: readonly Row[]): readonly Row[] {
  const old = new Map(before.map((row) => [row.id, row]));
  const changed = after.filter((row) => JSON.stringify(old.get(row.id)) !== JSON.stringify(row));
  const told = changed.map((row) => {
    const was = (old.get(row.id) ?? {}) as Readonly<Record<string, unknown>>;
    const fields = Object.entries(row).map(([field, value]) => {
      const list = was[field];
      return [field, isRows(value) && isRows(list) ? [...value, ...lostRows(list, value)] : value];
    });
    return Object.fromEntries(fields) as Row;
  });
  return [...told, ...lostRows(before, after)];
}

export const isAnother = (before: object, after: object): boolean => 'id' in after && after.id !== (before as Row).id;

/** What to push of a part: the fields that have changed, and of lists the rows that have. One that makes way for another goes whole. */
export function changedPart(before: object, after: object): object {
  const old = before as Readonly<Record<string, unknown>>;
  if (isAnother(before, after)) return after;
  return Object.fromEntries(
    Object.entries(after)
      .filter(([field, value]) => JSON.stringify(value) !== JSON.stringify(old[field]))
      .map(([field, value]) => {
        const was = old[field];
        return [field, isRows(value) && isRows(was) ? changedRows(was, value) : value];
      }),
  );
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Moment);

/** Like `changedPart`, but also of the records within; and of rows that are gone it says nothing. */
export function freshPart(before: object, after: object): object {
  const old = before as Readonly<Record<string, unknown>>;
  const changed = changedPart(before, after);
  if (changed === after) return after;
  return Object.fromEntries(
    Object.entries(changed).map(([field, value]) => {
      const was = old[field];
      if (isRows(value)) return [field, value.filter((row) => !('clear' in row))];
      return [field, isRecord(value) && isRecord(was) ? freshPart(was, value) : value];
    }),
  );
}

export const toPush = (before: object, after: object, manner?: Manner): object =>
  manner === 'whole' ? after : (manner === 'fresh' ? freshPart : changedPart)(before, after);

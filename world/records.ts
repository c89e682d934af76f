import { type Draft, Dungeon, type Home, type Menu, type Misc, type Outdoor, Response } from '../content/proto/messages.ts';
import type { PushId } from '../content/proto/numbers.ts';

/** The parts of the record that a player gets with the login; afterwards each is pushed when it has changed. */
export type Parts = Menu & Home & Outdoor & Misc;
export type PartName = keyof Parts;

/** Usually the changed fields of a part are pushed. A few parts are pushed whole instead, or only with what is new in them. */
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
  // For clients a push without a boss means that there is none, so the boss must be in every push.
  stage: ['outdoor', Response.STAGE, 'whole'],
  visitData: ['outdoor', Response.VISIT_DATA],
  jail: ['outdoor', Response.JAIL],
  school: ['outdoor', Response.SCHOOL],
  dungeon: ['outdoor', Response.DUNGEON],
  palace: ['outdoor', Response.PALACE],
  yamen: ['outdoor', Response.YAMEN],
  // Clients put all news of a push in front of those that they have, so it must contain only new ones.
  unionData: ['outdoor', Response.UNION_DATA, 'fresh'],
  banquetData: ['outdoor', Response.BANQUET_DATA],
  academyData: ['outdoor', Response.ACADEMY_DATA],
  tradeData: ['outdoor', Response.TRADE_DATA],
  aggressData: ['outdoor', Response.AGGRESS_DATA, 'whole'],
  paymentData: ['misc', Response.PAYMENT_DATA],
  // After the login clients update these themselves, from their own requests (the guide) and from the lines and mails sent.
  guide: ['misc', null],
  channelData: ['misc', null],
  mails: ['misc', null],
  socialData: ['misc', Response.SOCIAL_DATA],
};

/** Pushes that make a client forget a part before another replaces it: in the dungeon first the king, then the army. */
export const clearings: { readonly [Name in PartName]?: readonly object[] } = {
  dungeon: [{ nextDungeon: Dungeon.ID.NONE }, { nextDungeon: Dungeon.ID.WARLORD }],
};

/** A moment in a record. It is sent as the seconds that are left until then. That these get fewer doesn't count as a change. */
export class Moment {
  readonly at: number;

  constructor(at: number) {
    this.at = at;
  }
}

/** A record as features make it, which may contain moments in place of numbers. */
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

/** Makes a record ready to be sent: each moment becomes the seconds that are left. */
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

/** The rows that are gone, with a mark, because clients remove a row only if it is sent with this mark. */
function lostRows(before: readonly Row[], after: readonly Row[]): readonly Row[] {
  const left = new Set(after.map(({ id }) => id));
  return before.flatMap(({ id }) => (left.has(id) ? [] : [{ id, clear: true }]));
}

/** The rows that are new or have changed, each whole, and marks for rows that are gone, also for those of lists within a row. */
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

/** What to push of a part: the changed fields, and of lists the changed rows. A part with another id is pushed whole. */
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

/** Like `changedPart`, but records within the part are also reduced to their changes, and rows that are gone aren't mentioned. */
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

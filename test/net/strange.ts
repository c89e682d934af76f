import protobuf from 'protobufjs';
import { itemID } from '../../content/config/items/all.ts';
import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import { Action, type Messages, Response } from '../../content/proto/messages.ts';
import { type PushId, pushes, type RequestId, requests } from '../../content/proto/numbers.ts';
import { Session } from '../../world/host/Session.ts';
import { type PartName, parts } from '../../world/records.ts';
import type { Wire, World } from '../../world/World.ts';
import { schema } from './Line.ts';

// A game server with the same world behind it, which keeps to the protocol but does everything differently that the protocol
// leaves open. The tests in test/whole run with either server. `SERVER=strange npx vitest run test/home` plays other tests with this
// one, and a single test does so if it calls `vi.stubEnv('SERVER', 'strange')` before `played()`.
//
// - It sends a request's status first, and then what the request has changed or brought. Only a login's record comes before its
//   status.
// - Of a record that the client knows, it sends only the fields and rows that have changed. It leaves out values that are zero,
//   false or empty, unless they have to replace another value that the client holds.
// - It leaves out parts of the login's record as long as the player has nothing in them.
// - Its own ids begin with 0 where those of the local world begin with 1. Where the protocol allows it, it sends a JSON list as
//   an object whose fields are named 0, 1, 2 and so on.

/** The client replaces these records instead of merging them, so each is sent as if it were the first one. */
const replaced: ReadonlySet<string> = new Set([Response.AGGRESS_DATA, 'opponent', 'place', 'dungeons'].map(String));
/** These are always sent with all their fields: the client may have kept nothing of them, or would take a part for the whole. */
const complete: ReadonlySet<string> = new Set(
  [Response.STAGE, 'members', 'rewards', 'currentDungeon', 'nextDungeon', 'warlord', 'mongolianArmy'].map(String),
);
/** Times that the client counts down itself, so that it doesn't keep the value that was sent. They are sent each time. */
const counted = /(recover|remain|cooldown)\w*time$|^cooldown/i;

/** The field that tells whether the player has anything in a part of his record. */
const belongings: { readonly [Name in PartName]?: string } = {
  girlData: 'girls',
  nursery: 'isUnlocked',
  jail: 'prisoners',
  yamen: 'isUnlocked',
};

type Plain = Record<string, unknown>;

/**
 * Messages with an id that the server itself gives out, and the field that holds it. `isMeant` sorts out other uses of the field.
 */
const ownNumbers: Readonly<Record<string, string>> = {
  Mail: 'id',
  MailContent: 'id',
  GetMailContent: 'id',
  GetAttachment: 'id',
  Child: 'id',
  TrainChild: 'childID',
  SetChildName: 'childID',
  ChildTakeExam: 'childID',
  Propose: 'childID',
  StopProposal: 'childID',
  GetGlobalProposals: 'childID',
  ApproveProposal: 'childID',
  UseItem: 'targetID',
  BanquetSeat: 'id',
  AttendBanquet: 'seatID',
  AchievementTarget: 'id',
  GetAchievementRewards: 'targetID',
  YamenBattleItem: 'id',
  BuyYamenBattleItem: 'id',
  BattleLotteryReward: 'id',
  GetBattleLottery: 'id',
  UnionStoreGood: 'id',
  BuyUnionStoreGood: 'goodID',
  UnionChargeActivity: 'id',
  'UnionChargeActivity.GetRecords': 'activityID',
  GetActivityRewards: 'activityID',
};
const isMeant = (message: string, { activityType, itemID: item }: Plain): boolean =>
  message === 'UseItem' ? item === itemID('活力丹') : message !== 'GetActivityRewards' || activityType === 'union_charge';

/** Requests whose answer may be a JSON object instead of a list. */
const named: readonly unknown[] = [Action.ONE_KEY_HANDLE_ASSET];

const { root } = protobuf.parse(schema, { keepCase: true });
root.resolveAll();

const isPlain = (value: unknown): value is Plain => typeof value === 'object' && value !== null && !Array.isArray(value);
const idOf = (row: unknown): unknown => (isPlain(row) ? row['id'] : null) ?? null;
/** Whether all elements of a list have ids of their own, so that single rows can be sent. */
const areRows = (list: readonly unknown[]): boolean =>
  !list.some((row) => idOf(row) === null) && new Set(list.map(idOf)).size === list.length;

function renumber(type: protobuf.Type, record: Plain, by: number): void {
  const message = type.fullName.slice('.msg.'.length);
  const own = isMeant(message, record) ? ownNumbers[message] : undefined;
  // In a request a missing id means 0, in a push it means that there is none.
  if (own && (record[own] !== null || by > 0)) record[own] = Number(record[own]) + by;
  for (const { name, resolvedType } of type.fieldsArray)
    if (resolvedType instanceof protobuf.Type)
      for (const inner of [record[name]].flat()) if (isPlain(inner)) renumber(resolvedType, inner, by);
}

/** Whether a record tells the client to drop a row, or all that it holds of the record. */
const isGone = ({ clear, info, exitCooldownTime }: Plain): boolean =>
  !!clear || !!exitCooldownTime || (isPlain(info) && !!info['isDead']);

const isAnother = (known: Plain, record: Plain): boolean =>
  ['id', 'level', 'heroID'].some((field) => (record[field] ?? null) !== null && record[field] !== known[field]);

/** Returns what a client that knows `known` has to be told of a record. From then on `known` is up to date. */
function news(known: Plain, record: Plain, isComplete = false): Plain {
  const told: Plain = {};
  for (const [field, value] of Object.entries(record)) {
    if (value === null || value === undefined) continue;
    const [held, isWhole] = [replaced.has(field) ? undefined : known[field], isComplete || complete.has(field)];
    if (Array.isArray(value)) {
      const rows = areRows(value)
        ? newRows((known[field] = held ?? []) as Plain[], value as Plain[], isWhole)
        : value.map(sparse);
      if (rows.length) told[field] = rows;
    } else if (isPlain(value)) {
      const old = isPlain(held) && !isAnother(held, value) ? held : {};
      const inner = news(old, value, isWhole);
      known[field] = isGone(value) ? {} : old;
      if (Object.keys(inner).length) told[field] = inner;
    } else {
      const isNews = (value || null) !== (held || null);
      if (isNews || field === 'id' || field === 'nextDungeon' || (value && (isWhole || counted.test(field)))) told[field] = value;
      known[field] = value;
    }
  }
  return told;
}
function newRows(known: Plain[], rows: readonly Plain[], isComplete: boolean): Plain[] {
  return rows.flatMap((row) => {
    const at = known.findIndex(({ id }) => id === row['id']);
    const old = known[at] ?? {};
    const told = news(old, row, isComplete);
    if (at < 0) known.push(old);
    if (isGone(row)) known.splice(known.indexOf(old), 1);
    return at < 0 || Object.keys(told).length > 1 ? [told] : [];
  });
}
const sparse = (value: unknown): unknown => (isPlain(value) ? news({}, value) : value);

/** Takes the place of `Session` for a client of this server. */
export class StrangeSession {
  readonly #world: World;
  readonly #wire: Wire;
  readonly #session: Session;
  /** All that the client has been told, by the number of the push. */
  #known: Plain = {};
  /** The parts that were left out of the login's record. */
  #unsaid: Plain = {};
  #isAnswering = false;
  /** How many pushes still wait to follow a status. As long as there are any, others wait too, so that none overtakes another. */
  #late = 0;

  constructor(world: World, wire: Wire) {
    this.#world = world;
    this.#wire = wire;
    this.#session = new Session(world, { send: (frame) => this.#send(frame), cut: () => wire.cut() });
  }

  receive(bytes: Uint8Array): void {
    const { id, params } = readFrame(bytes);
    const name = requests[id as RequestId];
    const request = this.#world.codec.decode(name, params);
    renumber(root.lookupType(`msg.${name}`), request as unknown as Plain, 1);
    this.#isAnswering = id !== Action.LOGIN;
    this.#session.receive(writeFrame({ id, params: this.#world.codec.encode(name, request) }));
    this.#isAnswering = false;
  }

  #send(frame: Uint8Array): void {
    const { id, params } = readFrame(frame);
    const name = pushes[id as PushId];
    const message = this.#world.codec.decode(name, params) as unknown as Plain;
    renumber(root.lookupType(`msg.${name}`), message, -1);
    const told = { [Response.GAME]: () => this.#game(message), [Response.STATUS]: () => this.#status(message) }[id];
    const strange = writeFrame({ id, params: this.#world.codec.encode(name, (told?.() ?? this.#push(id, message)) as never) });
    const isAnswer = id === Response.STATUS && message['action'] !== Action.LOGIN;
    if (isAnswer || !(this.#isAnswering || this.#late)) return this.#wire.send(strange);
    this.#late++;
    setTimeout(() => {
      this.#late--;
      this.#wire.send(strange);
    });
  }

  #game(game: Plain): Plain {
    [this.#known, this.#unsaid] = [{}, {}];
    return Object.fromEntries(
      Object.entries(game).map(([room, records]) => {
        const told = Object.entries(records as Plain).map(([part, record]) => {
          const push = parts[part as PartName][1] ?? part;
          const sign = belongings[part as PartName];
          if (!sign || !isPlain(record) || [record[sign]].flat()[0]) return [part, news(this.#known, { [push]: record })[push]];
          this.#unsaid[push] = record;
          return [part, undefined];
        });
        return [room, Object.fromEntries(told)];
      }),
    );
  }

  #push(id: number, message: Plain): Plain {
    const held = this.#known[id];
    // The push is a single row of a list that came with the login.
    if (Array.isArray(held)) return newRows(held as Plain[], [message], true)[0]!;
    const unsaid = this.#unsaid[id] as Plain | undefined;
    delete this.#unsaid[id];
    if (unsaid) news(unsaid, message);
    // The answer to a request isn't merged with the one before, so it is sent whole.
    const isRecord = Object.values(parts).some(([, push]) => push === id) || id === Response.RANK_DATA;
    return (news(isRecord ? this.#known : {}, { [id]: unsaid ?? message })[id] ?? {}) as Plain;
  }

  #status({ code, desc, action }: Plain): Partial<Messages['Status']> {
    const text = desc as string;
    if (!/^[[{]/.test(text)) return { code, action, ...(text && { desc: text }) } as Messages['Status'];
    const said = JSON.parse(text.replace(/(?<="ChildID":)\d+/g, (id) => String(Number(id) - 1))) as unknown;
    const results = Array.isArray(said) ? said.map(sparse) : sparse(said);
    const byName = named.includes(action) ? Object.fromEntries(Object.entries(results as Plain)) : results;
    return { code, action, desc: JSON.stringify(byName) } as Messages['Status'];
  }
}

import protobuf from 'protobufjs';
import { itemID } from '../../content/config/items/all.ts';
import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import { Action, type Messages, Response } from '../../content/proto/messages.ts';
import { type PushId, pushes, type RequestId, requests } from '../../content/proto/numbers.ts';
import { Session } from '../../world/host/Session.ts';
import { type PartName, parts } from '../../world/records.ts';
import type { Wire, World } from '../../world/World.ts';
import { schema } from './Line.ts';

// The local world behind another server, which keeps to the protocol in ways of its own. `SERVER=strange npx vitest run test/whole`
// plays all tests of a run with it; one test alone does so after `vi.stubEnv('SERVER', 'strange')`, before `played()`.
//
// - It answers first: what a request has changed or brought follows its status. Only a login's record comes before.
// - It says nothing twice, and of nothing it says nothing: a value that is zero, false or empty is left out, unless the client was told
//   another one before and merges what it is told now. Of a record that is known it pushes the fields and rows that have changed.
// - It leaves parts of the login's record out until the player has something of their kind.
// - It counts from 0 what the local world counts from 1, and names the elements of a list in JSON where the protocol lets it.

/** The client holds no older state of these when they come: each is told as if it were the first. */
const replaced: ReadonlySet<string> = new Set([Response.AGGRESS_DATA, 'opponent', 'place', 'dungeons'].map(String));
/** These are told with all that they have, as a part of them may be all that the client has left, or would pass for the whole. */
const complete: ReadonlySet<string> = new Set(
  [Response.STAGE, 'members', 'rewards', 'currentDungeon', 'nextDungeon', 'warlord', 'mongolianArmy'].map(String),
);
/** The client counts these down itself, so that it no longer has what it was told. */
const counted = /(recover|remain|cooldown)\w*time$|^cooldown/i;

/** What tells that the player has anything of a part. */
const belongings: { readonly [Name in PartName]?: string } = {
  girlData: 'girls',
  nursery: 'isUnlocked',
  jail: 'prisoners',
  yamen: 'isUnlocked',
};

type Plain = Record<string, unknown>;

/** Messages that hold a number of the server's own, and the field. Some requests name other things there, too. */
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

/** What a client may read by name as well as by place. */
const named: readonly unknown[] = [Action.ONE_KEY_HANDLE_ASSET];

const { root } = protobuf.parse(schema, { keepCase: true });
root.resolveAll();

const isPlain = (value: unknown): value is Plain => typeof value === 'object' && value !== null && !Array.isArray(value);
const idOf = (row: unknown): unknown => (isPlain(row) ? row['id'] : null) ?? null;
/** Whether each element of a list can be told from the others. */
const areRows = (list: readonly unknown[]): boolean =>
  !list.some((row) => idOf(row) === null) && new Set(list.map(idOf)).size === list.length;

function renumber(type: protobuf.Type, record: Plain, by: number): void {
  const message = type.fullName.slice('.msg.'.length);
  const own = isMeant(message, record) ? ownNumbers[message] : undefined;
  // A request that leaves a number out means 0; a push says nothing of it.
  if (own && (record[own] !== null || by > 0)) record[own] = Number(record[own]) + by;
  for (const { name, resolvedType } of type.fieldsArray)
    if (resolvedType instanceof protobuf.Type)
      for (const inner of [record[name]].flat()) if (isPlain(inner)) renumber(resolvedType, inner, by);
}

/** The client drops a row, or all that it holds of a record, when it is told this. */
const isGone = ({ clear, info, exitCooldownTime }: Plain): boolean =>
  !!clear || !!exitCooldownTime || (isPlain(info) && !!info['isDead']);

const isAnother = (known: Plain, record: Plain): boolean =>
  ['id', 'level', 'heroID'].some((field) => (record[field] ?? null) !== null && record[field] !== known[field]);

/** What has to be told of a record to a client who knows this much of it, and knows it all then. */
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

/** As `Session`, for a client who meets the strange server. */
export class StrangeSession {
  readonly #world: World;
  readonly #wire: Wire;
  readonly #session: Session;
  /** What the client has been told, by push. */
  #known: Plain = {};
  /** The parts of the login's record that he hasn't been told of. */
  #unsaid: Plain = {};
  #isAnswering = false;
  /** How many pushes are still to come behind a status. No other overtakes them. */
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
    // One of a list that came with the login.
    if (Array.isArray(held)) return newRows(held as Plain[], [message], true)[0]!;
    const unsaid = this.#unsaid[id] as Plain | undefined;
    delete this.#unsaid[id];
    if (unsaid) news(unsaid, message);
    // An answer is no news of the one before.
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

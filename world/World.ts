import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { createCodec } from '../content/proto/codec.ts';
import { writeFrame } from '../content/proto/frame.ts';
import { type Draft, Error as ServerError, Response } from '../content/proto/messages.ts';
import { type Push, type PushId, pushes } from '../content/proto/numbers.ts';
import { type Keeper, keptToday } from './facts.ts';
import { features } from './features.ts';
import { type Fact, Ledger, settled } from './ledger.ts';
import { Player } from './Player.ts';
import { changedRows, clearings, isAnother, isRows, type PartName, parts, type Row, toPush, travelling } from './records.ts';

type Facts = Record<string, unknown>;

/** A connection to a client. */
export interface Wire {
  send(frame: Uint8Array): void;
  /** Breaks the connection without a message. */
  cut(): void;
}

/** Everything that is saved. The file holds it as JSON. */
interface State {
  /** The key with which the account service signs ids and tokens. */
  readonly secret: string;
  /** Seconds by which this world is ahead of the real time. */
  ahead: number;
  readonly players: Record<string, Facts>;
  readonly facts: Facts;
}

/** The connection of a player who is online, and the record as his client has it, part by part. */
interface Line {
  readonly wire: Wire;
  readonly seen: Map<PartName, string>;
  /** The facts from which each part was made. Parts that are missing here have to be made again. */
  readonly sources: Map<PartName, ReadonlySet<Fact>>;
}

const newState = (): State => ({ secret: randomBytes(32).toString('hex'), ahead: 0, players: {}, facts: {} });

function readState(text: string): State {
  const isRecord = (value: unknown): boolean => typeof value === 'object' && value !== null;
  let state: Partial<State> | null = null;
  try {
    // Some editors put a byte order mark before the text.
    state = JSON.parse(text.replace(/^\uFEFF/, '')) as Partial<State> | null;
  } catch {
    // The parser's error isn't passed on, because it quotes the text and might reveal the secret.
  }
  if (typeof state?.secret === 'string' && Number.isFinite(state.ahead) && isRecord(state.players) && isRecord(state.facts))
    return state as State;
  throw new DamagedWorld();
}

const schema = readFileSync(new URL('../content/proto/merged.proto', import.meta.url), 'utf8');
const records = features.flatMap(({ records = {} }) => Object.entries(records)) as [PartName, (player: Player) => object][];
const ownPushes: { readonly [Name in PartName]?: typeof toPush } = Object.assign({}, ...features.map((each) => each.pushes));

const today = keptToday('today', () => ({ hasBegun: false }));
function greetDay(player: Player): void {
  if (today(player).hasBegun) return;
  today(player).hasBegun = true;
  for (const { eachDay } of features) eachDay?.(player);
}

/** The text that was given isn't a saved world. */
export class DamagedWorld extends Error {}

/** The state of the game, and everybody who is online. */
export class World implements Keeper {
  readonly codec = createCodec(schema);
  /** Lets a feature ask all others without importing them. */
  readonly features = features;
  readonly #save: (text: () => string) => void;
  readonly #lines = new Map<string, Line>();
  readonly #ledger = new Ledger();
  readonly #state: State;
  /** The messages to be sent when `happen` is done: first the changed records, then all others. */
  #records: (() => void)[] = [];
  #told: (() => void)[] = [];
  /** The clock stands still while `happen` runs, so that what a rule has checked is still true when it acts. */
  #instant: number | undefined;

  /** `text` is a saved world. `save` is called after each change, with a function that makes the text to be saved. */
  constructor(text: string | undefined, save: (text: () => string) => void) {
    this.#save = save;
    this.#state = text === undefined ? newState() : readState(text);
  }

  get now(): number {
    return (this.#instant ?? Date.now()) / 1000 + this.#state.ahead;
  }

  /** What is kept about the world, and not about one player. */
  get facts(): Facts {
    return this.#ledger.open(this.#state.facts);
  }

  /** The whole state, from which a later world can be made. */
  get text(): string {
    return JSON.stringify(this.#state);
  }

  get secret(): string {
    return this.#state.secret;
  }

  get players(): readonly Player[] {
    return Object.keys(this.#state.players).map((id) => new Player(this, id));
  }

  addPlayer(id: string): Player {
    this.#ledger.open(this.#state.players)[id] = {};
    return new Player(this, id);
  }

  factsOf(id: string): Facts {
    const facts = this.#state.players[id];
    if (!facts) throw new Error(`There is no player ${id}`);
    return this.#ledger.open(facts);
  }

  moveClock(seconds: number): void {
    this.#ledger.open(this.#state).ahead += seconds;
    for (const id of this.#lines.keys()) this.remindOfTime(id);
  }

  /** Clients count down by themselves. This marks all moments in a client's record as changed, so that they are sent again. */
  remindOfTime(playerID: string): void {
    const line = this.#lines.get(playerID);
    for (const [name, text] of line?.seen ?? []) line!.seen.set(name, text.replaceAll('{"at":', '{"was":'));
    line?.sources.clear();
  }

  /**
   * Everything that changes the world runs in here. Then the world is saved, and players who are online get what has changed in
   * their records. If `what` throws, all its changes are undone.
   */
  happen<Result>(what: () => Result): Result {
    this.#records = [];
    this.#told = [];
    this.#instant = Date.now();
    const asked = new Set<Fact>();
    try {
      return this.#ledger.noting(asked, () => {
        const result = what();
        const changed = settled(asked);
        for (const [id, line] of this.#lines) this.#refresh(new Player(this, id), line, changed);
        // Making records may change facts too, when a new day has begun or a king has fallen. This settles these changes as well,
        // so that a later failure doesn't undo them.
        const found = settled(asked);
        if (changed.size || found.size) this.#save(() => this.text);
        for (const send of [...this.#records, ...this.#told]) send();
        return result;
      });
    } catch (cause) {
      for (const fact of asked) fact.undo();
      throw cause;
    } finally {
      this.#instant = undefined;
    }
  }

  /** The steps that run every second. Requests can be answered between them, and a step that fails doesn't undo the others. */
  get second(): readonly (() => void)[] {
    const begin = (): void => {
      for (const id of this.#lines.keys()) greetDay(new Player(this, id));
    };
    const steps = [
      begin,
      ...features.flatMap(({ eachSecond }) => (eachSecond ? () => eachSecond(this) : [])),
      // All records are made again, because they also depend on the time.
      ...[...this.#lines.values()].map((line) => () => line.sources.clear()),
    ];
    return steps.map((step) => () => this.happen(step));
  }

  /** Runs the steps of one second. */
  tick(): void {
    for (const step of this.second) step();
  }

  /** Whether a player is online. With `wire`: whether he is by that connection. */
  isOnline(player: Player, wire?: Wire): boolean {
    const line = this.#lines.get(player.id);
    return !!line && (!wire || line.wire === wire);
  }

  /** Sends a player his whole record. From then on he gets all changes. */
  enter(player: Player, wire: Wire): void {
    greetDay(player);
    for (const { eachLogin } of features) eachLogin?.(player);
    const line: Line = { wire, seen: new Map(), sources: new Map() };
    const pieces: Uint8Array[] = [];
    this.#eachPart(player, line, (name, part) => {
      const piece = { [parts[name][0]]: { [name]: travelling(part, this.now) } };
      pieces.push(this.codec.encode('Game', piece));
      line.seen.set(name, JSON.stringify(part));
    });
    // Protobuf allows this: the encoded pieces of a message, joined together, are the message.
    const frame = writeFrame({ id: Response.GAME, params: Buffer.concat(pieces) });
    this.#records.push(() => wire.send(frame));
    this.#lines.set(player.id, line);
  }

  leave(player: Player, wire: Wire): void {
    if (this.isOnline(player, wire)) this.#lines.delete(player.id);
  }

  /** Ends a player's session, because his account has logged in elsewhere. */
  sendAway(player: Player): void {
    this.tell(player, Response.ERROR, { type: ServerError.Type.MULTI_LOGIN });
    this.#lines.delete(player.id);
  }

  /** Breaks a player's connection. */
  cut(player: Player): void {
    this.#lines.get(player.id)?.wire.cut();
  }

  tell<Id extends PushId>(player: Player, push: Id, message: Draft<Push<Id>>): void {
    const line = this.#lines.get(player.id);
    if (!line) return;
    const frame = this.frame(push, message);
    this.#told.push(() => line.wire.send(frame));
  }

  /** Makes all parts that have no sources yet. If a feature fails, the player still gets the parts of the others. */
  #eachPart(player: Player, { sources }: Line, use: (name: PartName, part: object) => void): void {
    for (const [name, make] of records) {
      if (sources.has(name)) continue;
      const asked = new Set<Fact>();
      try {
        use(
          name,
          this.#ledger.noting(asked, () => make(player)),
        );
      } catch (cause) {
        console.error(`The part ${name} of ${player.id} failed; the player goes without it.`, cause);
      }
      sources.set(name, asked);
    }
  }

  #refresh(player: Player, line: Line, changed: ReadonlySet<Fact>): void {
    const { wire, seen, sources } = line;
    for (const [name, facts] of sources) if ([...facts].some((fact) => changed.has(fact))) sources.delete(name);
    this.#eachPart(player, line, (name, part) => {
      const text = JSON.stringify(part);
      const before = seen.get(name);
      const [, push, manner] = parts[name];
      if (text === before) return;
      seen.set(name, text);
      if (push === null) return;
      const old = JSON.parse(before ?? '[]') as object;
      const changes = isRows(part) ? changedRows(old as Row[], part) : [(ownPushes[name] ?? toPush)(old, part, manner)];
      const clearing = isAnother(old, part) ? (clearings[name] ?? []) : [];
      for (const change of [...clearing, ...changes]) {
        const frame = this.frame(push, travelling(change, this.now) as object);
        this.#records.push(() => wire.send(frame));
      }
    });
  }

  frame<Id extends PushId>(push: Id, message: Draft<Push<Id>>): Uint8Array {
    return writeFrame({ id: push, params: this.codec.encode(pushes[push], message) });
  }
}

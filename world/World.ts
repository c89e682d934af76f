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

/** A way to a client. */
export interface Wire {
  send(frame: Uint8Array): void;
  /** Breaks off without a word. */
  cut(): void;
}

/** All that is kept. Its text is what the file holds. */
interface State {
  /** What the tokens of the account service are made with. */
  readonly secret: string;
  /** Seconds by which this world is ahead of the real time. */
  ahead: number;
  readonly players: Record<string, Facts>;
  readonly facts: Facts;
}

/** A player who is online, and the record as the client has it, part by part. */
interface Line {
  readonly wire: Wire;
  readonly seen: Map<PartName, string>;
  /** The facts that each part was made from. One that isn't here is made anew. */
  readonly sources: Map<PartName, ReadonlySet<Fact>>;
}

const newState = (): State => ({ secret: randomBytes(32).toString('hex'), ahead: 0, players: {}, facts: {} });

function readState(text: string): State {
  const isRecord = (value: unknown): boolean => typeof value === 'object' && value !== null;
  let state: Partial<State> | null = null;
  try {
    // Some editors put a mark before the first sign.
    state = JSON.parse(text.replace(/^\uFEFF/, '')) as Partial<State> | null;
  } catch {
    // The parser's complaint would quote the text, and the secret in it.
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

/** What was handed over as a saved world is none. */
export class DamagedWorld extends Error {}

/** The state of the game, and everybody who is online. */
export class World implements Keeper {
  readonly codec = createCodec(schema);
  /** For what all features have a say in, without knowing one another. */
  readonly features = features;
  readonly #save: (text: () => string) => void;
  readonly #lines = new Map<string, Line>();
  readonly #ledger = new Ledger();
  readonly #state: State;
  /** What goes out when all has happened: first the records, then whatever else was told. */
  #records: (() => void)[] = [];
  #told: (() => void)[] = [];
  /** The clock stands while something happens: what a rule has checked is still so when it acts. */
  #instant: number | undefined;

  /** `text` is what an earlier world gave to `save`, which hears of every change and may ask for the text later. */
  constructor(text: string | undefined, save: (text: () => string) => void) {
    this.#save = save;
    this.#state = text === undefined ? newState() : readState(text);
  }

  get now(): number {
    return (this.#instant ?? Date.now()) / 1000 + this.#state.ahead;
  }

  /** What is kept of no player in particular. */
  get facts(): Facts {
    return this.#ledger.open(this.#state.facts);
  }

  /** All of it, as a later world may be given it. */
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

  /** Clients count down from what they were told. Every moment counts as another than they have seen, so it goes out again. */
  remindOfTime(playerID: string): void {
    const line = this.#lines.get(playerID);
    for (const [name, text] of line?.seen ?? []) line!.seen.set(name, text.replaceAll('{"at":', '{"was":'));
    line?.sources.clear();
  }

  /**
   * Everything that changes the world goes through here. It happens whole, is saved, and everybody who is online hears what it
   * changed for them. Or it throws, and has never been.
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
        // Who makes a record may find that a new day has begun or a king has fallen: that has happened, too, whoever fails next.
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

  /** What a second brings. Players may be answered between two steps, and one that fails takes no other with it. */
  get second(): readonly (() => void)[] {
    const begin = (): void => {
      for (const id of this.#lines.keys()) greetDay(new Player(this, id));
    };
    const steps = [
      begin,
      ...features.flatMap(({ eachSecond }) => (eachSecond ? () => eachSecond(this) : [])),
      // Whatever they were made from, time changes records, too.
      ...[...this.#lines.values()].map((line) => () => line.sources.clear()),
    ];
    return steps.map((step) => () => this.happen(step));
  }

  /** A second has gone by. */
  tick(): void {
    for (const step of this.second) step();
  }

  /** Whether a player is there, by this very connection if one is named. */
  isOnline(player: Player, wire?: Wire): boolean {
    const line = this.#lines.get(player.id);
    return !!line && (!wire || line.wire === wire);
  }

  /** Hands the whole record to a player, who hears of every change from then on. */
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
    // Encoded pieces of a message in a row are the message.
    const frame = writeFrame({ id: Response.GAME, params: Buffer.concat(pieces) });
    this.#records.push(() => wire.send(frame));
    this.#lines.set(player.id, line);
  }

  leave(player: Player, wire: Wire): void {
    if (this.isOnline(player, wire)) this.#lines.delete(player.id);
  }

  /** The player's account has logged in elsewhere. */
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

  /** Makes every part that has no sources yet. A feature that fails takes nobody's other records with it. */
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

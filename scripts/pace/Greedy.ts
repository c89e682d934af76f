import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { mainDuties, type TaskDuty } from '../../content/config/mainTask.ts';
import type { TaskKind } from '../../content/config/mainTask/kinds.ts';
import { Action, Code, type Draft } from '../../content/proto/messages.ts';
import { type Push, type PushId, type Request, type RequestId, requests } from '../../content/proto/numbers.ts';
import { features } from '../../world/features.ts';
import { count } from '../../world/features/items/purse.ts';
import { Player } from '../../world/Player.ts';
import { type PartName, type Parts, travelling } from '../../world/records.ts';
import { Refusal } from '../../world/Refusal.ts';

/** A message without `null` in its types: he reads only fields that the world has filled in. */
export type Whole<Message> = Message extends object ? { [Field in keyof Message]: Whole<NonNullable<Message[Field]>> } : Message;

const rules: Record<number, (player: Player, request: object) => unknown> = Object.assign({}, ...features.map((f) => f.requests));
const records: Record<PartName, (player: Player) => object> = Object.assign({}, ...features.map((f) => f.records));

/** Seconds that a player in a hurry needs to tap a button and to see the result; `seconds` lists the exceptions. */
const TAP_SECONDS = 2;
const seconds: { readonly [Id in RequestId]?: number } = {
  [Action.UPGRADE_HERO]: 0.4,
  [Action.START_STAGE_FIGHT]: 8,
  [Action.START_STAGE_BOSS_FITHT]: 4,
  [Action.GET_MAIN_TASK_REWARDS]: 15,
  [Action.UPGRADE_CAREER]: 30,
  [Action.RANDOM_PLAY_GIRL]: 5,
  [Action.VISIT]: 6,
  [Action.BATTLE]: 6,
};

/** Gold that he keeps for coming main tasks. */
const NEST_EGG = 400;

/**
 * A player who takes all that he can get and never pays. He calls the world's rules directly, without a connection: over one, the world
 * would make every record anew after each request, and the run would take an hour. So he asks only for the record that he needs.
 */
export class Greedy extends Player {
  /** When he made each request for the first time. */
  readonly firstAsked = new Map<RequestId, number>();
  /** When he finished each main task. */
  readonly finished: number[] = [];
  /** Seconds that he has spent on requests. */
  busy = 0;
  readonly #heard = new Map<PushId, object>();

  look<Name extends PartName>(name: Name): Whole<NonNullable<Parts[Name]>> {
    return travelling(records[name](this), this.now) as never;
  }

  ask<Id extends RequestId>(id: Id, message?: Draft<Request<Id>>): void {
    this.#send(id, message);
    if (id === Action.GET_MAIN_TASK_REWARDS) this.finished.push(this.now);
    const time = seconds[id] ?? TAP_SECONDS;
    this.busy += time;
    this.world.moveClock(time);
  }

  /** Sends a request that only reads something. It takes no time. */
  peek<Id extends RequestId, Answer extends PushId>(id: Id, answer: Answer, message?: Draft<Request<Id>>): Whole<Push<Answer>> {
    this.#send(id, message);
    return this.heard(answer);
  }

  override tell<Id extends PushId>(push: Id, message: Draft<Push<Id>>): void {
    this.#heard.set(push, message);
  }

  /** The latest push with this number. */
  heard<Id extends PushId>(push: Id): Whole<Push<Id>> {
    return this.#heard.get(push) as never;
  }

  has(item: ItemName | number): number {
    return count(this, typeof item === 'number' ? item : itemID(item));
  }

  use(item: ItemName, how: Draft<Request<typeof Action.USE_ITEM>> = {}): void {
    this.ask(Action.USE_ITEM, { itemID: itemID(item), count: 1, ...how });
  }

  /** The main task, if it is of one of these kinds and not done yet. */
  mustDo(...kinds: readonly TaskKind[]): TaskDuty | undefined {
    const { id, progress } = this.look('mainTask');
    const duty = mainDuties[id];
    return duty && kinds.includes(duty.kind) && progress < duty.target ? duty : undefined;
  }

  /** Whether he can spend so much gold. He spends all of it if the main task is of an `urgent` kind; else `NEST_EGG` must remain. */
  affords(gold: number, ...urgent: readonly TaskKind[]): boolean {
    return this.has('元宝') >= gold + (this.mustDo(...urgent) ? 0 : NEST_EGG);
  }

  /** He asks only for what the records offer. So a refusal is an error, in the world's records or in this script. */
  #send(id: RequestId, message: object = {}): void {
    const { codec } = this.world;
    try {
      rules[id]!(this, codec.decode(requests[id], codec.encode(requests[id], message as never)));
    } catch (cause) {
      if (!(cause instanceof Refusal)) throw cause;
      const reason = Object.entries(Code).find(([, code]) => code === cause.code)?.[0];
      throw new Error(`${requests[id]} ${JSON.stringify(message)} was refused: ${reason}`, { cause });
    }
    if (!this.firstAsked.has(id)) this.firstAsked.set(id, this.now);
  }
}

/** Something that he does each time he plays, as long as it has anything for him to do. */
export type Chore = (me: Greedy) => void;

export function repeat(times: number, what: () => void): void {
  for (let time = 0; time < times; time++) what();
}

export const best = <One>(all: readonly One[], worth: (one: One) => number): One | undefined =>
  all.reduce<One | undefined>((most, one) => (most !== undefined && worth(most) >= worth(one) ? most : one), undefined);

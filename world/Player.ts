import type { Draft } from '../content/proto/messages.ts';
import type { Push, PushId } from '../content/proto/numbers.ts';
import type { Keeper } from './facts.ts';
import type { World } from './World.ts';

/** A real player. All that the world keeps about him is in `facts`, which the features read and write. */
export class Player implements Keeper {
  readonly world: World;
  /** "SERVER:NUMBER". */
  readonly id: string;

  constructor(world: World, id: string) {
    this.world = world;
    this.id = id;
  }

  get facts(): Record<string, unknown> {
    return this.world.factsOf(this.id);
  }

  get now(): number {
    return this.world.now;
  }

  get server(): string {
    return this.id.slice(0, this.id.indexOf(':'));
  }

  /** The number by which players find one another. */
  get num(): string {
    return this.id.slice(this.id.indexOf(':') + 1);
  }

  /** Sends a message that isn't part of the record, such as the outcome of a fight. It arrives before the request's answer. */
  tell<Id extends PushId>(push: Id, message: Draft<Push<Id>>): void {
    this.world.tell(this, push, message);
  }
}

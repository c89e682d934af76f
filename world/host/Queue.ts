/** Takes out the first entry, if any. The caller adds it again at the end if something is left in it, so that all take turns. */
function nextOf<Key, Value>(round: Map<Key, Value>): [Key, Value] | undefined {
  const [next] = round;
  if (next) round.delete(next[0]);
  return next;
}

type Wish = () => void;

/**
 * Runs requests ("wishes") one at a time. Addresses take turns, and so do the clients of one address: somebody who sends a
 * thousand requests makes only himself wait.
 */
export class Queue {
  /** The waiting requests, by address and then by client. */
  readonly #waiting = new Map<string, Map<object, Wish[]>>();

  add(address: string, guest: object, wish: Wish): void {
    const guests = this.#waiting.get(address) ?? new Map<object, Wish[]>();
    const wishes = guests.get(guest) ?? [];
    if (!this.#waiting.size) this.#goOn();
    wishes.push(wish);
    this.#waiting.set(address, guests.set(guest, wishes));
  }

  /** Drops the waiting requests of a client who has gone. */
  drop(address: string, guest: object): void {
    this.#waiting.get(address)?.delete(guest);
  }

  /** Drops all requests that are still waiting. */
  close(): void {
    this.#waiting.clear();
  }

  /** Runs the next request, but first lets Node read what has come in, so that others can join the queue. */
  #goOn(): void {
    setImmediate(() => this.#waiting.size && this.#serve());
  }

  #serve(): void {
    const [address, guests] = nextOf(this.#waiting)!;
    // Everybody from this address may have gone.
    const [guest, wishes] = nextOf(guests) ?? [{}, []];
    const wish = wishes.shift();
    if (wishes.length) guests.set(guest, wishes);
    if (guests.size) this.#waiting.set(address, guests);
    if (this.#waiting.size) this.#goOn();
    wish?.();
  }
}

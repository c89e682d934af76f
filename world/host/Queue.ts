/** Takes out the first entry. The caller adds it again at the end if something is left in it, so that all take turns. */
function nextOf<Key, Value>(round: Map<Key, Value>): [Key, Value] {
  const [next] = round;
  round.delete(next![0]);
  return next!;
}

type Wish = () => void;

/** More requests than a player can cause, even if they all arrive at once after his connection has stalled. */
const MOST_WISHES = 1000;

/**
 * Runs requests ("wishes") one at a time. Addresses take turns, and so do the clients of one address: somebody who sends a
 * thousand requests makes only himself wait.
 */
export class Queue {
  /** The waiting requests, by address and then by client. */
  readonly #waiting = new Map<string, Map<object, Wish[]>>();

  /** Adds a request. Returns false if too many of this client are waiting already. */
  add(address: string, guest: object, wish: Wish): boolean {
    const guests = this.#waiting.get(address) ?? new Map<object, Wish[]>();
    const wishes = guests.get(guest) ?? [];
    if (wishes.length >= MOST_WISHES) return false;
    if (!this.#waiting.size) this.#goOn();
    wishes.push(wish);
    this.#waiting.set(address, guests.set(guest, wishes));
    return true;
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
    const [address, guests] = nextOf(this.#waiting);
    const [guest, wishes] = nextOf(guests);
    const wish = wishes.shift()!;
    if (wishes.length) guests.set(guest, wishes);
    if (guests.size) this.#waiting.set(address, guests);
    if (this.#waiting.size) this.#goOn();
    wish();
  }
}

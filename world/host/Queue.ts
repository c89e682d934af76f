/** Whoever has had his turn stands at the end again. */
function nextOf<Key, Value>(round: Map<Key, Value>): [Key, Value] {
  const [next] = round;
  round.delete(next![0]);
  return next!;
}

type Wish = () => void;

/** More than any number of fingers can ask for at once, also when a line that stood still brings it all together. */
const MOST_WISHES = 1000;

/**
 * The world hears one wish at a time. Addresses take turns, and so do those who come from the same one: whoever wishes for a thousand
 * things waits for them himself.
 */
export class Queue {
  /** By address, and by who it is there. */
  readonly #waiting = new Map<string, Map<object, Wish[]>>();

  /** False if the guest has too many wishes already. */
  add(address: string, guest: object, wish: Wish): boolean {
    const guests = this.#waiting.get(address) ?? new Map<object, Wish[]>();
    const wishes = guests.get(guest) ?? [];
    if (wishes.length >= MOST_WISHES) return false;
    if (!this.#waiting.size) this.#goOn();
    wishes.push(wish);
    this.#waiting.set(address, guests.set(guest, wishes));
    return true;
  }

  /** Nothing that still waits is heard any more. */
  close(): void {
    this.#waiting.clear();
  }

  /** What has come in meanwhile is read first. */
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

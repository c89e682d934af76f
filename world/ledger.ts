/** A fact about a player or the world, and its text when it was last settled. */
export class Fact {
  readonly #facts: object;
  readonly #name: string;
  #text: string | undefined;

  constructor(facts: object, name: string) {
    this.#facts = facts;
    this.#name = name;
    this.#text = this.#now;
  }

  get #now(): string | undefined {
    return JSON.stringify(Reflect.get(this.#facts, this.#name));
  }

  /** Returns whether the fact has changed since the last call. From now on `undo` goes back to its present value. */
  settle(): boolean {
    const before = this.#text;
    this.#text = this.#now;
    return this.#text !== before;
  }

  undo(): void {
    if (this.#text === undefined) Reflect.deleteProperty(this.#facts, this.#name);
    else Reflect.set(this.#facts, this.#name, JSON.parse(this.#text));
  }
}

/** Notes which facts are read or set. Only these can have changed, and a record that is made meanwhile depends only on these. */
export class Ledger {
  #asked = new Set<Fact>();
  readonly #open = new WeakMap<object, object>();

  /** Returns the same facts in a wrapper that notes each one that is read or set. */
  open<Facts extends object>(facts: Facts): Facts {
    const known = this.#open.get(facts);
    if (known) return known as Facts;
    const all = new Map<string, Fact>();
    const note = (name: string): void => {
      const fact = all.get(name) ?? new Fact(facts, name);
      all.set(name, fact);
      this.#asked.add(fact);
    };
    const open = new Proxy(facts, {
      get: (_, name: string) => (note(name), Reflect.get(facts, name)),
      set: (_, name: string, fact) => (note(name), Reflect.set(facts, name, fact)),
      deleteProperty: (_, name: string) => (note(name), Reflect.deleteProperty(facts, name)),
    });
    this.#open.set(facts, open);
    return open;
  }

  note(facts: Iterable<Fact>): void {
    for (const fact of facts) this.#asked.add(fact);
  }

  /** Runs `what`, and adds to `asked` all facts that are read or set meanwhile. */
  noting<Result>(asked: Set<Fact>, what: () => Result): Result {
    const before = this.#asked;
    this.#asked = asked;
    try {
      return what();
    } finally {
      this.#asked = before;
      this.note(asked);
    }
  }
}

/** Settles these facts and returns those that have changed. */
export const settled = (facts: ReadonlySet<Fact>): ReadonlySet<Fact> => new Set([...facts].filter((fact) => fact.settle()));

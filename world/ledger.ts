/** One fact of somebody, and its text as it was when something last happened. */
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

  /** Whether it has changed since. From now on that is how it stands. */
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

/** Notes which facts are asked for: no others can change, nor can what is made meanwhile hang on others. */
export class Ledger {
  #asked = new Set<Fact>();
  readonly #open = new WeakMap<object, object>();

  /** The same facts, each of which is noted when it is asked for. */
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

  /** Adds to `asked` what is asked for while something is done. */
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

/** Those that have changed. */
export const settled = (facts: ReadonlySet<Fact>): ReadonlySet<Fact> => new Set([...facts].filter((fact) => fact.settle()));

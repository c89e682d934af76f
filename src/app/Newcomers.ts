interface Somebody {
  readonly id: number | null;
}

/** Finds the people who are new in a record, whether they came by a push or while the connection was lost. */
export class Newcomers {
  #known: ReadonlySet<number | null> | undefined;

  /** Returns those who weren't there at the last call. The first call returns nobody. */
  among<One extends Somebody>(present: readonly One[]): One[] {
    const known = this.#known;
    this.#known = new Set([...(known ?? []), ...present.map(({ id }) => id)]);
    return known ? present.filter(({ id }) => !known.has(id)) : [];
  }
}

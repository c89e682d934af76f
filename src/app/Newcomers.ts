interface Somebody {
  readonly id: number | null;
}

/** Remembers who was in a record, and tells who has come since: by a push, or while the line was lost. */
export class Newcomers {
  #known: ReadonlySet<number | null> | undefined;

  /** Nobody at the first look: whoever is there when the player comes is no news. */
  among<One extends Somebody>(present: readonly One[]): One[] {
    const known = this.#known;
    this.#known = new Set([...(known ?? []), ...present.map(({ id }) => id)]);
    return known ? present.filter(({ id }) => !known.has(id)) : [];
  }
}

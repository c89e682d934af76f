interface Claimable {
  readonly id: number | null;
  readonly gotten: boolean | null;
}

const claimedOf = (rows: readonly Claimable[]) => new Set(rows.flatMap(({ id, gotten }) => (gotten ? [id] : [])));

/** Rows that keep their places while the player claims one after another; only a new opening of the page sorts them anew. */
export class ClaimRows<Row extends Claimable> {
  rows: readonly Row[] = [];
  #claimed = claimedOf([]);

  arrange(rows: readonly Row[]): void {
    this.rows = rows;
    this.#claimed = claimedOf(rows);
  }

  /** What was claimed can be claimed again: another day has begun. */
  isAnotherDay(record: readonly Row[]): boolean {
    return record.some(({ id, gotten }) => !gotten && this.#claimed.has(id));
  }

  /** The record has changed, or another has taken its place. Returns the places of the rows that were claimed since the last look. */
  renew(record: readonly Row[]): readonly number[] {
    const before = this.#claimed;
    this.arrange(this.rows.flatMap(({ id }) => record.find((row) => row.id === id) ?? []));
    return [...this.rows.keys()].filter((place) => this.rows[place]!.gotten && !before.has(this.rows[place]!.id));
  }
}

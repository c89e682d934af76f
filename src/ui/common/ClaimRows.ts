interface Claimable {
  readonly id: number | null;
  readonly gotten: boolean | null;
}

const claimedOf = (rows: readonly Claimable[]) => new Set(rows.flatMap(({ id, gotten }) => (gotten ? [id] : [])));

/** Keeps rows in their places while the player claims one after another. They are sorted again only when the page opens anew. */
export class ClaimRows<Row extends Claimable> {
  rows: readonly Row[] = [];
  #claimed = claimedOf([]);

  arrange(rows: readonly Row[]): void {
    this.rows = rows;
    this.#claimed = claimedOf(rows);
  }

  /** Whether a new day has begun: a row that was claimed can be claimed again. */
  isAnotherDay(record: readonly Row[]): boolean {
    return record.some(({ id, gotten }) => !gotten && this.#claimed.has(id));
  }

  /** Takes over a changed record. Returns the indexes of the rows that were claimed since the last call. */
  renew(record: readonly Row[]): readonly number[] {
    const before = this.#claimed;
    this.arrange(this.rows.flatMap(({ id }) => record.find((row) => row.id === id) ?? []));
    return [...this.rows.keys()].filter((place) => this.rows[place]!.gotten && !before.has(this.rows[place]!.id));
  }
}

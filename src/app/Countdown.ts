import { timer } from '../kit/index.ts';

/**
 * Counts seconds down in records that the server has filled, as long as one of them is above 0. It subtracts the time that has
 * really passed: a page that slept catches up with its first tick. Nobody is asked for what comes next; the server pushes it.
 */
export class Countdown<Key extends string> {
  readonly #key: Key;
  readonly #records: () => readonly { [K in Key]: number | null }[];
  readonly #onTick: () => void;
  /** When the numbers were last right, by the clock on the wall: the page's own may stand still while the device sleeps. */
  #last = 0;
  /** What each record held then. */
  #held = new Map<object, number | null>();
  #isRunning = false;

  constructor(key: Key, records: () => readonly { [K in Key]: number | null }[], onTick: () => void) {
    this.#key = key;
    this.#records = records;
    this.#onTick = onTick;
  }

  /** After every record: fresh numbers count from now, the others run on. */
  start(): void {
    this.#subtract(this.#isRunning ? this.#records().filter((record) => this.#held.get(record) === record[this.#key]) : []);
    if (this.#isRunning) return;
    this.#isRunning = true;
    timer.every(this, this.#tick, 1000);
  }

  stop(): void {
    this.#isRunning = false;
    timer.stop(this);
  }

  #subtract(records: readonly { [K in Key]: number | null }[]): void {
    const passed = Math.max(0, Date.now() - this.#last) / 1000;
    this.#last = Date.now();
    for (const record of records) if ((record[this.#key] ?? 0) > 0) (record as Record<Key, number>)[this.#key] -= passed;
    this.#held = new Map(this.#records().map((record) => [record, record[this.#key]]));
  }

  readonly #tick = (): void => {
    this.#subtract(this.#records());
    if (!this.#records().some((record) => (record[this.#key] ?? 0) > 0)) this.stop();
    this.#onTick();
  };
}

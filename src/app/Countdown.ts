import { timer } from '../kit/index.ts';

/**
 * Counts seconds down in records that the server has filled, as long as one of them is above 0. It subtracts the time that has
 * really passed: a page that slept catches up with its first tick. Nobody is asked for what comes next; the server pushes it.
 */
export class Countdown<Key extends string> {
  readonly #key: Key;
  readonly #records: () => readonly { [K in Key]: number | null }[];
  readonly #onTick: () => void;
  #last = 0;
  #isRunning = false;

  constructor(key: Key, records: () => readonly { [K in Key]: number | null }[], onTick: () => void) {
    this.#key = key;
    this.#records = records;
    this.#onTick = onTick;
  }

  /** Runs on when it runs already, with whatever the records hold now. */
  start(): void {
    if (this.#isRunning) return;
    this.#isRunning = true;
    this.#last = performance.now();
    timer.every(this, this.#tick, 1000);
  }

  stop(): void {
    this.#isRunning = false;
    timer.stop(this);
  }

  readonly #tick = (): void => {
    const now = performance.now();
    const passed = (now - this.#last) / 1000;
    this.#last = now;
    const counting = this.#records().filter((record) => (record[this.#key] ?? 0) > 0);
    for (const record of counting) (record as Record<Key, number>)[this.#key] -= passed;
    if (!counting.some((record) => (record[this.#key] ?? 0) > 0)) this.stop();
    this.#onTick();
  };
}

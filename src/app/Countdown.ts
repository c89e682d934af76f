import { timer } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';

type Counted<Key extends string> = { [K in Key]: number | null };

/** In milliseconds. */
const doubtful = 60_000;
let isAsked = false;
/**
 * Asks the server for the right times, after a tick that came more than `doubtful` milliseconds late: the device has slept, or its clock
 * was set. The answer to a hello brings them.
 */
function askForTime(): void {
  if (!isAsked) sendNotification(GameCommand.REQ_HELLO);
  isAsked = true;
  setTimeout(() => (isAsked = false), 1000);
}

/**
 * Counts down the seconds that the server has put into records. It subtracts the time that has really passed, so that a page that slept
 * is right again after one tick. At the end nothing is asked for: the server pushes the new state.
 */
export class Countdown<Key extends string> {
  readonly #key: Key;
  readonly #records: () => readonly Counted<Key>[];
  readonly #onTick: () => void;
  /** The time since the last subtraction. */
  #age = timer.stopwatch();
  /** The values after the last subtraction, by record. */
  #held = new Map<object, number | null>();
  #isRunning = false;

  constructor(key: Key, records: () => readonly Counted<Key>[], onTick: () => void) {
    this.#key = key;
    this.#records = records;
    this.#onTick = onTick;
  }

  /**
   * Must be called after every push, even if no count-down shows. Pushes leave out numbers that haven't changed, so each must be counted
   * from its arrival on. New numbers count from now; the others run on.
   */
  start(): void {
    this.#subtract(this.#records().filter((record) => this.#held.get(record) === record[this.#key]));
    if (this.#isRunning || !this.#isCounting) return;
    this.#isRunning = true;
    timer.every(this, this.#tick, 1000);
  }

  /** Stops counting and forgets all records. */
  stop(): void {
    this.#held.clear();
    this.#end();
  }

  #end(): void {
    this.#isRunning = false;
    timer.stop(this);
  }

  get #isCounting(): boolean {
    return this.#records().some((record) => (record[this.#key] ?? 0) > 0);
  }

  #subtract(records: readonly Counted<Key>[]): void {
    const passed = this.#age() / 1000;
    this.#age = timer.stopwatch();
    for (const record of records) if ((record[this.#key] ?? 0) > 0) (record as Record<Key, number>)[this.#key] -= passed;
    this.#held = new Map(this.#records().map((record) => [record, record[this.#key]]));
  }

  readonly #tick = (): void => {
    if (this.#age() > doubtful) askForTime();
    this.#subtract(this.#records());
    if (!this.#isCounting) this.#end();
    this.#onTick();
  };
}

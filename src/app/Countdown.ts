import { timer } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';

type Counted<Key extends string> = { [K in Key]: number | null };

/** In milliseconds. */
const doubtful = 60_000;
let isAsked = false;
/** A tick that comes so late was held up by a sleeping device, or somebody has set its clock. Whoever says hello hears the time. */
function askForTime(): void {
  if (!isAsked) sendNotification(GameCommand.REQ_HELLO);
  isAsked = true;
  setTimeout(() => (isAsked = false), 1000);
}

/**
 * Counts down the seconds that the server has put into records. It subtracts the time that has really passed: a page that slept
 * catches up with its first tick. Nobody is asked for what comes next; the server pushes it.
 */
export class Countdown<Key extends string> {
  readonly #key: Key;
  readonly #records: () => readonly Counted<Key>[];
  readonly #onTick: () => void;
  /** Since the numbers were last right. */
  #age = timer.stopwatch();
  /** What each record held then. */
  #held = new Map<object, number | null>();
  #isRunning = false;

  constructor(key: Key, records: () => readonly Counted<Key>[], onTick: () => void) {
    this.#key = key;
    this.#records = records;
    this.#onTick = onTick;
  }

  /**
   * After every record, whether anybody waits yet or not: pushes leave out a moment that hasn't changed, so only a number that has
   * been counted from its arrival on is right later. Fresh numbers count from now, the others run on.
   */
  start(): void {
    this.#subtract(this.#records().filter((record) => this.#held.get(record) === record[this.#key]));
    if (this.#isRunning || !this.#isCounting) return;
    this.#isRunning = true;
    timer.every(this, this.#tick, 1000);
  }

  /** What is held belongs to nobody any more. */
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

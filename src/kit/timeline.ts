import { retired } from './clock.ts';
import { stopTweens, tween } from './tween.ts';

interface Step {
  readonly target: Record<string, number | undefined>;
  readonly to: Readonly<Record<string, number>>;
  readonly begin: number;
  readonly ms: number;
  /** Where the values stood when the step began. */
  from?: Readonly<Record<string, number>> | undefined;
}

/** Movements one after another, played once or for ever, which can pause and go on. */
export class Timeline {
  readonly #steps: Step[] = [];
  #length = 0;
  #time = 0;

  /** Adds a movement after the ones before it; without a length it sets the values at once. */
  to<T extends object, K extends keyof T & string>(
    target: T & Record<NoInfer<K>, number | undefined>,
    to: Readonly<Record<K, number>>,
    ms = 0,
  ): this {
    this.#steps.push({ target, to, begin: this.#length, ms });
    this.#length += ms;
    return this;
  }

  /** Milliseconds from the beginning; setting it shows that moment. */
  get time(): number {
    return this.#time;
  }
  set time(time: number) {
    this.#time = time;
    for (const step of this.#steps) {
      const { target, to, begin, ms } = step;
      if (time < begin) continue;
      if (retired.has(target)) {
        this.pause();
        return;
      }
      const from = (step.from ??= Object.fromEntries(Object.keys(to).map((key) => [key, target[key] ?? 0])));
      const share = time < begin + ms ? (time - begin) / ms : 1;
      for (const [key, end] of Object.entries(to)) target[key] = from[key]! + (end - from[key]!) * share;
    }
  }

  /** Plays from where it stands; after the end, from the beginning. */
  async play(loop = false): Promise<void> {
    this.pause();
    do {
      if (this.#time >= this.#length) this.stop();
      await tween(this, { time: this.#length }, this.#length - this.#time);
    } while (loop);
  }

  /** The values stay, and `play` goes on from here. */
  pause(): void {
    stopTweens(this);
  }

  /** The values stay, and `play` begins anew from them. */
  stop(): void {
    this.pause();
    this.#time = 0;
    for (const step of this.#steps) step.from = undefined;
  }
}

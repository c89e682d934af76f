import { ProgressBar, stopTweens, tween } from '../../kit/index.ts';

/** A progress bar that glides to each new value. */
export class TweenProgressBar extends ProgressBar {
  /** Share of the bar that it moves in a millisecond. */
  qvTwSpeed = 0.0025;
  /** The bar only grows. For a lower value it fills up completely, and then grows again from empty. */
  qvIsOnlyAdd = false;
  /** The bar only shrinks. For a higher value it empties completely, and then shrinks from full. */
  qvIsOnlyDel = false;

  #target = 0;
  #completeFun: (() => void) | undefined;
  #running = false;

  /** `fun` runs whenever a value written to `qvValue` has been reached. */
  onCompleteFun(fun: () => void): void {
    this.#completeFun = fun;
  }
  clearCompleteFun(): void {
    this.#completeFun = undefined;
  }

  get isPlay(): boolean {
    return this.#running;
  }

  get qvValue(): number {
    return this.value;
  }
  /** Moves to a new value. If the bar is still moving it first jumps to the value before. */
  set qvValue(value: number) {
    if (this.#running) {
      stopTweens(this);
      this.value = this.#target;
    }
    this.#target = value;
    // The value is infinite or NaN if it was divided by 0.
    void this.#glide(Number.isFinite(value) ? value : Number(value > 0));
  }

  /** Shows a value at once, wherever the bar was gliding to. */
  jumpTo(value: number): void {
    stopTweens(this);
    this.#running = false;
    this.value = this.#target = value;
  }

  async #glide(value: number): Promise<void> {
    this.#running = true;
    const from = this.value;
    const turn = this.qvIsOnlyAdd && value <= from ? 1 : this.qvIsOnlyDel && value >= from ? 0 : undefined;
    if (turn !== undefined) {
      await this.tw(turn);
      this.value = 1 - turn;
    }
    await this.tw(value);
    this.#running = false;
    this.#completeFun?.();
  }

  /** Moves straight to a value. */
  tw(value: number): Promise<void> {
    return tween(this, { value }, Math.abs(value - this.value) / this.qvTwSpeed);
  }
}

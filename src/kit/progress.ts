import { Box } from './box.ts';

/** A bar that is filled from the left up to `value`, 0 to 1. */
export class ProgressBar extends Box {
  /** The filled picture, laid over the empty one. */
  readonly bar = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  #value = 0;

  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    this.#value = value;
    this.bar.el.style.clipPath = `inset(0 ${100 - 100 * Math.min(Math.max(value, 0), 1)}% 0 0)`;
  }
}

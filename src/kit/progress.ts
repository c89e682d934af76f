import { Box } from './box.ts';
import { partner } from './pictures.ts';

/** A bar that is filled from the left up to `value`, 0 to 1. */
export class ProgressBar extends Box {
  /** The filled bar, over the empty one. Its picture is named like the empty one's with "_bar", unless it is given another. */
  readonly bar = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  #value = 0;

  constructor() {
    super();
    this.el.role = 'progressbar';
    this.value = 0;
  }

  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    // 0 of 0 gives NaN, which shows as an empty bar.
    this.#value = Math.min(Math.max(value || 0, 0), 1);
    this.bar.el.style.clipPath = `inset(0 ${100 - 100 * this.#value}% 0 0)`;
  }

  override get skin(): string {
    return super.skin;
  }
  override set skin(skin: string) {
    super.skin = skin;
    this.bar.skin = partner(skin, 'bar');
  }
  override get sizeGrid(): string {
    return super.sizeGrid;
  }
  override set sizeGrid(grid: string) {
    super.sizeGrid = grid;
    this.bar.sizeGrid = grid;
  }
}

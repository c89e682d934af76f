import { Box } from './box.ts';
import { stageScale } from './stage.ts';

const dragStart = 10;

/** A box whose content scrolls, by touch, wheel, mouse drag or code. */
export class Panel extends Box {
  #scroll = 0;
  #direction: 'x' | 'y' = 'y';

  constructor() {
    super();
    this.el.classList.add('scroll', 'taps');
    this.touchScroll = true;
    this.el.addEventListener('scroll', () => {
      this.#read();
      this.onScroll?.();
    });
    this.el.addEventListener('pointerdown', (event) => {
      if (event.pointerType === 'mouse') this.#drag(event);
    });
  }

  /** Hears every move of the content, whoever moved it. */
  onScroll?(): void;

  /** "x" for a panel that scrolls sideways. */
  get direction(): 'x' | 'y' {
    return this.#direction;
  }
  set direction(direction: 'x' | 'y') {
    this.#direction = direction;
    this.touchScroll = true;
  }

  /** False leaves scrolling to the code. */
  get touchScroll(): boolean {
    return this.el.style.overflow !== 'hidden';
  }
  set touchScroll(on: boolean) {
    this.el.style.overflow = on ? (this.#direction === 'x' ? 'auto hidden' : 'hidden auto') : 'hidden';
  }

  /** How far the content is scrolled; also right for a panel that is off the display. */
  get scroll(): number {
    return this.#scroll;
  }
  set scroll(to: number) {
    const max = this.maxScroll;
    this.#scroll = Math.min(Math.max(to, 0), max);
    this.#place = this.#scroll;
    this.onScroll?.();
  }
  get maxScroll(): number {
    this.layOut();
    const { scrollWidth, scrollHeight, clientWidth, clientHeight } = this.el;
    return this.#direction === 'x' ? scrollWidth - clientWidth : scrollHeight - clientHeight;
  }

  get #place(): number {
    return this.#direction === 'x' ? this.el.scrollLeft : this.el.scrollTop;
  }
  set #place(to: number) {
    if (this.#direction === 'x') this.el.scrollLeft = to;
    else this.el.scrollTop = to;
  }

  /** Browsers round scroll positions to window pixels: what was set, and the very end, must still read exactly. */
  #read(): void {
    const [place, rounding] = [this.#place, 2 / stageScale()];
    if (Math.abs(place - this.#scroll) < rounding) return;
    const max = this.maxScroll;
    this.#scroll = max - place < rounding ? max : place;
  }

  protected override scrolled(): [number, number] {
    return this.#direction === 'x' ? [this.#scroll, 0] : [0, this.#scroll];
  }
  protected override restoreScroll(): void {
    if (this.#scroll) this.#place = this.#scroll;
  }

  /** Browsers scroll by touch and wheel only; a mouse drags here. The click that ends a drag is no tap. */
  #drag(down: PointerEvent): void {
    const [from, along] = [this.#place, this.#direction === 'x' ? 'clientX' : 'clientY'] as const;
    const scale = stageScale();
    let dragged = false;
    const end = new AbortController();
    addEventListener(
      'pointermove',
      (move) => {
        const way = down[along] - move[along];
        dragged ||= Math.abs(way) > dragStart;
        if (dragged && this.touchScroll) this.#place = from + way / scale;
      },
      end,
    );
    addEventListener('pointerup', () => setTimeout(() => end.abort()), end);
    addEventListener(
      'click',
      (click) => {
        if (dragged) click.stopPropagation();
      },
      { capture: true, signal: end.signal },
    );
  }
}

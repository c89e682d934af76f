import type { Side } from './axis.ts';
import { Box } from './box.ts';
import { type Point, settle } from './placed.ts';
import { stageScale } from './scale.ts';
import { endPress, flyPast } from './taps.ts';

/** So many window pixels a finger or mouse must move before it counts as a drag. Chromium has the same limit for fingers. */
const dragStart = 15;

/** A box whose content scrolls, by touch, wheel, mouse drag or code. */
export class Panel extends Box {
  #scroll = 0;
  #direction: Side = 'y';
  #touchScroll = true;
  #isScene = false;
  /** `#scroll` has been changed by code, but the browser hasn't been told yet. */
  #isAhead = false;
  /** The last scroll position that the browser has reported; NaN if it isn't known. */
  #seen = 0;
  /** What each finger came down on that hasn't left yet, also while it scrolls. */
  readonly #touched = new Set<Node>();

  constructor() {
    super('div', document.createElement('div'));
    this.el.classList.add('scroll', 'taps');
    this.host.className = 'content';
    this.touchScroll = true;
    this.el.addEventListener('scroll', () => this.#read());
    this.el.addEventListener('wheel', (event) => this.#turnWheel(event), { passive: true });
    this.el.addEventListener('pointerdown', (event) => this.#drag(event));
    this.el.addEventListener('touchstart', (event) => this.#awaitEnd(event), { passive: true });
  }

  /** Runs whenever the content has scrolled, by the player or by code. */
  onScroll?(): void;
  /** Runs when a finger is lifted, with the distance that it has moved along the panel. Views use it to load more at the top. */
  onDragged?(way: number): void;

  /** "x" for a panel that scrolls sideways. */
  get direction(): Side {
    return this.#direction;
  }
  set direction(direction: Side) {
    this.#direction = direction;
    this.touchScroll = this.#touchScroll;
  }

  /** If it is false, only code can scroll the panel. */
  get touchScroll(): boolean {
    return this.#touchScroll;
  }
  set touchScroll(on: boolean) {
    this.#touchScroll = on;
    this.el.style.overflow = on ? (this.#direction === 'x' ? 'auto hidden' : 'hidden auto') : 'hidden';
  }

  /** Marks the content as a scene, which is cut off at the panel's edges. Other content fades out there if it goes on. */
  get isScene(): boolean {
    return this.#isScene;
  }
  set isScene(isScene: boolean) {
    this.#isScene = isScene;
    this.#soften();
  }

  /** How far the content is scrolled. */
  get scroll(): number {
    return Math.min(this.#scroll, this.maxScroll);
  }
  set scroll(to: number) {
    this.#scroll = Math.min(Math.max(to, 0), this.maxScroll);
    this.#isAhead = true;
    this.moved();
    this.scrollChanged();
  }
  get maxScroll(): number {
    settle();
    return Math.max(0, this.reach(this.#direction) - this.axes[this.#direction].length);
  }

  /** The length of the panel that the content doesn't fill. */
  get room(): number {
    settle();
    return Math.max(0, this.axes[this.#direction].length - this.reach(this.#direction));
  }

  /** How long the content is. */
  protected reach(side: Side): number {
    return Math.max(0, ...this.children.map((child) => (child.visible ? child.axes[side].reach : 0)));
  }
  override contentLength(side: Side): number {
    return this.natural() ? super.contentLength(side) : this.reach(side);
  }
  override contentChanged(side: Side): void {
    super.contentChanged(side);
    this.moved();
  }

  protected scrollChanged(): void {
    this.#soften();
    this.onScroll?.();
  }
  override get scrolled(): Point {
    return this.#direction === 'x' ? { x: this.scroll, y: 0 } : { x: 0, y: this.scroll };
  }

  protected override draw(): void {
    super.draw();
    // If the content has got shorter, the position moves back, and stays there if the content grows again: browsers do the same.
    this.#scroll = this.scroll;
    const [width, height] = (['x', 'y'] as const).map((side) =>
      side === this.#direction ? Math.max(this.reach(side), this.axes[side].length) : this.axes[side].length,
    );
    this.host.style.width = `${width}px`;
    this.host.style.height = `${height}px`;
    this.#soften();
  }
  override paint(): void {
    super.paint();
    if (!this.#isAhead || !this.visible) return;
    this.#isAhead = false;
    // Only if it differs, because setting a scroll position makes the browser calculate the layout at once.
    if (this.scroll !== this.#seen) this.#place = this.#seen = this.scroll;
  }
  /** Restores the scroll position, which browsers forget when an element is taken off the page. */
  protected override returned(): void {
    if (this.#scroll === 0 && this.#seen === 0) return;
    this.#seen = NaN;
    this.#isAhead = true;
    this.moved();
  }

  /** Whether the player has the focus or a finger in a child: browsers would forget both if it were moved. */
  protected isHeld({ el }: Box): boolean {
    return el.contains(document.activeElement) || [...this.#touched].some((target) => el.contains(target));
  }

  /** Whether nothing is cut at the upper or left end. */
  protected beginsWhole(): boolean {
    return this.#scroll <= 1;
  }
  #soften(): void {
    const [side, { classList }] = [this.#direction, this.el];
    const beyond = this.#isScene ? 0 : this.reach(side) - this.axes[side].length;
    classList.toggle('from-before', beyond > 1 && !this.beginsWhole());
    classList.toggle('goes-on', beyond > 1 && this.#scroll < beyond - 1);
    classList.toggle('sideways', side === 'x');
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
    // A list that was hidden while it was moving reports 0, so the position counts only if the list shows.
    const place = (this.#seen = this.isShown ? this.#place : NaN);
    if (this.#isAhead || Number.isNaN(place)) return;
    const [rounding, max] = [2 / stageScale(), this.maxScroll];
    if (Math.abs(place - this.scroll) < rounding) return;
    flyPast(this);
    this.#scroll = max - place < rounding ? max : Math.max(place, 0);
    this.scrollChanged();
  }

  /** Scrolls sideways with an ordinary wheel. With the control key the browser uses the wheel for its zoom. */
  #turnWheel({ deltaX, deltaY, ctrlKey }: WheelEvent): void {
    if (this.#direction === 'x' && this.#touchScroll && !deltaX && !ctrlKey) this.scroll += deltaY / stageScale();
  }

  #way(from: PointerEvent | Touch, to: PointerEvent | Touch): { along: number; across: number } {
    const [x, y] = [to.clientX - from.clientX, to.clientY - from.clientY];
    return this.#direction === 'x' ? { along: x, across: y } : { along: y, across: x };
  }

  /**
   * Ends the press when a finger or mouse begins to drag. For a finger the browser tells this too, but maybe too late if it is busy. With a
   * mouse no browser scrolls, so the panel does it here.
   */
  #drag(down: PointerEvent): void {
    const [isMouse, from, scale] = [down.pointerType === 'mouse', this.scroll, stageScale()];
    let isDragged = false;
    const end = new AbortController();
    const move = (event: PointerEvent): void => {
      if (event.pointerId !== down.pointerId) return;
      const { along, across } = this.#way(down, event);
      if (!isDragged && Math.abs(along) > dragStart && Math.abs(along) > Math.abs(across) && this.#touchScroll) {
        isDragged = true;
        endPress(down.pointerId);
      }
      if (isDragged && isMouse) this.scroll = from - along / scale;
    };
    const letGo = (event: PointerEvent): void => {
      if (event.pointerId !== down.pointerId) return;
      end.abort();
      if (isMouse) this.onDragged?.(this.#way(down, event).along / scale);
    };
    addEventListener('pointermove', move, end);
    for (const type of ['pointerup', 'pointercancel'] as const) addEventListener(type, letGo, end);
  }

  /** Waits until the finger is lifted. Browsers end its pointer events when they begin to scroll, so this listens to its touch events. */
  #awaitEnd({ target, changedTouches: [finger] }: TouchEvent): void {
    const end = new AbortController();
    this.#touched.add(target as Node);
    end.signal.addEventListener('abort', () => this.#touched.delete(target as Node));
    const letGo = ({ changedTouches }: TouchEvent): void => {
      const lifted = Array.from(changedTouches).find(({ identifier }) => identifier === finger!.identifier);
      if (!lifted) return;
      end.abort();
      this.onDragged?.(this.#way(finger!, lifted).along / stageScale());
    };
    target!.addEventListener('touchend', letGo as (event: Event) => void, end);
    target!.addEventListener('touchcancel', () => end.abort(), end);
  }
}

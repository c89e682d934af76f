import type { Side } from './axis.ts';
import { retired } from './clock.ts';
import { type Picture, nineGrid, picture } from './pictures.ts';
import { Placed } from './placed.ts';
import { stop } from './timer.ts';
import { stopTweens } from './tween.ts';

/** The properties of a T that a layout may set: its values, not its methods or controls. */
export type Props<T> = {
  [
    K in keyof T as K extends 'el' | 'parent' | 'children' | 'axes' | 'row' | 'stageArea' | 'scrolled'
      ? never
      : T[K] extends Box | ((...args: never[]) => unknown)
        ? never
        : K
  ]?: T[K];
};

/** What the player does with finger or mouse, or a key in their place. */
export interface Tap {
  /** The innermost node that was touched. */
  readonly target: Box;
  /** Stage position. */
  readonly x: number;
  readonly y: number;
  /** Keeps the event from the nodes further up. */
  stop(): void;
}
type TapHandler = (tap: Tap) => void;
type TapKind = 'press' | 'release' | 'tap';

type StyleKey = {
  [Key in keyof CSSStyleDeclaration]: Key extends string ? (CSSStyleDeclaration[Key] extends string ? Key : never) : never;
}[keyof CSSStyleDeclaration];

const nodes = new WeakMap<Element, Box>();

/** The node an element belongs to. */
export function nodeOf(target: EventTarget | null): Box | undefined {
  for (let el = target instanceof Element ? target : null; el; el = el.parentElement) {
    const node = nodes.get(el);
    if (node) return node;
  }
  return undefined;
}

/**
 * The node of the display tree: a rectangle with a place, a picture, children and taps. Every widget derives from it.
 * Widgets are built without arguments and get their properties afterwards, so that subclass fields exist by then.
 */
export class Box extends Placed {
  readonly el: HTMLElement;
  /** Where the elements of the children are put. */
  protected readonly host: HTMLElement;
  /** Where the picture is drawn. */
  protected get surface(): HTMLElement {
    return this.el;
  }

  #isMoved = true;
  #isMovedBelow = false;
  readonly #styles: { [Key in StyleKey]?: string } = {};

  #skin = '';
  #picture: Picture | undefined;
  #sizeGrid = '';
  #alpha = 1;
  #gray = false;
  #filter = '';

  #mouseEnabled = true;
  #locked = false;
  readonly #tapHandlers = new Map<TapKind, Set<TapHandler>>();
  readonly #disposeHandlers = new Set<() => void>();

  constructor(tag = 'div', host?: HTMLElement) {
    super();
    this.el = document.createElement(tag);
    this.el.className = 'box';
    this.host = host ?? this.el;
    if (host) this.el.append(host);
    nodes.set(this.el, this);
  }

  /** Sets several properties. */
  set(props: Props<Box>): this {
    return Object.assign(this, props);
  }

  // Tree

  get name(): string {
    return this.el.dataset['name'] ?? '';
  }
  set name(name: string) {
    this.el.dataset['name'] = name;
  }

  override get parent(): Box | undefined {
    return super.parent as Box | undefined;
  }
  override get children(): readonly Box[] {
    return super.children as readonly Box[];
  }

  /** Builds a node of the given class (or takes a built one), sets its properties and puts it on top. */
  add<T extends Box>(child: T | (new () => T), props: Props<T> = {}): T {
    const node = typeof child === 'function' ? new child() : child;
    Object.assign(node, props);
    this.addChildAt(node, Infinity);
    return node;
  }

  /** A node that is a child already moves to the new place. */
  addChildAt(child: Box, index: number): void {
    this.insert(child, index);
    const next = this.children[this.children.indexOf(child) + 1]?.el ?? null;
    // Browsers forget the focus, running presses and scroll positions of whatever is put in again.
    if (child.el.parentNode === this.host && child.el.nextSibling === next) return;
    this.host.insertBefore(child.el, next);
    child.#shown();
  }

  removeSelf(): void {
    this.leave();
    this.el.remove();
  }
  removeChildren(): void {
    for (const child of this.children) child.removeSelf();
  }
  getChildByName(name: string): Box | undefined {
    return this.children.find((child) => child.name === name);
  }
  contains(node: Box | undefined): boolean {
    return !!node && this.el.contains(node.el);
  }

  /** Gives the node another parent while it stays where it is on the stage. */
  moveTo(parent: Box): void {
    const anchor = this.toStage(this.axes.x.hold, this.axes.y.hold);
    const { x, y } = parent.toLocal(anchor.x, anchor.y);
    this.set({ x: x + parent.scrolled.x, y: y + parent.scrolled.y });
    parent.addChildAt(this, Infinity);
  }

  // Life

  /** Stops the tweens, timers and animations of this node and of everything in it. */
  stopAll(): void {
    stopTweens(this);
    stop(this);
    for (const child of this.children) child.stopAll();
  }

  /** Clears the node for good: it and everything in it stop, leave the display and never start anything again. */
  dispose(): void {
    if (retired.has(this)) return;
    retired.add(this);
    for (const child of this.children) child.dispose();
    stopTweens(this);
    stop(this);
    this.removeSelf();
    for (const handler of this.#disposeHandlers) handler();
  }
  onDispose(handler: () => void): void {
    this.#disposeHandlers.add(handler);
  }

  // Look

  override get visible(): boolean {
    return super.visible;
  }
  override set visible(visible: boolean) {
    if (visible === super.visible) return;
    super.visible = visible;
    this.el.classList.toggle('hidden', !visible);
    if (visible) this.#shown();
  }

  /** Whether the node is on the display, with nothing hidden above it. */
  get isShown(): boolean {
    return super.visible && (this.parent ? this.parent.isShown : this.el.isConnected);
  }

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    this.style('opacity', alpha === 1 ? '' : String(alpha));
  }

  /** Path or resource key of the picture that fills the node; empty for none. */
  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    if (skin === this.#skin) return;
    this.#skin = skin;
    this.#picture = picture(skin);
    this.#drawPicture();
    this.contentChanged('x');
    this.contentChanged('y');
  }

  /** Nine-grid of the picture: "top,right,bottom,left", the edges that keep their size. */
  get sizeGrid(): string {
    return this.#sizeGrid;
  }
  set sizeGrid(grid: string) {
    this.#sizeGrid = grid;
    this.#drawPicture();
  }

  #drawPicture(): void {
    const shown = this.#picture;
    const grid = shown && this.#sizeGrid;
    this.style('borderImage', grid ? nineGrid(shown.url, grid) : '', this.surface);
    this.style('backgroundImage', shown && !grid ? `url("${shown.url}")` : '', this.surface);
  }

  /** Fill colour. */
  get color(): string {
    return this.#styles.backgroundColor ?? '';
  }
  set color(color: string) {
    this.style('backgroundColor', color);
  }

  get gray(): boolean {
    return this.#gray;
  }
  set gray(gray: boolean) {
    this.#gray = gray;
    this.#drawFilter();
  }

  /** A CSS filter such as "brightness(.4)", or one made by `colorMatrix`; empty for none. */
  get filter(): string {
    return this.#filter;
  }
  set filter(filter: string) {
    this.#filter = filter;
    this.#drawFilter();
  }
  #drawFilter(): void {
    this.style('filter', `${this.#gray || this.disabled ? 'grayscale(1) ' : ''}${this.#filter}`);
  }

  /** Cuts the children off at the node's edges. */
  get clip(): boolean {
    return this.el.classList.contains('clip');
  }
  set clip(clip: boolean) {
    this.el.classList.toggle('clip', clip);
  }

  /** Radius of the corners, or "top left,top right,bottom right,bottom left". */
  get corners(): string | number {
    return this.#styles.borderRadius ?? '';
  }
  set corners(radii: string | number) {
    this.style(
      'borderRadius',
      String(radii)
        .split(',')
        .map((radius) => `${Number(radius)}px`)
        .join(' '),
    );
  }

  /** Shows the node only where a picture is opaque; the nine-grid is optional. Empty for no mask. */
  mask(skin: string, grid = '0,0,0,0'): void {
    const [shape, { style }] = [picture(skin), this.el];
    style.setProperty('-webkit-mask-box-image', shape ? nineGrid(shape.url, grid) : '');
    // Firefox knows no nine-grid masks: there the picture is stretched as a whole.
    if (!CSS.supports('-webkit-mask-box-image', 'none')) style.mask = shape ? `url("${shape.url}") 0 0 / 100% 100%` : '';
  }

  /** What a screen reader calls a node that shows no text. */
  get ariaLabel(): string {
    return this.el.ariaLabel ?? '';
  }
  set ariaLabel(label: string) {
    this.el.ariaLabel = label;
  }

  // Taps

  /**
   * False makes the node and everything in it deaf; taps then reach what lies below. True, when it is set, makes the node take
   * taps over its whole size, as a handler does.
   */
  get mouseEnabled(): boolean {
    return this.#mouseEnabled;
  }
  set mouseEnabled(enabled: boolean) {
    this.#mouseEnabled = enabled;
    this.#hear();
    if (enabled) this.el.classList.add('taps');
  }

  /** Lets taps through to what lies below, while the children go on taking theirs. */
  get mouseThrough(): boolean {
    return this.el.classList.contains('through');
  }
  set mouseThrough(through: boolean) {
    this.el.classList.toggle('through', through);
  }

  /** Swallows every tap on the node: nothing in it nor below it hears of one. */
  get locked(): boolean {
    return this.#locked;
  }
  set locked(locked: boolean) {
    this.#locked = locked;
    this.el.classList.toggle('locked', locked);
  }

  /** Grey and deaf. */
  get disabled(): boolean {
    return this.el.ariaDisabled === 'true';
  }
  set disabled(disabled: boolean) {
    this.el.ariaDisabled = disabled ? 'true' : null;
    this.#hear();
    this.#drawFilter();
  }

  get #isDeaf(): boolean {
    return !this.#mouseEnabled || this.disabled;
  }
  #hear(): void {
    this.el.inert = this.#isDeaf;
  }

  /**
   * Taps go up from the innermost node to its parents. A node with a handler takes taps over its whole size, so an
   * empty handler shields what lies below; a node without one lets them through. The returned function takes the handler off.
   */
  onTap(handler: TapHandler): () => void {
    return this.#listen('tap', handler);
  }
  /** A finger comes down on the node. Each press is followed by one release. */
  onPress(handler: TapHandler): () => void {
    return this.#listen('press', handler);
  }
  /** The finger has left: it was lifted, it slid off the node, or it began to scroll. */
  onRelease(handler: TapHandler): () => void {
    return this.#listen('release', handler);
  }
  #listen(kind: TapKind, handler: TapHandler): () => void {
    this.el.classList.add('taps');
    const handlers = this.#tapHandlers.get(kind) ?? new Set();
    this.#tapHandlers.set(kind, handlers.add(handler));
    return () => handlers.delete(handler);
  }

  /** Acts as if the player had touched the node. */
  touch(kind: TapKind = 'tap', at = this.toStage(this.width / 2, this.height / 2)): void {
    const way: Box[] = [];
    for (let node: Box | undefined = this; node; node = node.parent) way.push(node);
    // Whoever has heard a press also hears its release.
    if (kind !== 'release' && way.some((node) => node.#locked || node.#isDeaf)) return;
    let isStopped = false;
    const tap: Tap = { ...at, target: this, stop: () => (isStopped = true) };
    for (const node of way) {
      for (const handler of node.#tapHandlers.get(kind) ?? []) handler(tap);
      if (isStopped) return;
    }
  }

  // Drawing

  override moved(): void {
    this.#isMoved = true;
    let top: Box = this;
    for (let above = this.parent; above && !above.#isMovedBelow; above = above.parent) {
      above.#isMovedBelow = true;
      top = above;
    }
    if (!top.parent) top.wake();
  }

  /** Something in a tree without parent has to be drawn: the stage sees to it. */
  protected wake(): void {}

  /** Writes to the page what has moved, here and below. What is hidden waits until it shows. */
  paint(): void {
    if (!super.visible) return;
    if (this.#isMoved) {
      this.#isMoved = false;
      this.draw();
    }
    if (!this.#isMovedBelow) return;
    this.#isMovedBelow = false;
    for (const child of this.children) child.paint();
  }

  protected draw(): void {
    const { x, y } = this.axes;
    this.style('left', `${x.start}px`);
    this.style('top', `${y.start}px`);
    this.style('width', `${x.length}px`);
    this.style('height', `${y.length}px`);
    const { scaleX, scaleY, rotation } = this;
    const isTurned = scaleX !== 1 || scaleY !== 1 || rotation !== 0 || this.skewY === 180;
    const mirror = this.skewY === 180 ? -1 : 1;
    this.style('transform', isTurned ? `rotate(${rotation}deg) scale(${scaleX * mirror}, ${scaleY})` : '');
    if (isTurned) this.style('transformOrigin', `${x.pin}px ${y.pin}px`);
  }

  /** Writes a style that has changed: writing is what costs the time. */
  protected style(key: StyleKey, value: string, el = this.el): void {
    if ((this.#styles[key] ?? '') === value) return;
    el.style[key] = this.#styles[key] = value;
  }

  /** Some nodes have to catch up: browsers forget the scroll positions of what wasn't shown, and loops have rested. */
  #shown(): void {
    if (!this.el.isConnected) return;
    for (const el of [this.el, ...this.el.querySelectorAll('.scroll, .looping')]) nodes.get(el)?.returned();
  }
  /** The node is on the display again. */
  protected returned(): void {}

  /** A node without a size of its own is as large as its picture, or else as its children need. */
  override contentLength(side: Side): number {
    return this.natural()?.[side === 'x' ? 'width' : 'height'] ?? super.contentLength(side);
  }
  protected natural(): { readonly width: number; readonly height: number } | undefined {
    return this.#picture;
  }
}

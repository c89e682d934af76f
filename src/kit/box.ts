import { retired } from './clock.ts';
import { Drawn, drawnBy } from './drawn.ts';
import { decodeImage } from './pictures.ts';
import { stop } from './timer.ts';
import { stopTweens } from './tween.ts';

/** The properties of a T that a layout may set: its values, not its methods or controls. */
export type Props<T> = {
  [
    K in keyof T as K extends 'el' | 'parent' | 'children' | 'axes' | 'row' | 'stageArea' | 'scrolled' | 'isShown'
      ? never
      : T[K] extends Box | ((...args: never[]) => unknown)
        ? never
        : K
  ]?: T[K];
};

/** A tap, press or release, by finger, mouse or key. */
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

let isTapped = false;
/** Whether the running code was called directly by a tap, and not later, for example after an `await`. */
export const isTapping = (): boolean => isTapped;

/** The node an element belongs to. */
export const nodeOf = (target: EventTarget | null): Box | undefined => drawnBy(target) as Box | undefined;

/**
 * The node of the display tree: a rectangle with a place, a picture, children and taps. Every widget derives from it.
 * Widgets are built without arguments and get their properties afterwards, so that subclass fields exist by then.
 */
export class Box extends Drawn {
  #mouseEnabled = true;
  #locked = false;
  #disabled = false;
  readonly #tapHandlers = new Map<TapKind, Set<TapHandler>>();
  readonly #disposeHandlers = new Set<() => void>();

  /** Sets several properties. Within a class the compiler doesn't know the type of `this` yet: there it accepts only those of a Box. */
  set(props: Props<Box>): this;
  set(props: Props<this>): this;
  set(props: object): this {
    return Object.assign(this, props);
  }

  // Tree

  get name(): string {
    return this.el.dataset['name'] ?? '';
  }
  set name(name: string) {
    this.el.dataset['name'] = name;
  }

  /** What a screen reader calls a node that shows no text. */
  get ariaLabel(): string {
    return this.el.ariaLabel ?? '';
  }
  set ariaLabel(label: string) {
    this.el.ariaLabel = label;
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
    // An element that is already in place stays: inserting it again would lose its focus, running presses and scroll positions.
    if (child.el.parentNode === this.host && child.el.nextSibling === next) return;
    this.host.insertBefore(child.el, next);
    child.tellReturned();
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

  /** Lets the browser decode the pictures of this node and its children before they are first painted. */
  decodePictures(): void {
    if (this.skin) void decodeImage(this.skin);
    for (const child of this.children) if (child.visible) child.decodePictures();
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
    this.el.inert = this.#isDeaf;
    if (enabled) this.el.classList.add('taps');
  }

  /** A disabled node is grey and takes no taps. */
  get disabled(): boolean {
    return this.#disabled;
  }
  set disabled(disabled: boolean) {
    this.#disabled = disabled;
    this.el.ariaDisabled = String(disabled);
    this.el.inert = this.#isDeaf;
    this.drawFilter();
  }
  protected override get looksGray(): boolean {
    return super.looksGray || this.#disabled;
  }
  get #isDeaf(): boolean {
    return this.#disabled || !this.#mouseEnabled;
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

  /** Acts as if the player had touched the node. If the node takes no taps, the nodes around it get the touch. */
  touch(kind: TapKind = 'tap', at = this.toStage(this.width / 2, this.height / 2)): void {
    let way: Box[] = [];
    for (let node: Box | undefined = this; node; node = node.parent) way.push(node);
    // A release also reaches nodes that take no taps any more, because they may have heard the press.
    if (kind !== 'release') way = way.slice(way.findLastIndex((node) => node.#isDeaf) + 1);
    const [target] = way;
    if (!target || (kind !== 'release' && way.some((node) => node.#locked))) return;
    let isStopped = false;
    const tap: Tap = { ...at, target, stop: () => (isStopped = true) };
    const before = isTapped;
    isTapped = kind === 'tap';
    try {
      for (const node of way) {
        for (const handler of node.#tapHandlers.get(kind) ?? []) handler(tap);
        if (isStopped) return;
      }
    } finally {
      isTapped = before;
    }
  }
}

import { type Picture, nineGrid, picture } from './pictures.ts';
import { type Axis, edge, origin, px } from './place.ts';
import { stop } from './timer.ts';
import { stopTweens } from './tween.ts';

/** The properties of a T that a layout may set: its values, not its methods or controls. */
export type Props<T> = {
  [
    K in keyof T as K extends 'el' | 'parent' | 'children'
      ? never
      : T[K] extends Box | ((...args: never[]) => unknown)
        ? never
        : K
  ]?: T[K];
};

type Side = 'width' | 'height';

const nodes = new WeakMap<Element, Box>();
const resized = new WeakMap<Element, () => void>();
const observer = new ResizeObserver((entries) => {
  for (const entry of entries) resized.get(entry.target)?.();
});

/** Where trees that are off the display are laid out, so that sizes and scrolling work there too; part of the stage. */
export const attic = document.createElement('div');
attic.className = 'attic';

/**
 * The node of the display tree: a rectangle with a place, a picture, children and taps. Every widget derives from it.
 * Widgets are built without arguments and get their properties afterwards, so that subclass fields exist by then.
 */
export class Box {
  readonly el: HTMLElement;
  readonly #h: Axis = { pos: 0 };
  readonly #v: Axis = { pos: 0 };
  #scaleX = 1;
  #scaleY = 1;
  #rotation = 0;
  #alpha = 1;
  #skin = '';
  #picture: Picture | undefined;
  #sizeGrid = '';
  #gray = false;
  #filter = '';
  #setting = false;
  readonly #styles = {
    width: '',
    height: '',
    left: '0px',
    top: '0px',
    right: '',
    bottom: '',
    translate: '',
    transformOrigin: '0% 0%',
  };

  constructor(tag = 'div') {
    this.el = document.createElement(tag);
    this.el.className = 'box';
    nodes.set(this.el, this);
  }

  /** Sets several properties, placing the node once. */
  set(props: Props<Box>): this {
    this.#setting = true;
    Object.assign(this, props);
    this.#setting = false;
    this.#place();
    return this;
  }

  // Place

  /** The anchor point's position in the parent; in a row or column, the offset from the node's place there. */
  get x(): number {
    return this.#position('width');
  }
  set x(x: number) {
    this.#put(this.#h, { pos: x, near: undefined, far: undefined, center: undefined });
  }
  get y(): number {
    return this.#position('height');
  }
  set y(y: number) {
    this.#put(this.#v, { pos: y, near: undefined, far: undefined, center: undefined });
  }

  /** Layout size, whatever the scale. Unless given, it comes from the margins, the picture or the content. */
  get width(): number {
    return this.#extent('width');
  }
  set width(width: number | undefined) {
    this.#put(this.#h, { size: width });
  }
  get height(): number {
    return this.#extent('height');
  }
  set height(height: number | undefined) {
    this.#put(this.#v, { size: height });
  }

  /** Distances from the parent's edges and centre: the last one set counts; both edges together give the size. */
  get left(): number | undefined {
    return this.#h.near;
  }
  set left(left: number | undefined) {
    this.#put(this.#h, { near: left, center: undefined });
  }
  get right(): number | undefined {
    return this.#h.far;
  }
  set right(right: number | undefined) {
    this.#put(this.#h, { far: right, center: undefined });
  }
  get top(): number | undefined {
    return this.#v.near;
  }
  set top(top: number | undefined) {
    this.#put(this.#v, { near: top, center: undefined });
  }
  get bottom(): number | undefined {
    return this.#v.far;
  }
  set bottom(bottom: number | undefined) {
    this.#put(this.#v, { far: bottom, center: undefined });
  }
  get centerX(): number | undefined {
    return this.#h.center;
  }
  set centerX(offset: number | undefined) {
    this.#put(this.#h, { center: offset, near: undefined, far: undefined });
  }
  get centerY(): number | undefined {
    return this.#v.center;
  }
  set centerY(offset: number | undefined) {
    this.#put(this.#v, { center: offset, near: undefined, far: undefined });
  }

  /** The point that x and y place and that scale and rotation turn about: a share of the size, or pixels (pivot). */
  get anchorX(): number {
    return this.#h.anchor ?? 0;
  }
  set anchorX(anchor: number) {
    this.#put(this.#h, { anchor });
  }
  get anchorY(): number {
    return this.#v.anchor ?? 0;
  }
  set anchorY(anchor: number) {
    this.#put(this.#v, { anchor });
  }
  get pivotX(): number {
    return this.#h.pivot ?? 0;
  }
  set pivotX(pivot: number) {
    this.#put(this.#h, { pivot });
  }
  get pivotY(): number {
    return this.#v.pivot ?? 0;
  }
  set pivotY(pivot: number) {
    this.#put(this.#v, { pivot });
  }

  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(scale: number) {
    this.#scaleX = scale;
    this.#turn();
  }
  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(scale: number) {
    this.#scaleY = scale;
    this.#turn();
  }
  get scale(): number {
    return this.#scaleX;
  }
  set scale(scale: number) {
    this.#scaleX = this.#scaleY = scale;
    this.#turn();
  }
  /** Degrees, clockwise. */
  get rotation(): number {
    return this.#rotation;
  }
  set rotation(degrees: number) {
    this.#rotation = degrees;
    this.#turn();
  }

  #put(axis: Axis, change: Partial<Axis>): void {
    Object.assign(axis, change);
    if (!this.#setting) this.#place();
  }

  #place(): void {
    const [h, v] = [this.#h, this.#v];
    const [width, height] = [this.#own('width'), this.#own('height')];
    const flow = this.#inFlow;
    const [left, shiftX] = flow ? [px(h.pos), '0'] : edge(h, width);
    const [top, shiftY] = flow ? [px(v.pos), '0'] : edge(v, height);
    this.#write('width', px(width) || (h.near !== undefined && h.far !== undefined ? 'auto' : ''));
    this.#write('height', px(height));
    this.#write('left', left);
    this.#write('top', top);
    this.#write('right', px(h.far));
    this.#write('bottom', px(v.far));
    this.#write('translate', shiftX === '0' && shiftY === '0' ? '' : `${shiftX} ${shiftY}`);
    this.#write('transformOrigin', `${origin(h)} ${origin(v)}`);
  }

  /** Writes a style that has changed: writing is what costs the time, most of all in tests. */
  #write(key: 'width' | 'height' | 'left' | 'top' | 'right' | 'bottom' | 'translate' | 'transformOrigin', value: string): void {
    if (this.#styles[key] !== value) this.el.style[key] = this.#styles[key] = value;
  }

  /** The size a node was given, or its picture's; none when its margins or its content decide. */
  #own(side: Side): number | undefined {
    const axis = side === 'width' ? this.#h : this.#v;
    if (axis.size !== undefined) return axis.size;
    return axis.near !== undefined && axis.far !== undefined ? undefined : this.natural()?.[side];
  }

  /** Rows and columns place their children themselves. */
  get #inFlow(): boolean {
    return !!this.el.parentElement?.matches('.row, .column');
  }

  #turn(): void {
    this.el.style.scale = this.#scaleX === 1 && this.#scaleY === 1 ? '' : `${this.#scaleX} ${this.#scaleY}`;
    this.el.style.rotate = this.#rotation ? `${this.#rotation}deg` : '';
  }

  #extent(side: Side): number {
    const axis = side === 'width' ? this.#h : this.#v;
    const own = this.#own(side);
    if (own !== undefined) return own;
    if (axis.near !== undefined && axis.far !== undefined && this.parent) {
      return this.parent[side] - axis.near - axis.far;
    }
    this.layOut();
    return side === 'width' ? this.el.offsetWidth : this.el.offsetHeight;
  }

  #position(side: Side): number {
    const axis = side === 'width' ? this.#h : this.#v;
    if (this.#inFlow || (axis.near ?? axis.far ?? axis.center) === undefined) return axis.pos;
    const size = this[side];
    const edge =
      axis.near ?? ((this.parent?.[side] ?? 0) - size) / (axis.center === undefined ? 1 : 2) + (axis.center ?? -axis.far!);
    return edge + (axis.pivot ?? (axis.anchor ?? 0) * size);
  }

  /** Sees to it that the browser lays this node out, on the display or off it. */
  protected layOut(): void {
    if (this.el.isConnected) return;
    let root: Box = this;
    while (root.parent) root = root.parent;
    attic.append(root.el);
    root.#moved();
  }

  /** The stage position of a point of this node, through every scale, rotation and scroll position. */
  toStage(x = 0, y = 0): { x: number; y: number } {
    const parent = this.parent;
    if (!parent) return { x, y };
    const [ox, oy] = [this.#pivot('width'), this.#pivot('height')];
    const [dx, dy] = [(x - ox) * this.#scaleX, (y - oy) * this.#scaleY];
    const [sin, cos] = [Math.sin((this.#rotation * Math.PI) / 180), Math.cos((this.#rotation * Math.PI) / 180)];
    const [left, top] = this.#corner(parent);
    return parent.toStage(left + ox + dx * cos - dy * sin, top + oy + dx * sin + dy * cos);
  }

  /** The point of this node at a stage position. */
  toLocal(x: number, y: number): { x: number; y: number } {
    const parent = this.parent;
    if (!parent) return { x, y };
    const at = parent.toLocal(x, y);
    const [ox, oy] = [this.#pivot('width'), this.#pivot('height')];
    const [left, top] = this.#corner(parent);
    const [dx, dy] = [at.x - left - ox, at.y - top - oy];
    const [sin, cos] = [Math.sin((this.#rotation * Math.PI) / 180), Math.cos((this.#rotation * Math.PI) / 180)];
    return { x: ox + (dx * cos + dy * sin) / this.#scaleX, y: oy + (dy * cos - dx * sin) / this.#scaleY };
  }

  /** The point scale and rotation turn about, in pixels from the top left corner. */
  #pivot(side: Side): number {
    const axis = side === 'width' ? this.#h : this.#v;
    const share = axis.anchor ?? (axis.center !== undefined ? 0.5 : axis.far !== undefined && axis.near === undefined ? 1 : 0);
    return axis.pivot ?? (share && share * this[side]);
  }

  #corner(parent: Box): [number, number] {
    let [left, top] = [this.x, this.y];
    if (this.#inFlow) {
      left += this.el.offsetLeft;
      top += this.el.offsetTop;
    } else {
      left -= this.#h.pivot ?? (this.#h.anchor && this.#h.anchor * this.width) ?? 0;
      top -= this.#v.pivot ?? (this.#v.anchor && this.#v.anchor * this.height) ?? 0;
    }
    const [scrollX, scrollY] = parent.scrolled();
    return [left - scrollX, top - scrollY];
  }

  /** Runs `handler` whenever the node's size changes, and once after it is first laid out. */
  onResize(handler: () => void): void {
    resized.set(this.el, handler);
    observer.observe(this.el);
  }

  // Look

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    this.el.style.opacity = alpha === 1 ? '' : String(alpha);
  }

  /** A hidden node takes no taps and no room in a row or column. */
  get visible(): boolean {
    return !this.el.classList.contains('hidden');
  }
  set visible(visible: boolean) {
    this.el.classList.toggle('hidden', !visible);
  }

  /** Path or resource key of the picture that fills the node; empty for none. */
  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    this.#skin = skin;
    this.#picture = picture(skin);
    this.#draw();
    this.#put(this.#h, {});
  }

  /** Nine-grid of the picture: "top,right,bottom,left", the edges that keep their size. */
  get sizeGrid(): string {
    return this.#sizeGrid;
  }
  set sizeGrid(grid: string) {
    this.#sizeGrid = grid;
    this.#draw();
  }

  /** Fill colour. */
  get color(): string {
    return this.el.style.backgroundColor;
  }
  set color(color: string) {
    this.el.style.backgroundColor = color;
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

  /** Cuts the children off at the node's edges. */
  get clip(): boolean {
    return this.el.classList.contains('clip');
  }
  set clip(clip: boolean) {
    this.el.classList.toggle('clip', clip);
  }

  /** Shows the node only where a picture is opaque; the nine-grid is optional. Empty for no mask. */
  mask(skin: string, grid = '0,0,0,0'): void {
    const shape = picture(skin);
    this.el.style.setProperty('-webkit-mask-box-image', shape ? nineGrid(shape.url, grid) : '');
  }

  /** The size a node takes without one of its own: its picture's. */
  protected natural(): { width: number; height: number } | undefined {
    return this.#picture;
  }

  #draw(): void {
    const shown = this.#picture;
    const grid = shown && this.#sizeGrid;
    this.el.style.borderImage = grid ? nineGrid(shown.url, grid) : '';
    this.el.style.backgroundImage = shown && !grid ? `url("${shown.url}")` : '';
  }

  #drawFilter(): void {
    this.el.style.filter = `${this.#gray ? 'grayscale(1) ' : ''}${this.#filter}`;
  }

  // Taps

  /** False makes the node and everything in it deaf; taps then reach what lies below. */
  get mouseEnabled(): boolean {
    return !this.el.inert;
  }
  set mouseEnabled(enabled: boolean) {
    this.el.inert = !enabled;
  }

  /**
   * Taps go up from the innermost node to its parents. A node with a handler takes taps over its whole size, so an
   * empty handler shields what lies below; a node without one lets them through.
   */
  onTap(handler: (event: MouseEvent) => void): void {
    this.el.classList.add('taps');
    this.el.addEventListener('click', handler);
  }

  // Tree

  get name(): string {
    return this.el.dataset['name'] ?? '';
  }
  set name(name: string) {
    this.el.dataset['name'] = name;
  }

  get parent(): Box | undefined {
    return this.el.parentElement ? nodes.get(this.el.parentElement) : undefined;
  }
  get children(): Box[] {
    return Array.from(this.el.children, (el) => nodes.get(el)).filter((node) => !!node);
  }

  /** Builds a node of the given class (or takes a built one), sets its properties and puts it on top. */
  add<T extends Box>(child: T | (new () => T), props: Props<T> = {}): T {
    const node = typeof child === 'function' ? new child() : child;
    this.addChildAt(node.set(props), Infinity);
    return node;
  }

  /** A node that is a child already moves to the new place. */
  addChildAt(child: Box, index: number): void {
    const next = index < this.el.childElementCount ? this.children.filter((node) => node !== child)[index] : undefined;
    this.el.insertBefore(child.el, next?.el ?? null);
    if (child.#inFlow) child.#place();
    if (this.el.isConnected) child.#moved();
  }

  /** Browsers forget scroll positions when a node comes to another place of the document. */
  #moved(): void {
    for (const el of [this.el, ...this.el.querySelectorAll('.scroll')]) nodes.get(el)?.restoreScroll();
  }

  protected restoreScroll(): void {}

  /** How far the children have been scrolled away. */
  protected scrolled(): [x: number, y: number] {
    return [0, 0];
  }

  /** Stops the tweens, timers and animations of this node and of everything in it. */
  stopAll(): void {
    for (const el of [this.el, ...this.el.querySelectorAll('.box')]) {
      const node = nodes.get(el);
      if (!node) continue;
      stopTweens(node);
      stop(node);
    }
  }

  /** Clears the node for good: stops everything that it and its children have started, and tells who listens. */
  dispose(): void {
    for (const child of this.children) child.dispose();
    this.stopAll();
    this.removeSelf();
    for (const handler of this.#onDispose.splice(0)) handler();
  }
  readonly #onDispose: (() => void)[] = [];
  onDispose(handler: () => void): void {
    this.#onDispose.push(handler);
  }

  removeSelf(): void {
    this.el.remove();
  }
  removeChildren(): void {
    for (const child of this.children) child.removeSelf();
  }
  getChildByName(name: string): Box | undefined {
    return this.children.find((child) => child.name === name);
  }
}

/** The node an element belongs to. */
export function nodeOf(target: EventTarget | null): Box | undefined {
  for (let el = target instanceof Element ? target : null; el; el = el.parentElement) {
    const node = nodes.get(el);
    if (node) return node;
  }
  return undefined;
}

import { Axis, type Side } from './axis.ts';

export interface Point {
  readonly x: number;
  readonly y: number;
}
export interface Area extends Point {
  readonly width: number;
  readonly height: number;
}

/** Values that were calculated from unset ones may be NaN. They count as unset too. */
const told = (value: number | undefined): number | undefined => (Number.isNaN(value) ? undefined : value);

/** Nodes whose size may have changed, and that have handlers for it. */
const unheard = new Set<Placed>();

/** Calls the handlers of all nodes whose size has changed, until no size changes any more. */
export function settle(): void {
  let calls = 0;
  for (const node of unheard) {
    unheard.delete(node);
    if (node.tellSize() && ++calls > 10_000) throw new Error('Resize handlers keep changing the sizes that they hear of');
  }
}

/**
 * A node's place in the tree and on the stage, all in numbers: nothing here touches the page, so places and sizes are right at
 * the first read after a write, also off the display.
 */
export abstract class Placed {
  readonly axes = { x: new Axis(this, 'x'), y: new Axis(this, 'y') };
  /** The axis along which a row or column places its children. */
  readonly row: Side | undefined;

  #parent: Placed | undefined;
  #children: readonly Placed[] = [];
  #scaleX = 1;
  #scaleY = 1;
  #rotation = 0;
  #skewY = 0;
  #visible = true;
  readonly #sizeHandlers = new Set<() => void>();
  #heardSize = [0, 0];

  /** The anchor point's position in the parent; in a row or column, the offset from the node's place there. */
  get x(): number {
    return this.#position('x');
  }
  set x(x: number) {
    this.axes.x.tell({ pos: x, near: undefined, far: undefined, center: undefined });
  }
  get y(): number {
    return this.#position('y');
  }
  set y(y: number) {
    this.axes.y.tell({ pos: y, near: undefined, far: undefined, center: undefined });
  }

  /** Layout size, whatever the scale. Unless given, it comes from the margins, the picture, the text or the children. */
  get width(): number {
    settle();
    return this.axes.x.length;
  }
  set width(width: number | undefined) {
    this.#size('x', width);
  }
  get height(): number {
    settle();
    return this.axes.y.length;
  }
  set height(height: number | undefined) {
    this.#size('y', height);
  }

  /** Distances from the parent's edges and middle: the last one set counts; both edges together give the size. */
  get left(): number | undefined {
    return this.axes.x.near;
  }
  set left(left: number | undefined) {
    this.#hang('x', 'near', left);
  }
  get right(): number | undefined {
    return this.axes.x.far;
  }
  set right(right: number | undefined) {
    this.#hang('x', 'far', right);
  }
  get top(): number | undefined {
    return this.axes.y.near;
  }
  set top(top: number | undefined) {
    this.#hang('y', 'near', top);
  }
  get bottom(): number | undefined {
    return this.axes.y.far;
  }
  set bottom(bottom: number | undefined) {
    this.#hang('y', 'far', bottom);
  }
  get centerX(): number | undefined {
    return this.axes.x.center;
  }
  set centerX(offset: number | undefined) {
    this.#hang('x', 'center', offset);
  }
  get centerY(): number | undefined {
    return this.axes.y.center;
  }
  set centerY(offset: number | undefined) {
    this.#hang('y', 'center', offset);
  }

  /** The point that x and y place and that scale and rotation turn about: a share of the size, or pixels (pivot). */
  get anchorX(): number {
    return this.axes.x.anchor ?? 0;
  }
  set anchorX(anchor: number) {
    this.axes.x.tell({ anchor });
  }
  get anchorY(): number {
    return this.axes.y.anchor ?? 0;
  }
  set anchorY(anchor: number) {
    this.axes.y.tell({ anchor });
  }
  get pivotX(): number {
    return this.axes.x.pivot ?? 0;
  }
  set pivotX(pivot: number) {
    this.axes.x.tell({ pivot });
  }
  get pivotY(): number {
    return this.axes.y.pivot ?? 0;
  }
  set pivotY(pivot: number) {
    this.axes.y.tell({ pivot });
  }

  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(scale: number) {
    this.#scaleX = scale;
    this.moved();
  }
  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(scale: number) {
    this.#scaleY = scale;
    this.moved();
  }
  get scale(): number {
    return this.#scaleX;
  }
  set scale(scale: number) {
    this.#scaleX = this.#scaleY = scale;
    this.moved();
  }
  /** Degrees, clockwise. */
  get rotation(): number {
    return this.#rotation;
  }
  set rotation(degrees: number) {
    this.#rotation = degrees;
    this.moved();
  }
  /** 180 shows the node mirrored, left for right; nothing else has a meaning. */
  get skewY(): number {
    return this.#skewY;
  }
  set skewY(degrees: number) {
    this.#skewY = degrees;
    this.moved();
  }

  /** A hidden node takes no taps and no room in a row or column. */
  get visible(): boolean {
    return this.#visible;
  }
  set visible(visible: boolean) {
    if (visible === this.#visible) return;
    this.#visible = visible;
    this.moved();
    this.#tellParent();
  }

  get parent(): Placed | undefined {
    return this.#parent;
  }
  /** The children, the lowest first. Each change makes a new list, so that a loop over it may add and remove children. */
  get children(): readonly Placed[] {
    return this.#children;
  }

  protected insert(child: Placed, index: number): void {
    if (child.#parent !== this) child.leave();
    const others = this.#children.filter((other) => other !== child);
    this.#children = others.toSpliced(index, 0, child);
    child.#parent = this;
    for (const axis of [child.axes.x, child.axes.y]) axis.parentChanged();
    child.moved();
    child.#tellParent();
  }

  protected leave(): void {
    const parent = this.#parent;
    if (!parent) return;
    parent.#children = parent.#children.filter((other) => other !== this);
    this.#tellParent();
    this.#parent = undefined;
  }

  #tellParent(): void {
    this.#parent?.contentChanged('x');
    this.#parent?.contentChanged('y');
  }

  /** Runs `handler` whenever the size has changed, and once when the node has got its first. */
  onResize(handler: () => void): () => void {
    this.#sizeHandlers.add(handler);
    unheard.add(this);
    this.moved();
    return () => this.#sizeHandlers.delete(handler);
  }
  /** Calls the handlers if the size has changed. Returns whether it has. */
  tellSize(): boolean {
    const size = [this.axes.x.length, this.axes.y.length];
    if (size.every((length, i) => length === this.#heardSize[i])) return false;
    this.#heardSize = size;
    for (const handler of this.#sizeHandlers) handler();
    return true;
  }

  /** The stage position of a point of this node, through every scale, rotation and scroll position. */
  toStage(x = 0, y = 0): Point {
    settle();
    const parent = this.#parent;
    if (!parent) return { x, y };
    const { pinX, pinY, sin, cos, scaleX } = this.#turn;
    const [dx, dy] = [(x - pinX) * scaleX, (y - pinY) * this.#scaleY];
    const scrolled = parent.scrolled;
    return parent.toStage(
      this.axes.x.start - scrolled.x + pinX + dx * cos - dy * sin,
      this.axes.y.start - scrolled.y + pinY + dx * sin + dy * cos,
    );
  }

  /** The point of this node at a stage position. */
  toLocal(x: number, y: number): Point {
    settle();
    const parent = this.#parent;
    if (!parent) return { x, y };
    const at = parent.toLocal(x, y);
    const { pinX, pinY, sin, cos, scaleX } = this.#turn;
    const scrolled = parent.scrolled;
    const dx = at.x + scrolled.x - this.axes.x.start - pinX;
    const dy = at.y + scrolled.y - this.axes.y.start - pinY;
    return { x: pinX + (dx * cos + dy * sin) / scaleX, y: pinY + (dy * cos - dx * sin) / this.#scaleY };
  }

  /** The upright rectangle on the stage that the node lies in. */
  get stageArea(): Area {
    const { width, height } = this;
    const corners = [this.toStage(), this.toStage(width), this.toStage(0, height), this.toStage(width, height)];
    const [xs, ys] = [corners.map((corner) => corner.x), corners.map((corner) => corner.y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }

  get #turn(): { pinX: number; pinY: number; sin: number; cos: number; scaleX: number } {
    const angle = (this.#rotation * Math.PI) / 180;
    const scaleX = this.#skewY === 180 ? -this.#scaleX : this.#scaleX;
    return { pinX: this.axes.x.pin, pinY: this.axes.y.pin, sin: Math.sin(angle), cos: Math.cos(angle), scaleX };
  }

  #position(side: Side): number {
    settle();
    const axis = this.axes[side];
    return this.#parent?.startInRow(this, side) === undefined ? axis.start + axis.hold : axis.pos;
  }

  /** Sets a distance to the parent. A distance to the middle replaces those to the edges, and the other way round. */
  #hang(side: Side, by: 'near' | 'far' | 'center', value: number | undefined): void {
    const distance = told(value);
    const rivals = by === 'center' ? { near: undefined, far: undefined } : { center: undefined };
    this.axes[side].tell({ ...(distance !== undefined && rivals), [by]: distance });
  }

  /** A stretched node that gets a size of its own keeps the edge that it begins at. */
  #size(side: Side, size: number | undefined): void {
    const axis = this.axes[side];
    const isStretched = axis.near !== undefined && axis.far !== undefined;
    axis.tell(size !== undefined && isStretched ? { size: told(size), far: undefined } : { size: told(size) });
  }

  // Used by the layout

  /** How far the children have been scrolled away. */
  get scrolled(): Point {
    return origin;
  }

  /** The length of a node without one of its own, from its picture, text or children. */
  contentLength(side: Side): number {
    return Math.max(0, ...this.#children.map((child) => (child.visible ? child.axes[side].reach : 0)));
  }

  /** Where a row or column places a child; undefined where the child places itself. */
  startInRow(_child: Placed, _side: Side): number | undefined {
    return undefined;
  }

  /** A child has come, gone, moved or changed its size. */
  contentChanged(side: Side): void {
    this.axes[side].contentChanged();
  }

  /** The length on this side has to be calculated again. */
  resized(side: Side): void {
    if (this.#sizeHandlers.size) unheard.add(this);
    this.moved();
    for (const child of this.#children) child.axes[side].parentChanged();
    this.#parent?.contentChanged(side);
  }

  /** The node has to be drawn anew. */
  abstract moved(): void;
}

const origin: Point = { x: 0, y: 0 };

/** Where a node's top left corner lies on the stage, in whole pixels. */
export function getGlobalPosition(node: Placed): Point {
  const { x, y } = node.stageArea;
  return { x: Math.round(x), y: Math.round(y) };
}

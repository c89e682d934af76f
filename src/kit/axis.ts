import type { Placed } from './placed.ts';

export type Side = 'x' | 'y';

type Told = Pick<Axis, 'pos' | 'size' | 'near' | 'far' | 'center' | 'anchor' | 'pivot'>;

/** One axis of a node: what it was told about its place, and the place and length that follow from that. */
export class Axis {
  /** The values that were set; all others are undefined. `near`, `far` and `center` are distances to the parent's edges and middle. */
  pos = 0;
  size: number | undefined;
  near: number | undefined;
  far: number | undefined;
  center: number | undefined;
  /** The point that `pos` places, as a share of the length or in pixels. */
  anchor: number | undefined;
  pivot: number | undefined;

  /**
   * The calculated length, until something changes on which it depends. While it is undefined, everything that depends on it is undefined
   * too.
   */
  #length: number | undefined;
  /** The parent's length; a node off the display keeps the one it had. */
  #lastRoom: number | undefined;

  private readonly node: Placed;
  private readonly side: Side;

  constructor(node: Placed, side: Side) {
    this.node = node;
    this.side = side;
  }

  tell(told: Partial<Told>): void {
    const wasStretched = this.isStretched;
    Object.assign(this, told);
    if ('size' in told || wasStretched || this.isStretched) this.lengthChanged();
    this.node.moved();
    this.node.parent?.contentChanged(this.side);
  }

  /** Multiplies all values that were set. */
  rescale(factor: number, keepsSize: boolean): void {
    const times = (value: number | undefined): number | undefined => value && value * factor;
    const { pos, near, far, center, size } = this;
    this.tell({
      pos: pos * factor,
      near: times(near),
      far: times(far),
      center: times(center),
      size: keepsSize ? size : times(size),
    });
  }

  get length(): number {
    return (this.#length ??= this.isStretched ? Math.max(0, this.#room - this.near! - this.far!) : (this.size ?? this.#content));
  }

  /** Where the node begins in its parent. */
  get start(): number {
    const { near, far, center } = this;
    const inRow = this.node.parent?.startInRow(this.node, this.side);
    if (inRow !== undefined) return inRow + this.pos;
    if (center !== undefined) return (this.#room - this.length) / 2 + center;
    if (near !== undefined) return near;
    if (far !== undefined) return this.#room - this.length - far;
    return this.pos - this.hold;
  }

  /** The distance from the node's beginning to the point that x or y places. */
  get hold(): number {
    return this.pivot ?? (this.anchor ? this.anchor * this.length : 0);
  }

  /** The point that scale and rotation leave in place: the anchor, else the edge or middle that the node is placed by. */
  get pin(): number {
    const placedBy = this.center !== undefined ? 0.5 : this.far !== undefined && this.near === undefined ? 1 : 0;
    return this.pivot ?? (this.anchor ?? placedBy) * this.length;
  }

  /** The length that a parent without a length of its own needs for this node. */
  get reach(): number {
    const { near, far, center } = this;
    if (this.isStretched) return near! + far!;
    if (center !== undefined) return this.length + 2 * Math.abs(center);
    return this.length + (near ?? far ?? this.pos - this.hold);
  }

  /** The parent has another length: a node that hangs on its far edge or middle moves, a stretched one changes too. */
  parentChanged(): void {
    if (this.near !== undefined && this.far !== undefined) this.lengthChanged();
    if (this.far !== undefined || this.center !== undefined) this.node.moved();
  }

  /** The length may have changed, and whatever follows from it. */
  lengthChanged(): void {
    if (this.#length === undefined) return;
    this.#length = undefined;
    this.node.resized(this.side);
  }

  contentChanged(): void {
    if (this.size === undefined && !this.isStretched) this.lengthChanged();
  }

  /** Margins on both sides give the length. */
  get isStretched(): boolean {
    if (this.near === undefined || this.far === undefined) return false;
    const parent = this.node.parent;
    return parent ? parent.row !== this.side : this.#lastRoom !== undefined;
  }
  get #room(): number {
    const parent = this.node.parent;
    if (parent) this.#lastRoom = parent.axes[this.side].length;
    return this.#lastRoom ?? 0;
  }
  get #content(): number {
    return this.node.contentLength(this.side);
  }
}

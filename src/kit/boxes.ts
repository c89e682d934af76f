import type { Side } from './axis.ts';
import { Box } from './box.ts';
import type { Placed } from './placed.ts';

/** A picture: as large as its file unless it is given a size. */
export class Image extends Box {}

/** The share of the free room across the row that is before the child. */
const aligns = { top: 0, left: 0, middle: 0.5, center: 0.5, bottom: 1, right: 1 } as const;
type Align = keyof typeof aligns;

export class Row extends Box {
  override readonly row: Side;
  #space = 0;
  #align: Align | undefined;
  #starts: ReadonlyMap<Placed, number> | undefined;

  constructor(row: Side) {
    super();
    this.row = row;
  }

  get space(): number {
    return this.#space;
  }
  set space(space: number) {
    this.#space = space;
    this.contentChanged(this.row);
  }

  /** Aligns all children across the row. Without it each child is placed by its own properties. */
  get align(): Align | undefined {
    return this.#align;
  }
  set align(align: Align | undefined) {
    this.#align = align;
    this.contentChanged(this.row);
  }

  override startInRow(child: Placed, side: Side): number | undefined {
    if (side === this.row) return (this.#starts ??= this.#place()).get(child) ?? 0;
    return this.#align && aligns[this.#align] * (this.axes[side].length - child.axes[side].length);
  }

  #place(): ReadonlyMap<Placed, number> {
    let end = 0;
    return new Map(
      this.children.map((child) => {
        const start = end;
        if (child.visible) end += child.axes[this.row].length + this.#space;
        return [child, start];
      }),
    );
  }

  override contentLength(side: Side): number {
    if (this.natural()) return super.contentLength(side);
    const axes = this.children.filter((child) => child.visible).map((child) => child.axes[side]);
    if (side === this.row) return axes.reduce((sum, { length }) => sum + length + this.#space, axes.length ? -this.#space : 0);
    return Math.max(0, ...axes.map((axis) => (this.#align && !axis.isStretched ? axis.length : axis.reach)));
  }

  override contentChanged(side: Side): void {
    if (side === this.row) this.#starts = undefined;
    for (const child of this.children) child.moved();
    super.contentChanged(side);
  }
  override resized(side: Side): void {
    for (const child of this.children) child.moved();
    super.resized(side);
  }
}

/** Places its children side by side, `space` apart, and is as wide as they need. */
export class HBox extends Row {
  constructor() {
    super('x');
  }
}

/** Places its children one below another. */
export class VBox extends Row {
  constructor() {
    super('y');
  }
}

/** Shows one child at a time, or with -1 none. */
export class ViewStack extends Box {
  #selectedIndex = 0;

  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    this.#selectedIndex = index;
    this.children.forEach((child, i) => (child.visible = i === index));
  }

  override addChildAt(child: Box, index: number): void {
    super.addChildAt(child, index);
    this.selectedIndex = this.#selectedIndex;
  }
}

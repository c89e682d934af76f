import type { Side } from './axis.ts';
import { Box } from './box.ts';
import { Panel } from './panel.ts';
import { comeUpAnew } from './taps.ts';

/** The functions with which a view fills its list. */
interface RowHandlers<Cell, Row> {
  /** Returns what a row is about, for rows without an `id`. */
  readonly key?: (row: Row) => unknown;
  /** Runs once for each cell, to add tap handlers. `row` returns the row that the cell shows at the time of the call. */
  readonly build?: (cell: Cell, row: () => Row) => void;
  readonly render: (cell: Cell, row: Row, index: number) => void;
  readonly tap?: (row: Row, index: number) => void;
}

/**
 * Identifies what a row is about. Rows are new objects after each change of the record, so they are identified by their `id`, and those
 * without one by their place.
 */
function subjectOf(row: unknown, index: number): unknown {
  if (typeof row !== 'object' || row === null) return row ?? index;
  return 'id' in row ? row.id : index;
}

/**
 * A scrolling list or grid. Only the rows in and near view have a cell, and cells pass from row to row: the render
 * handler sets everything it shows each time.
 */
export class List<Cell extends Box = Box, Row = unknown> extends Panel {
  cell: new () => Cell;
  /** In a grid: centres the last line if it isn't full. */
  centersLast = false;
  /** Runs once for each cell that is built: the place for its tap handlers. */
  cellHandler: ((cell: Cell) => void) | undefined;
  /** Shows a row's data in a cell. */
  renderHandler: ((cell: Cell, index: number) => void) | undefined;
  /** Runs when the selection changes, by tap or by code. */
  selectHandler: ((index: number) => void) | undefined;
  /** Runs at every tap on a row, selected or not. */
  tapHandler: ((index: number) => void) | undefined;

  readonly #cells = new Map<number, Cell>();
  readonly #spare: Cell[] = [];
  /** What the row is about that each cell has shown last. */
  readonly #subjects = new WeakMap<Cell, unknown>();
  #array: readonly Row[] = [];
  #keyOf: (row: Row, index: number) => unknown = subjectOf;
  #keys: readonly unknown[] = [];
  #selectedIndex = -1;
  #spaceX = 0;
  #spaceY = 0;
  #repeatX = 0;
  #repeatY = 0;
  /** Whether rows or size have changed while the list didn't show. It is drawn when it shows again, or when code asks for a cell. */
  #isStale = false;

  constructor(cell: new () => Cell = Box as new () => Cell) {
    super();
    this.cell = cell;
    this.onResize(() => (this.isShown ? this.#fill() : (this.#isStale = true)));
    this.onTap(({ target }) => {
      const index = this.cells.map((each) => this.indexOf(each)).find((row) => this.#cells.get(row)!.contains(target));
      if (index === undefined) return;
      this.tapHandler?.(index);
      this.selectedIndex = index;
    });
  }

  /** Sets the functions that fill the list, and returns the same list with the type of its rows, which only the view knows. */
  of<Own>({ key, build, render, tap }: RowHandlers<Cell, Own>): List<Cell, Own> {
    const list = this as List<Cell> as List<Cell, Own>;
    if (key) list.#keyOf = key;
    this.cellHandler = (cell) => build?.(cell, () => list.array[this.indexOf(cell)]!);
    this.renderHandler = (cell, index) => render(cell, list.array[index]!, index);
    this.tapHandler = (index) => tap?.(list.array[index]!, index);
    return list;
  }

  /** The rows' data, held as it is: after a change in place, `refresh` shows it. */
  get array(): readonly Row[] {
    return this.#array;
  }
  set array(array: readonly Row[]) {
    this.#array = array;
    this.#keys = array.map(this.#keyOf);
    this.refresh();
  }

  /**
   * Shows the rows as they are now, and leaves the player his list: as long as it is in sight each row stays where it stands, and
   * new ones come at the end. What was selected stays so, or is taken back if it is gone.
   */
  follow(rows: readonly Row[]): void {
    const places = this.isShown ? new Map(this.#keys.map((key, place) => [key, place])) : undefined;
    const placeOf = (row: Row, index: number): number => places?.get(this.#keyOf(row, index)) ?? Infinity;
    const standing = rows.map((row, index) => ({ row, place: placeOf(row, index) })).sort((a, b) => a.place - b.place || 0);
    const ordered = standing.map(({ row }) => row);
    const selected = this.#selectedIndex < 0 ? -1 : ordered.map(this.#keyOf).indexOf(this.#keys[this.#selectedIndex]);
    const isGone = selected < 0 && this.#selectedIndex >= 0;
    this.#selectedIndex = selected;
    this.array = ordered;
    if (isGone) this.selectHandler?.(selected);
  }

  /** Shows a log, whose latest row is the last one, and scrolls to it, unless the player has scrolled up to read earlier rows. */
  tell(rows: readonly Row[]): void {
    const isReading = this.isShown && this.maxScroll - this.scroll > this.#step(this.direction);
    this.array = rows;
    if (!isReading) this.scrollTo(rows.length);
  }

  get spaceX(): number {
    return this.#spaceX;
  }
  set spaceX(space: number) {
    this.#spaceX = space;
    this.#arrange();
  }
  get spaceY(): number {
    return this.#spaceY;
  }
  set spaceY(space: number) {
    this.#spaceY = space;
    this.#arrange();
  }
  /** Cells side by side; as many as fit unless told. */
  get repeatX(): number {
    return this.#repeatX;
  }
  set repeatX(count: number) {
    this.#repeatX = count;
    this.#arrange();
  }
  /** Cells one below another in a list that scrolls sideways. */
  get repeatY(): number {
    return this.#repeatY;
  }
  set repeatY(count: number) {
    this.#repeatY = count;
    this.#arrange();
  }

  /** -1 selects none. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this.#selectedIndex) return;
    this.#selectedIndex = index;
    this.selectHandler?.(index);
  }

  /** Draws every built row again; the scroll position stays. */
  refresh(): void {
    this.contentChanged('x');
    this.contentChanged('y');
    this.#isStale = true;
    if (this.isShown) this.#fill();
  }
  protected override returned(): void {
    if (this.isShown) this.#catchUp();
    super.returned();
  }
  #catchUp(): void {
    if (this.#isStale) this.#fill();
  }

  /** The row that a cell shows now, or -1. */
  indexOf(cell: Box): number {
    this.#catchUp();
    for (const [index, each] of this.#cells) if (each === cell) return index;
    return -1;
  }
  /** The cell that shows a row; none while the row is out of view. */
  getCell(index: number): Cell | undefined {
    this.#catchUp();
    return this.#cells.get(index);
  }
  /** In the order of their rows. */
  get cells(): readonly Cell[] {
    this.#catchUp();
    return [...this.#cells].sort(([a], [b]) => a - b).map(([, cell]) => cell);
  }

  /** Scrolls until a row is the first one in view, or to the end if too few rows follow. */
  scrollTo(index: number): void {
    this.scroll = Math.floor(index / this.#across) * this.#step(this.direction);
  }

  // Places

  get #cross(): Side {
    return this.direction === 'x' ? 'y' : 'x';
  }
  #space(side: Side): number {
    return side === 'x' ? this.#spaceX : this.#spaceY;
  }
  /** The distance from one cell to the next. */
  #step(side: Side): number {
    const sample = this.#cells.values().next().value ?? (this.#spare[0] ??= this.#build(0));
    return Math.max(1, sample.axes[side].length + this.#space(side));
  }
  get #told(): number {
    return this.direction === 'x' ? this.#repeatY : this.#repeatX;
  }
  /** Cells in a line across the list. */
  get #across(): number {
    const side = this.#cross;
    return this.#told || Math.max(1, Math.floor((this.axes[side].length + this.#space(side)) / this.#step(side)));
  }

  protected override reach(side: Side): number {
    if (!this.#array.length) return 0;
    const count = side === this.direction ? Math.ceil(this.#array.length / this.#across) : this.#told || 1;
    return count * this.#step(side) - this.#space(side);
  }

  protected override beginsWhole(): boolean {
    return this.scroll % this.#step(this.direction) <= 1;
  }

  protected override scrollChanged(): void {
    this.#fill();
    super.scrollChanged();
  }

  #arrange(): void {
    this.contentChanged('x');
    this.contentChanged('y');
    if (this.#cells.size) this.#fill();
  }

  #build(place: number): Cell {
    const cell = new this.cell();
    this.addChildAt(cell, place);
    cell.visible = false;
    this.cellHandler?.(cell);
    return cell;
  }

  /**
   * Returns a cell for a row that has come near view, right behind the cell of the row before it. A spare cell that is already there is
   * used first, because moving an element makes browsers forget the focus, animations and scroll positions in it.
   */
  #take(before: Cell | undefined): Cell {
    const placeBehind = (cells: readonly Box[]): number => cells.indexOf(before!) + 1;
    const there = this.#spare.indexOf(this.children[placeBehind(this.children)] as Cell);
    if (there >= 0) return this.#spare.splice(there, 1)[0]!;
    const cell = this.#spare.pop();
    if (!cell) return this.#build(placeBehind(this.children));
    this.addChildAt(cell, placeBehind(this.children.filter((other) => other !== cell)));
    return cell;
  }

  /** Gives every row in and near view a cell and draws the new ones, or all of them when the rows have changed. */
  #fill(): void {
    const hasChanged = this.#isStale;
    this.#isStale = false;
    const [side, count] = [this.direction, this.#array.length];
    const [view, step, across] = count ? [this.axes[side].length, this.#step(side), this.#across] : [0, 1, 1];
    const first = Math.max(0, Math.floor((this.scroll - view / 2) / step)) * across;
    const last = Math.min(count, Math.ceil((this.scroll + view * 1.5) / step) * across);
    for (const [index, cell] of this.#cells) {
      // A row that the player is pressing, or that has the focus, keeps its cell wherever it is scrolled to. Otherwise the key Enter would
      // press another row's button.
      if ((index >= first && index < last) || (index < count && this.isHeld(cell))) continue;
      this.#cells.delete(index);
      this.#spare.push(cell);
    }
    const near = Array.from({ length: last - first }, (_, i) => first + i);
    const rows = [...new Set([...this.#cells.keys(), ...near])].sort((a, b) => a - b);
    let before: Cell | undefined;
    for (const index of rows) {
      const shown = this.#cells.get(index);
      const cell = (before = shown ?? this.#take(before));
      this.#cells.set(index, cell);
      this.#place(cell, index, across);
      if (shown && !hasChanged) continue;
      const subject = this.#keys[index];
      // The cell shows another row now, which must not get a tap that was meant for the one before.
      if (this.#subjects.get(cell) !== subject) comeUpAnew(cell);
      this.#subjects.set(cell, subject);
      this.renderHandler?.(cell, index);
    }
    for (const cell of this.#spare) cell.visible = false;
  }

  #place(cell: Cell, index: number, across: number): void {
    const line = Math.floor(index / across);
    const along = line * this.#step(this.direction);
    if (cell.axes[this.direction].pos !== along) cell[this.direction] = along;
    // In a list with one column the cell itself decides its place and width across the list.
    if (across > 1) {
      const missing = this.centersLast ? Math.max(0, (line + 1) * across - this.#array.length) : 0;
      cell[this.#cross] = ((index % across) + missing / 2) * this.#step(this.#cross);
    }
    cell.visible = true;
  }
}

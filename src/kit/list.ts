import { Box } from './box.ts';
import { Panel } from './panel.ts';

/**
 * A scrolling list or grid. Only the rows in and near view have a cell, and cells pass from row to row: the render
 * handler sets everything it shows each time.
 */
export class List<Cell extends Box = Box> extends Panel {
  spaceX = 0;
  spaceY = 0;
  /** Cells side by side; in a list that scrolls sideways, one above another. */
  repeatX = 1;
  cell: new () => Cell;
  /** Runs once for each cell that is built: the place for its tap handlers. */
  cellHandler: ((cell: Cell) => void) | undefined;
  /** Shows a row's data in a cell. */
  renderHandler: ((cell: Cell, index: number) => void) | undefined;
  /** Runs when the selection changes, by tap or by code. */
  selectHandler: ((index: number) => void) | undefined;

  readonly #body = this.add(Box);
  readonly #cells = new Map<number, Cell>();
  readonly #spare: Cell[] = [];
  #array: readonly unknown[] = [];
  #selectedIndex = -1;

  constructor(cell: new () => Cell) {
    super();
    this.cell = cell;
    this.onResize(() => this.#fill());
    this.onTap((event) => {
      for (const [index, each] of this.#cells) if (each.el.contains(event.target as Node)) this.selectedIndex = index;
    });
  }

  /** The rows' data, held as it is: after a change in place, `refresh` shows it. */
  get array(): readonly unknown[] {
    return this.#array;
  }
  set array(array: readonly unknown[]) {
    this.#array = array;
    this.refresh();
  }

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
    this.#fill(true);
  }

  /** The row that a cell shows now. */
  indexOf(cell: Cell): number {
    for (const [index, each] of this.#cells) if (each === cell) return index;
    return -1;
  }

  /** The cell that shows a row; none while the row is out of view. */
  getCell(index: number): Cell | undefined {
    return this.#cells.get(index);
  }
  get cells(): readonly Cell[] {
    return [...this.#cells.values()];
  }

  scrollTo(index: number): void {
    this.scroll = Math.floor(index / this.repeatX) * this.#step;
  }

  override onScroll(): void {
    this.#fill();
  }

  #build(): Cell {
    const cell = this.#body.add(this.cell);
    this.cellHandler?.(cell);
    return cell;
  }

  get #sample(): Cell {
    return this.#cells.values().next().value ?? (this.#spare[0] ??= this.#build());
  }
  get #step(): number {
    return this.direction === 'x' ? this.#sample.width + this.spaceX : this.#sample.height + this.spaceY;
  }

  /** Gives every row in and near view a cell and draws the new ones, or all of them. */
  #fill(all = false): void {
    const sideways = this.direction === 'x';
    const { width, height } = this.#sample;
    const step = this.#step;
    const view = sideways ? this.width : this.height;
    const lines = Math.ceil(this.#array.length / this.repeatX);
    const length = Math.max(0, lines * step - (sideways ? this.spaceX : this.spaceY));
    const across =
      this.repeatX * (sideways ? height + this.spaceY : width + this.spaceX) - (sideways ? this.spaceY : this.spaceX);
    this.#body.set(sideways ? { width: length, height: across } : { width: across, height: length });

    const first = Math.max(0, Math.floor((this.scroll - view / 2) / step)) * this.repeatX;
    const last = Math.min(this.#array.length, Math.ceil((this.scroll + view * 1.5) / step) * this.repeatX);
    for (const [index, cell] of this.#cells) {
      if (index >= first && index < last) continue;
      this.#cells.delete(index);
      this.#spare.push(cell);
    }
    for (let index = first; index < last; index++) {
      let cell = this.#cells.get(index);
      if (cell && !all) continue;
      if (!cell) {
        const [line, place] = [Math.floor(index / this.repeatX) * step, index % this.repeatX];
        cell = this.#spare.pop() ?? this.#build();
        cell.set(sideways ? { x: line, y: place * (height + this.spaceY) } : { x: place * (width + this.spaceX), y: line });
        cell.visible = true;
        this.#cells.set(index, cell);
      }
      this.renderHandler?.(cell, index);
    }
    for (const cell of this.#spare) cell.visible = false;
  }
}

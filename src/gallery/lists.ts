/*
 * Shows long lists, grids and a scrolling panel. Row and Tile are the cells: they build their
 * children once, and the handlers set by `lists` fill them with data. An index is the only data,
 * since the arrays hold nothing but empty entries. Choices, purchases and scroll positions are
 * written into labels beside the lists.
 */
import { Box, Button, Label, List, Panel, VBox } from '../kit/index.ts';
import { sample } from './sample.ts';

class Row extends Box {
  /**
   * Kept as a field so that the list's handlers can reach it by name. `buyBtn` is public for the
   * same reason.
   */
  readonly titleLab = this.add(Label, { left: 20, centerY: 0 });
  readonly buyBtn = this.add(Button, { right: 10, centerY: 0, skin: 'btn_yellow_png', label: '购买' });

  constructor() {
    super();
    this.set({ width: 560, height: 110, color: '#152a43' });
  }
}

class Tile extends Box {
  readonly countLab = this.add(Label, { centerX: 0, centerY: 0 });

  constructor() {
    super();
    this.set({ width: 130, height: 130, skin: 'bg_prop_white_png' });
    this.countLab.color = '#4f2d1b';
  }
}

export function lists(chapter: VBox): void {
  const rows = sample(
    chapter,
    'List',
    'Builds the rows near view only; cells pass from row to row. `cellHandler` binds taps once, `renderHandler` shows the data.',
  );
  const heard = new Label();
  const list = rows.add(new List(Row), { width: 560, height: 500, spaceY: 10 });
  list.cellHandler = (cell) =>
    cell.buyBtn.onTap((tap) => {
      // Without this the list would also take the tap as the choice of a row.
      tap.stop();
      // The index is asked for at the tap and not when the handler is bound, because by then the
      // cell may show another row.
      heard.text = `Bought ${list.indexOf(cell)}`;
    });
  list.renderHandler = (cell, index) => (cell.titleLab.text = `锦囊 ${index}`);
  list.selectHandler = (index) => (heard.text = `Selected ${index}`);
  // Gives 2000 entries of `undefined`, which is enough because `renderHandler` uses the index
  // alone. It follows the handlers, so the first cells already find them.
  list.array = Array.from({ length: 2000 });
  const side = rows.add(VBox, { space: 20 });
  side.add(heard, { text: 'Tap a row' });
  // The first row, one in the middle and the last, as the indexes end at 1999.
  for (const index of [0, 1000, 1999]) {
    side.add(Button, { width: 240, height: 70, color: '#bf3a2b', label: `scrollTo(${index})` }).onTap(() => list.scrollTo(index));
  }

  const grids = sample(
    chapter,
    'repeatX, repeatY, direction "x"',
    'As many cells side by side as fit, unless told; or lines that scroll sideways.',
  );
  // Three tiles of 130 with two gaps of 15 take 420, so 430 holds three columns. In the second
  // grid two tiles and a gap take 275 of the height of 280.
  for (const props of [{ width: 430 }, { width: 480, direction: 'x', repeatY: 2 }] as const) {
    const grid = grids.add(new List(Tile), { height: 280, spaceX: 15, spaceY: 15, ...props });
    grid.renderHandler = (cell, index) => (cell.countLab.text = index);
    grid.array = Array.from({ length: 60 });
  }

  const panels = sample(
    chapter,
    'Panel',
    'Scrolls whatever lies in it: by touch, wheel, mouse drag or code. `scroll` can be tweened.',
  );
  const panel = panels.add(Panel, { width: 600, height: 220, color: '#152a43' });
  // The two sides fix the width at 580. That gives the text a line to wrap at, so it grows
  // downwards and exceeds the panel.
  panel.add(Label, { left: 10, right: 10, wordWrap: true, text: '规则说明：'.repeat(80), fontSize: 28 });
  const place = panels.add(Label, { text: '0' });
  panel.onScroll = () => (place.text = `${Math.round(panel.scroll)} of ${Math.round(panel.maxScroll)}`);
}

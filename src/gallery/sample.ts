import { Box, HBox, Label, VBox } from '../kit/index.ts';

const [padding, width] = [30, 1000];

/** A card of the gallery: names widgets, says what they are for, and has a board to show them on. */
class Sample extends VBox {
  readonly nameLab = this.add(Label, { fontSize: 34, bold: true, color: '#861f1c' });
  readonly useLab = this.add(Label, { width, wordWrap: true, fontSize: 28, color: '#4f2d1b', leading: 4 });
  readonly board = this.add(Box, { width, color: '#284768', corners: 12 });

  constructor() {
    super();
    this.set({ width });
    this.space = 8;
  }
}

/** Adds a card to a chapter and gives back the row that its widgets go to. */
export function sample(chapter: VBox, name: string, use: string): HBox {
  const { nameLab, useLab, board } = chapter.add(Sample);
  nameLab.text = name;
  useLab.text = use;
  const row = board.add(HBox, { x: padding, y: padding, space: 24, align: 'middle' });
  row.onResize(() => (board.height = row.height + 2 * padding));
  return row;
}

/** Like `sample`, but gives back an empty box, for widgets that have positions of their own. */
export function space(chapter: VBox, name: string, use: string, height: number): Box {
  return sample(chapter, name, use).add(Box, { width: width - 2 * padding, height });
}

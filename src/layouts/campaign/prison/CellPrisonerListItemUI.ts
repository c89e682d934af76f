import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image } from '../../../kit/index.ts';

const middle = { centerX: 0, centerY: 0 } as const;

/** A place in the row of prisoners. */
export class CellPrisonerListItemUI extends ScaleButton {
  readonly frameImg = this.add(Image, middle);
  readonly headImg = this.add(Image, { ...middle, centerY: -4 });
  readonly crossImg = this.add(Image, { ...middle, skin: 'icon_cell_killed_png' });

  constructor() {
    super();
    this.set({ width: 147, height: 150 });
  }
}

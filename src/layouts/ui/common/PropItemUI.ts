import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const size = { width: 158, height: 158 };

/** The name of an empty place, for screen readers. */
export const emptyPlace = '空位';

/** The framed picture of an item with its count. `PropItem` knows how to fill it. */
export class PropItemUI extends Box {
  readonly propBtn = this.add(Box, { ...size, centerX: 0, centerY: 0 });
  // Icons don't get smaller while they are pressed.
  readonly btn = this.propBtn.add(ScaleButton, { ...size, skin: 'bg_prop_white_png', qvClickScale: 1, ariaLabel: emptyPlace });
  readonly propBox = this.btn.add(Box, size);
  /** The ground of the icon. Its colour tells the item's quality. */
  readonly bedImg = this.propBox.add(Image, fill);
  readonly propImg = this.propBox.add(Image, fill);
  readonly countLab = this.btn.add(ConvertLabel, {
    right: 12,
    bottom: 12,
    fontSize: 25,
    color: '#ffffff',
    stroke: 4,
    bold: true,
  });

  constructor() {
    super();
    this.set({ width: 165, height: 165 });
    bed(this.countLab);
  }
}

/*
 * Lays out one row: a prop icon on the left, two lines of text beside it and a yellow button on
 * the right. It holds no data and handles no clicks, so its owner fills both labels and the icon.
 * GuestUpdateDialogUI stacks three of these rows.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { button, caption } from '../../shared/frames.ts';

/** A way to raise a book: its price, and the chance that it works. */
export class GuestUpdateDialogItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'def/assets/guest/bg_guest_way.png' });
  /**
   * The icon ends at 22 + 150 = 172, so the texts at 200 start 28 to the right of it.
   */
  readonly iconG = this.add(Box, { left: 22, centerY: 0, width: 150, height: 150 });
  readonly icon = this.iconG.add(PropItem, { itemWidth: 150 });
  readonly topLab = this.add(Label, { left: 200, top: 40, fontSize: 38, bold: true });
  readonly bottomLab = this.add(Label, { left: 200, top: 106, fontSize: 34, color: '#f5d491' });
  readonly btn = this.add(ScaleButton, { ...button, right: 26, centerY: 0, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '升级' });

  constructor() {
    super();
    // The width equals that of the column in GuestUpdateDialogUI; change both together.
    this.set({ width: 916, height: 190 });
  }
}

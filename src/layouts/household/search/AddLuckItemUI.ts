/*
 * Lays out one manual way to raise luck: an icon, three lines with title, cost and effect, and a
 * button on the right. The icon box is left empty here, and the texts get their content from the
 * code that fills the row.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

/**
 * The icon box ends at 180, so the text starts 25 after it.
 */
const line = { left: 205, fontSize: 30, color: '#e3dcca' } as const;

/** A way to raise luck. */
export class AddLuckItemUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '20,20,20,20',
  });
  readonly iconBox = this.add(Box, { left: 30, centerY: 0, width: 150, height: 150 });
  readonly titleLab = this.add(ConvertLabel, { ...line, top: 26, fontSize: 36, color: '#ff7000' });
  readonly costLab = this.add(ConvertLabel, { ...line, top: 84 });
  readonly eftLab = this.add(ConvertLabel, { ...line, top: 130 });
  /**
   * The outer box carries the place in the row, and the `ScaleButton` inside carries the look.
   * Both take their size from `button`, so they cover the same area.
   */
  readonly btn = this.add(Box, { right: 25, centerY: 0, width: button.width, height: button.height });
  readonly btnImg = this.btn.add(ScaleButton, button);
  readonly btnLab = this.btnImg.add(ConvertLabel, caption);

  constructor() {
    super();
    this.set({ width: 820, height: 200 });
  }
}

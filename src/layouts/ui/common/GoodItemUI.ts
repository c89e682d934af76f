/*
 * Stacks a good's name, icon, price text and exchange button on a card of fixed size. Some parts
 * are placed from the middle of the card and others from its top or bottom, so a new height would
 * shift them against each other.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

/** A good in the grid of an exchange; three stand side by side. */
export class GoodItemUI extends Box {
  readonly bgImg = this.add(Image, { skin: 'def/assets/basic/bg_good.png' });
  readonly nameLab = this.add(Label, { centerX: 0, centerY: -160, fontSize: 32, color: '#ffe9a8' });
  readonly propBox = this.add(Box, { centerX: 0, top: 76, width: 165, height: 165 });
  /**
   * Lies over the icon's upper right corner: it spans 192 to 250 across, and the icon ends at
   * 222.5.
   */
  readonly timeBox = this.add(Image, {
    right: 30,
    top: 66,
    width: 58,
    height: 58,
    skin: 'def/assets/basic/bg_good_left.png',
    mouseEnabled: false,
  });
  readonly timeLab = this.timeBox.add(Label, { centerX: 0, centerY: -1, fontSize: 28, bold: true, color: '#ffffff' });
  /**
   * Its middle is at 202 + 66 = 268, between the icon's end at 241 and the button's start at 404 -
   * 18 - 86 = 300.
   */
  readonly needLab = this.add(Label, { centerX: 0, centerY: 66, fontSize: 32, color: '#f0e9de' });
  readonly btn = this.add(ScaleButton, { ...button, centerX: 0, bottom: 18 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '兑换' });

  constructor() {
    super();
    this.set({ width: 280, height: 404 });
  }
}

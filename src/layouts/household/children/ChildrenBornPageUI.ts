/*
 * Shows the newborn in a red frame and asks below it whether to go and look, with two buttons as
 * the answer. The picture, the tag and the strip belong to the frame and move with it, whereas the
 * band, the question and the buttons are placed from the middle of the page.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';
import { BlackShapeUI } from '../../shared/BlackShapeUI.ts';

/** A child is born. */
export class ChildrenBornPageUI extends Box {
  readonly shape = this.add(BlackShapeUI);
  /** A dark band behind the question, which hides the page below. */
  readonly band = this.add(Image, { centerX: 0, centerY: 352, width: 1080, height: 260, skin: 'bg_toast_png' });
  /**
   * The frame reaches from -120 - 340 = -460 to 220 around the middle, and the band from 352 - 130
   * = 222 to 482. A change of one height or centre makes them overlap or part.
   */
  readonly frame = this.add(Image, {
    centerX: 0,
    centerY: -120,
    width: 820,
    height: 680,
    skin: 'def/assets/basic/bg_dialog_red.png',
    sizeGrid: '65,65,65,65',
  });
  readonly bg = this.frame.add(Image, { centerX: 0, centerY: 0, skin: 'def/assets/children/bg_children_born.jpg' });
  readonly babyImg = this.frame.add(Image, { centerX: 0, centerY: -20, width: 420, height: 450, skin: 'bg_children_baby_png' });
  readonly tagImg = this.frame.add(Image, { left: 26, top: 44 });
  readonly strip = this.frame.add(Box, { left: 30, right: 30, bottom: 30, height: 84, color: 'rgb(29 15 11 / .72)' });
  /**
   * Half of the strip, which is 820 - 30 - 30 = 760 wide, so the text is centred in the right
   * half.
   */
  readonly qualifyBox = this.strip.add(Box, { right: 0, top: 0, bottom: 0, width: 380 });
  readonly qualifyLab = this.qualifyBox.add(Label, { centerX: 0, centerY: 0, fontSize: 55 });

  readonly askLab = this.add(ConvertLabel, {
    centerX: 0,
    centerY: 290,
    fontSize: 40,
    color: '#fff3cf',
    qvKey: '老爷是否立即前往查看？',
  });
  readonly ways = this.add(HBox, { centerX: 0, centerY: 400, space: 150 });
  readonly confirmBtn = this.ways.add(ScaleButton, { ...button, skin: 'btn_yellow_png' });
  readonly confirmLab = this.confirmBtn.add(ConvertLabel, { ...caption, qvKey: '是' });
  readonly concelBtn = this.ways.add(ScaleButton, button);
  readonly concelLab = this.concelBtn.add(ConvertLabel, { ...caption, qvKey: '否' });
}

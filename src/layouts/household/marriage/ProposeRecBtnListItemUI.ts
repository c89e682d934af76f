/*
 * Lays out a proposal addressed to the player: the portrait on the left, the lines with property,
 * father and price beside it, and the buttons to refuse or to choose a child below. The portrait
 * is 240 wide and ends at 262, so the lines start 38 further right.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, VBox } from '../../../kit/index.ts';
import { button } from '../../shared/frames.ts';
import { label, written, yellowButton } from './looks.ts';
import { NicheUI } from './NicheUI.ts';

/** A proposal that was sent to the player. */
export class ProposeRecBtnListItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'bg_marriage_proposal_png' });
  readonly niche = this.add(NicheUI, { left: 22, centerY: -3 });
  readonly lines = this.add(VBox, { left: 300, top: 48, space: 22 });
  readonly propertyLab = this.lines.add(Label, written);
  readonly fatherLab = this.lines.add(Label, written);
  /**
   * The height is fixed at 40, although the coin picture is 56 high. The picture thus stands out
   * by 8 above and below, and the lines keep their spacing.
   */
  readonly priceBox = this.lines.add(HBox, { height: 40, space: 6, align: 'middle' });
  readonly priceLab = this.priceBox.add(ConvertLabel, { ...written, qvKey: '费用', qvRightKey: '：' });
  readonly goldImg = this.priceBox.add(Image, { width: 56, height: 56, skin: 'item_19900_small_png' });
  readonly itemLab = this.priceBox.add(Label, { ...written, color: '#1c7a3a', bold: true });
  readonly refuseBtn = this.add(ScaleButton, { ...button, left: 296, bottom: 40 });
  readonly refuseLab = this.refuseBtn.add(ConvertLabel, { ...label, qvKey: '拒绝' });
  /**
   * The width comes after the spread and so replaces the shared one.
   */
  readonly choseChildBtn = this.add(ScaleButton, { ...yellowButton, right: 50, bottom: 40, width: 250 });
  readonly choseChildLab = this.choseChildBtn.add(ConvertLabel, { ...label, qvKey: '选择孩子' });

  constructor() {
    super();
    this.set({ width: 880, height: 376 });
  }
}

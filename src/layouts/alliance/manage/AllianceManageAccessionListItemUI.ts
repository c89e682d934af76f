/*
 * Builds one row of 900 by 270: a portrait at the left, three lines of text beside it, and two
 * buttons at the right edge, one from the top and one from the bottom. The row holds no applicant
 * and sets no handlers, so its user has to fill the public labels.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';
import { Fact, picture, Portrait } from '../members/parts.ts';

/** An applicant for the alliance. */
export class AllianceManageAccessionListItemUI extends Box {
  readonly bg = this.add(Image, { skin: picture('bg_alliance_applicant.png') });
  readonly portrait = this.add(Portrait, { left: 40, centerY: 2 });
  /**
   * The portrait ends at 40 + 180 = 220, so the texts start 36 after it.
   */
  readonly #facts = this.add(VBox, { left: 256, centerY: -4, space: 26 });
  readonly itemNameabel = this.#facts.add(Label, { fontSize: 40, color: '#ff9900' });
  /**
   * Keeps just the value label of the Fact. The caption stays in the row, and a caller can't
   * overwrite it by setting the text.
   */
  readonly itemLevelLabel = this.#facts.add(new Fact('官品')).lab;
  readonly itemFightLabel = this.#facts.add(new Fact('势力')).lab;
  readonly acceptBtn = this.add(ScaleButton, { ...button, right: 36, top: 34, skin: 'btn_yellow_png' });
  readonly acceptLab = this.acceptBtn.add(ConvertLabel, { ...caption, qvKey: '接受' });
  readonly rejectBtn = this.add(ScaleButton, { ...button, right: 36, bottom: 36, skin: 'btn_red_png' });
  readonly rejectLab = this.rejectBtn.add(ConvertLabel, { ...caption, qvKey: '拒绝' });

  constructor() {
    super();
    this.set({ width: 900, height: 270 });
  }
}

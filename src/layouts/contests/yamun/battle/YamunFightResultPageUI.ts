import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DigitRow } from '../../../../app/widgets/DigitRow.ts';
import { Box, HBox, Image, Label, VBox } from '../../../../kit/index.ts';
import { ResultPageUI } from '../../../shared/ResultPageUI.ts';
import { addValue } from '../../../shared/rowParts.ts';
import { fill, green, shade } from '../parts.ts';

const count = { series: 'ym_', digitHeight: 43 } as const;
const line = { centerX: 0, space: 10, align: 'middle' } as const;

/** The result of one debate. */
export class YamunFightResultPageUI extends ResultPageUI {
  readonly failBox = this.resultBox.add(Box, fill);
  readonly failTipLab = this.failBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 30,
    fontSize: 45,
    color: '#ffffff',
    qvKey: '请官老爷再接再励哦',
  });

  readonly successBox = this.resultBox.add(Box, fill);
  readonly chaseBox = this.successBox.add(Image, { centerX: 0, top: 90, skin: 'bg_yamun_chase_png' });
  readonly chaseLab = this.chaseBox.add(ConvertLabel, {
    centerX: 0,
    centerY: -1,
    fontSize: 45,
    bold: true,
    color: '#b34218',
    qvKey: '追捕加成：敌方扣分翻倍',
  });
  readonly infoBox = this.successBox.add(VBox, { centerX: 0, align: 'right' });
  readonly yamenNumLab = addValue(this.infoBox, '衙门分数', {}, 36);
  readonly bookNumLab = addValue(this.infoBox, '书籍经验', {}, 36);
  readonly danBox = this.infoBox.add(HBox, { space: 16, height: 36, align: 'middle' });
  readonly danImg = this.danBox.add(Image, { skin: 'gd_icon_dan_png' });
  readonly danNumLab = this.danBox.add(Label, { fontSize: 36, color: green });

  readonly winBox = this.successBox.add(HBox, { ...line, bottom: 120 });
  readonly winImg = this.winBox.add(Image, { skin: 'gd_text_yamun_tip1_png' });
  readonly lotteryBox = this.winBox.add(DigitRow, count);
  readonly tipImgBox = this.successBox.add(HBox, { ...line, bottom: 50 });
  readonly remainImg = this.tipImgBox.add(Image, { skin: 'gd_text_yamun_tip2_png' });
  readonly remainWinBox = this.tipImgBox.add(DigitRow, count);
  readonly tipImg = this.successBox.add(Image, { centerX: 0, bottom: 50, skin: 'gd_text_yamun_tip3_png' });

  constructor() {
    super();
    this.shape.set(shade);
  }
}

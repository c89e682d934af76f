import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Image, VBox } from '../../../../kit/index.ts';
import { bare, blueFrame, inlay } from '../../../shared/frames.ts';
import { addButton } from '../../../shared/rowParts.ts';
import { green, plain } from '../parts.ts';

const rules = ['一键缉捕将自动挑战对方第一名门客', '自动获得连胜奖励', '冲榜活动结束前2小时无法使用'];

/** Asks whether to hold all debates at once, and explains it. */
export class YamunOnekeyDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, ...bare });
  readonly textBox = this.add(Image, { ...inlay, left: 60, right: 60, top: 50, bottom: 150 });
  readonly texts = this.textBox.add(VBox, { centerX: 0, centerY: 0, space: 26, align: 'center' });
  readonly infoLab = this.texts.add(ConvertLabel, { fontSize: 36, color: plain, qvKey: '是否确定使用一键缉捕' });
  readonly rulesBox = this.texts.add(VBox, { space: 14 });
  readonly tipLab = this.texts.add(ConvertLabel, { fontSize: 30, color: '#ff1400', qvKey: '未购买临时属性加成，是否继续战斗？' });
  readonly hBox = this.add(HBox, { centerX: 0, bottom: 40, space: 150 });
  readonly confirmBtn = addButton(this.hBox, '确定', {});
  readonly cancelBtn = addButton(this.hBox, '取消', {});

  constructor() {
    super();
    this.set({ width: 900, height: 528 });
    for (const [index, qvKey] of rules.entries()) {
      this.rulesBox.add(ConvertLabel, { fontSize: 30, color: green, qvLeftKey: `${index + 1}.`, qvKey });
    }
  }
}

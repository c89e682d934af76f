import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Dialog, HBox, Image } from '../../../../kit/index.ts';
import { bare, blueFrame, button, caption, inlay, text } from '../../../shared/frames.ts';

/** Tells the player that he has too little gold, and leads to the recharge page. */
export class GoldNoEnoughDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, ...bare });
  readonly textBox = this.add(Image, { ...inlay, left: 50, right: 50, top: 50, bottom: 145 });
  readonly infoLab = this.textBox.add(ConvertLabel, {
    ...text,
    left: 10,
    right: 10,
    top: 20,
    fontSize: 36,
    bold: true,
    leading: 8,
    qvKey: '元宝不足，是否前往充值',
  });
  readonly hBox = this.add(HBox, { centerX: 0, bottom: 40, space: 50 });
  readonly confirmBtn = this.hBox.add(ScaleButton, button);
  readonly confirmLab = this.confirmBtn.add(ConvertLabel, { ...caption, qvKey: '确定' });
  readonly cancelBtn = this.hBox.add(ScaleButton, button);
  readonly cancelLab = this.cancelBtn.add(ConvertLabel, { ...caption, qvKey: '取消' });

  constructor() {
    super();
    this.set({ width: 800, height: 350 });
  }
}

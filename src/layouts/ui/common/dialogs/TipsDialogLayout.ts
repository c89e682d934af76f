import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Dialog, HBox, Image, VBox } from '../../../../kit/index.ts';
import { bare, blueFrame, button, caption, inlay, text } from '../../../shared/frames.ts';

/** A question, with a warning if the answer costs something. */
export class TipsDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, ...bare });
  readonly textBox = this.add(Image, { ...inlay, left: 60, right: 60, top: 60, bottom: 150 });
  readonly texts = this.textBox.add(VBox, { left: 20, right: 20, centerY: 0, space: 12 });
  readonly infoLab = this.texts.add(ConvertLabel, { ...text, left: 0, right: 0, fontSize: 36, leading: 8 });
  readonly tipLab = this.texts.add(ConvertLabel, {
    ...text,
    left: 0,
    right: 0,
    fontSize: 30,
    color: '#ff1400',
    visible: false,
  });
  readonly hBox = this.add(HBox, { centerX: 0, bottom: 40, space: 150 });
  readonly confirmBtn = this.hBox.add(ScaleButton, button);
  readonly confirmLab = this.confirmBtn.add(ConvertLabel, { ...caption, qvKey: '确定' });
  readonly cancelBtn = this.hBox.add(ScaleButton, button);
  readonly cancelLab = this.cancelBtn.add(ConvertLabel, { ...caption, qvKey: '取消' });

  constructor() {
    super();
    this.set({ width: 900 });
    this.texts.onResize(() => (this.height = Math.max(400, this.texts.height + 250)));
  }
}

import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Dialog, Image } from '../../../../kit/index.ts';
import { blueFrame, button, caption, inlay, text } from '../../../shared/frames.ts';

/** A notice that the player confirms. */
export class ConfirmInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '提示', qvShowClose: false });
  readonly content = this.add(DialogContent);
  readonly textBox = this.content.add(Image, { ...inlay, left: 15, right: 15, top: 0, bottom: 100 });
  readonly infoLab = this.textBox.add(ConvertLabel, { ...text, left: 20, right: 20, centerY: 0, fontSize: 40, leading: 15 });
  readonly btn = this.content.add(ScaleButton, { ...button, height: 76, centerX: 0, bottom: 0 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '确定' });

  constructor() {
    super();
    this.set({ width: 900 });
    this.infoLab.onResize(() => (this.height = Math.max(500, this.infoLab.height + 250)));
  }
}

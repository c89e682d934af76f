import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, Panel } from '../../../../kit/index.ts';
import { bare, blueFrame, button, caption, inlay, text } from '../../../shared/frames.ts';

/** A message of the account service, such as why a server can't be entered. */
export class TestDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, ...bare });
  readonly textBox = this.add(Image, { ...inlay, left: 45, right: 45, top: 55, bottom: 157 });
  readonly panel = this.textBox.add(Panel, { centerX: 0, top: 20, height: 285, width: 780 });
  readonly infoLab = this.panel.add(ConvertLabel, { ...text, left: 15, right: 15, fontSize: 36, align: 'left', leading: 15 });
  readonly btn = this.add(ScaleButton, { ...button, centerX: 0, bottom: 48, skin: 'def/assets/preload/btn_yellow.png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '确定' });

  constructor() {
    super();
    this.set({ width: 900, height: 562 });
  }
}

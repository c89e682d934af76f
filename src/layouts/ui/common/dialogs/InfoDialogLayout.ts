import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Panel } from '../../../../kit/index.ts';
import { blueFrame, inlay, text } from '../../../shared/frames.ts';

/** Rules or a longer text, to scroll through. */
export class InfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '规则说明',
    qvTitleBgImg: 'def/assets/basic/bg_dialog_title_blue.png',
  });
  readonly content = this.add(DialogContent);
  readonly textBox = this.content.add(Image, { ...inlay, left: 15, right: 15, top: -10, bottom: 10 });
  readonly panel = this.textBox.add(Panel, { centerX: 0, width: 780, top: 15, bottom: 20 });
  readonly infoLab = this.panel.add(ConvertLabel, {
    ...text,
    left: 20,
    right: 20,
    top: 10,
    fontSize: 30,
    align: 'left',
    leading: 15,
  });
  /** Shows while there is more text below. */
  readonly moreImg = this.textBox.add(Image, {
    centerX: 0,
    bottom: -14,
    width: 40,
    height: 40,
    anchorX: 0.5,
    anchorY: 0.5,
    rotation: 90,
    skin: 'ic_home_arrow_png',
    mouseEnabled: false,
  });

  constructor() {
    super();
    this.set({ width: 900, height: 500 });
  }
}

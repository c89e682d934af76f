import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image, Label, List, Panel } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { blueFrame, button, caption } from '../../shared/frames.ts';
import { takenStamp } from '../../shared/takenStamp.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** An opened mail: its text on paper, and below it what came with it. */
export class MailsInfoDialogUI extends Dialog {
  readonly bg = this.add(DialogBox, { ...blueFrame, qvTitle: '邮件' });
  readonly content = this.add(DialogContent);
  readonly titleLab = this.content.add(Label, { centerX: 0, top: 0, fontSize: 42, color: '#ffefa5' });
  readonly timeLab = this.content.add(Label, { centerX: 0, top: 62, fontSize: 28, color: '#d3b98a' });

  readonly contentBox = this.content.add(Box, { left: 20, right: 20, top: 112, bottom: 165 });
  readonly infoBg = this.contentBox.add(Image, { ...fill, skin: 'def/assets/mail/bg_mail_info.png', sizeGrid: '40,40,40,40' });
  readonly panel = this.contentBox.add(Panel, { left: 45, right: 45, top: 40, bottom: 40 });
  readonly infoLab = this.panel.add(Label, { left: 0, right: 0, fontSize: 34, color: '#4f2d1b', leading: 16, wordWrap: true });

  readonly itemList = this.content.add(new List(PropItem), {
    centerX: 0,
    bottom: 150,
    width: 845,
    height: 0,
    repeatX: 5,
    spaceX: 5,
    spaceY: 5,
  });
  readonly stateImg = this.content.add(Image, { ...takenStamp, centerX: 0, bottom: 2 });
  readonly btn = this.content.add(ScaleButton, {
    ...button,
    centerX: 0,
    bottom: 30,
    skin: 'def/assets/preload/btn_yellow.png',
    visible: false,
  });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '领取' });

  constructor() {
    super();
    this.set({ width: 935, height: 1400 });
  }
}

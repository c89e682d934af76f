import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, List } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { MailItemUI } from './MailItemUI.ts';

/** The mailbox. */
export class MailsDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '邮件' });
  readonly content = this.add(DialogContent);
  readonly tips = this.content.add(ConvertLabel, { centerX: 0, top: 0, fontSize: 34, color: '#ffefa5' });
  readonly listBg = this.content.add(Image, { ...inlay, left: 0, right: 0, top: 58, bottom: 0 });
  readonly list = this.listBg.add(new List(MailItemUI), { centerX: 0, top: 15, bottom: 20, width: 800, spaceY: 10 });

  constructor() {
    super();
    this.set({ width: 900, height: 1400 });
  }
}

import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

/** A mail in the mailbox. */
export class MailItemUI extends Box {
  readonly btn = this.add(ScaleButton, {
    width: 800,
    height: 200,
    skin: 'def/assets/mail/bg_mail_item.png',
    qvClickScale: 0.96,
  });
  readonly iconBox = this.btn.add(Image, { left: 24, centerY: 0, width: 150, height: 150, skin: 'bg_prop_white_png' });
  readonly iconImg = this.iconBox.add(Image, { centerX: 0, centerY: 0, width: 120, height: 120 });
  readonly titleLab = this.btn.add(Label, { left: 205, centerY: -36, fontSize: 38 });
  readonly timeBox = this.btn.add(Image, {
    left: 198,
    bottom: 38,
    width: 380,
    height: 46,
    skin: 'def/assets/mail/bg_mail_item_time.png',
    sizeGrid: '0,20,0,20',
  });
  readonly timeLab = this.timeBox.add(Label, { centerX: 0, centerY: 0, fontSize: 28, color: '#f0e9de' });

  constructor() {
    super();
    this.set({ width: 800, height: 200 });
  }
}

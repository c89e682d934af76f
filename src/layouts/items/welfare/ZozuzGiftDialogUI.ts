import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Label } from '../../../kit/index.ts';
import { blueFrame, text } from '../../shared/frames.ts';

/** The present of the day's first login. */
export class ZozuzGiftDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '提示', qvShowTitle: false });
  readonly content = this.add(DialogContent);
  readonly titleLab = this.content.add(Label, { centerX: 0, top: 0, fontSize: 45, color: '#ffe9a8' });
  readonly tipLab = this.content.add(Label, { centerX: 0, top: 70, fontSize: 36, color: '#e3dcca' });
  readonly rewardsBox = this.content.add(HBox, { centerX: 0, top: 140, height: 158, space: 20 });
  readonly bottomLab = this.content.add(ConvertLabel, { ...text, centerX: 0, bottom: 14, fontSize: 34, qvKey: 'qv_zozuz_礼包' });

  constructor() {
    super();
    this.set({ width: 1000, height: 540 });
  }
}

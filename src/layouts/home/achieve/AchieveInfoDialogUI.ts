import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { AchieveInfoItemUI } from './AchieveInfoItemUI.ts';

/** The stages of one achievement. */
export class AchieveInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '成就详情' });
  readonly content = this.add(DialogContent);
  readonly list = this.content.add(new List(AchieveInfoItemUI), { centerX: 0, top: 0, bottom: 14, width: 908, spaceY: 40 });
  /** The rewards of a claim rise in this box, in front of everything. */
  readonly twBox = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Label, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { CopyExchageListItemUI } from './CopyExchageListItemUI.ts';

/** The dungeon's store. */
export class CopyExchangeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '积分兑换' });
  readonly content = this.add(DialogContent);
  readonly tipsLabel = this.content.add(Label, { centerX: 0, top: 4, fontSize: 36, color: '#ffde9a' });
  readonly list = this.content.add(new List(CopyExchageListItemUI), { centerX: 0, top: 70, bottom: 10, width: 800, spaceY: 10 });

  constructor() {
    super();
    this.set({ width: 900, height: 1300 });
  }
}

import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label, List } from '../../../kit/index.ts';
import { GoodItem } from '../../../ui/common/GoodItem.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';

export class StoreActivityExchangeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '积分兑换' });
  readonly creditLab = this.add(Label, { centerX: 0, top: 90, fontSize: 40, bold: true, color: '#ffdc39' });
  readonly content = this.add(Image, { ...inlay, centerX: 0, width: 924, top: 160, bottom: 40 });
  readonly list = this.content.add(new List(GoodItem), {
    centerX: 0,
    width: 880,
    top: 16,
    bottom: 16,
    repeatX: 3,
    spaceX: 20,
    spaceY: 16,
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

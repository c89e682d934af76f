import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Label, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { value } from '../members/parts.ts';
import { AllianceExchangeListItemUI } from './AllianceExchangeListItemUI.ts';

/** The alliance's store. */
export class AllianceExchangeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '贡献兑换' });
  readonly titleTipsLabel = this.add(Label, { ...value, centerX: 0, top: 82 });
  readonly list = this.add(new List(AllianceExchangeListItemUI), {
    centerX: 0,
    top: 150,
    bottom: 44,
    width: 890,
    repeatX: 3,
    spaceX: 25,
    spaceY: 25,
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

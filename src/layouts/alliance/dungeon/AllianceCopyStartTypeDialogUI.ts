import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { Fact } from '../members/parts.ts';
import { AllianceCopyStartTypeListItemUI } from './AllianceCopyStartTypeListItemUI.ts';

/** The choice of how to pay for opening a boss. */
export class AllianceCopyStartTypeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '开启副本' });
  readonly bossNameLabel = this.add(new Fact('开启副本', '#ffdc39'), { centerX: 0, top: 76 }).lab;
  readonly list = this.add(new List(AllianceCopyStartTypeListItemUI), { centerX: 0, top: 130, width: 880, height: 426 });

  constructor() {
    super();
    this.set({ width: 1000, height: 600 });
  }
}

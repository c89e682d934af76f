/*
 * Puts one question above a list of presents in a red frame.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, List } from '../../../kit/index.ts';
import { redFrame } from '../../shared/frames.ts';
import { light } from './looks.ts';
import { presentList, ProposeReqListItemUI } from './ProposeReqListItemUI.ts';

/** The choice of the present with which a proposal is accepted. */
export class ChoseMarriageTypeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...redFrame, qvTitle: '选择联姻方式' });
  readonly askLab = this.add(ConvertLabel, { ...light, centerX: 0, top: 94, qvKey: '请选择合适的联姻消耗方式：' });
  /**
   * `presentList` comes from the same module as the rows, so the list's layout is changed there,
   * together with the row it has to fit.
   */
  readonly choicePropList = this.add(new List(ProposeReqListItemUI), presentList);

  constructor() {
    super();
    this.set({ width: 1000, height: 620 });
  }
}

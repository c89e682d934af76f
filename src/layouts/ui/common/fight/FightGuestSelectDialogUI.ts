import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Dialog, List } from '../../../../kit/index.ts';
import { blueFrame, caption } from '../../../shared/frames.ts';
import { FightGuestSelectItemUI } from './FightGuestSelectItemUI.ts';

/** The choice of the hero who fights next. */
export class FightGuestSelectDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '门客选择' });
  readonly contentBox = this.add(DialogContent);
  readonly list = this.contentBox.add(new List(FightGuestSelectItemUI), {
    centerX: 0,
    top: 0,
    bottom: 150,
    width: 800,
    spaceY: 10,
  });
  readonly funBtn = this.contentBox.add(ScaleButton, {
    centerX: 0,
    bottom: 10,
    width: 303,
    height: 100,
    skin: 'btn_yellow_big_png',
  });
  readonly btnLab = this.funBtn.add(ConvertLabel, caption);

  constructor() {
    super();
    this.set({ width: 900, height: 1400 });
  }
}

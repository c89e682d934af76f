import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Label, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { PropGuestSelectItemUI } from './PropGuestSelectItemUI.ts';

/** The player's heroes, to use an item on one of them. */
export class PropGuestSelectDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '门客详情',
    qvTitleBgImg: 'def/assets/basic/bg_dialog_title_blue.png',
  });
  readonly contentBox = this.add(DialogContent);
  readonly leftTips = this.contentBox.add(Label, { left: 20, top: 14, fontSize: 34, color: '#ffffff' });
  readonly rightTips = this.contentBox.add(Label, {
    right: 20,
    top: 0,
    width: 470,
    height: 84,
    fontSize: 26,
    color: '#e3dcca',
    wordWrap: true,
    align: 'right',
    valign: 'middle',
  });
  readonly list = this.contentBox.add(new List(PropGuestSelectItemUI), {
    centerX: 0,
    top: 96,
    bottom: 20,
    width: 800,
    spaceY: 10,
  });

  constructor() {
    super();
    this.set({ width: 900, height: 1400 });
  }
}

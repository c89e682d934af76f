import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { SchoolSelectItemUI } from './SchoolSelectItemUI.ts';

const word = { fontSize: 27, color: '#ffe9a8' } as const;

/** The choice of the hero who studies on a seat, and what it will bring him. */
export class SchoolSelectDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '门客选择' });
  readonly content = this.add(DialogContent);
  readonly head = this.content.add(Image, { left: 0, right: 0, top: 0, height: 76, skin: 'def/assets/basic/bg_text_yellow.png' });
  readonly gainBox = this.head.add(HBox, { left: 18, centerY: 0 });
  readonly gainWord = this.gainBox.add(ConvertLabel, { ...word, qvKey: '预计收益', qvRightKey: '：' });
  readonly gainLab = this.gainBox.add(Label, { ...word, color: '#24ff00' });
  readonly timeLab = this.head.add(Label, { ...word, right: 18, centerY: 0 });
  readonly list = this.content.add(new List(SchoolSelectItemUI), { centerX: 0, top: 90, bottom: 10, width: 800, spaceY: 10 });

  constructor() {
    super();
    // With this height the name of the seventh hero can be seen, which shows that the list goes on.
    this.set({ width: 900, height: 1446 });
  }
}

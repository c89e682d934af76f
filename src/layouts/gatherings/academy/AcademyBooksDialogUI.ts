import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { AcademyBooksListItemUI } from './AcademyBooksListItemUI.ts';

/** The levels of the academy's great book, which cost academy experience. */
export class AcademyBooksDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitleBgImg: 'def/assets/basic/bg_dialog_title_blue.png',
    qvTitle: '翰林全书',
  });
  readonly content = this.add(DialogContent);
  readonly expBox = this.content.add(Image, { centerX: 0, top: 0, width: 649, height: 74, skin: 'bg_academy_book_exp_png' });
  readonly expLab = this.expBox.add(Label, { centerX: 0, centerY: -2, fontSize: 40, color: '#ffffff' });
  readonly list = this.content.add(new List(AcademyBooksListItemUI), { left: 20, right: 20, top: 90, bottom: 40, spaceY: 20 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

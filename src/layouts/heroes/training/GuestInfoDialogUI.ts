/*
 * Lists a hero's attributes in a red dialog, with a title band above the list. The rows are
 * GuestInfoDialogItemUI, and the code that opens the dialog supplies their data and the title.
 */
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label, List } from '../../../kit/index.ts';
import { redFrame, redInlay } from '../../shared/frames.ts';
import { GuestInfoDialogItemUI } from './GuestInfoDialogItemUI.ts';

/** A list of what each attribute of a hero consists of. */
export class GuestInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...redFrame, qvTitle: '属性详情' });
  readonly content = this.add(DialogContent);
  readonly listBg = this.content.add(Image, { ...redInlay, left: 0, right: 0, top: 86, bottom: 0 });
  readonly titleBox = this.content.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    height: 76,
    skin: 'def/assets/basic/bg_text_yellow.png',
  });
  readonly lab = this.titleBox.add(Label, { centerX: 0, centerY: 0, fontSize: 40, color: '#ffe9a8' });
  /**
   * A sibling of its background, not a child. Both start at 86, which is the band's 76 plus 10, so
   * they have to be moved together.
   */
  readonly list = this.content.add(new List(GuestInfoDialogItemUI), { centerX: 0, top: 86, bottom: 10, width: 900, spaceY: 8 });

  constructor() {
    super();
    this.set({ width: 1004, height: 1043 });
  }
}

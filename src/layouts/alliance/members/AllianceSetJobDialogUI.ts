/*
 * Provides a titled frame with an empty column in its middle, which the code that uses the dialog
 * fills.
 */
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, VBox } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';

/** The offices that a member can be given, one button below another. */
export class AllianceSetJobDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '职位变更',
    qvTitleBgImg: 'def/assets/basic/bg_dialog_title_blue.png',
  });
  readonly content = this.add(DialogContent);
  /**
   * Rows of 113, as in AllianceSetJobItemUI, need 143 each with the gap, so four take 542 of the
   * dialog's 700.
   */
  readonly btnVBox = this.content.add(VBox, { centerX: 0, centerY: 0, space: 30 });

  constructor() {
    super();
    this.set({ width: 800, height: 700 });
  }
}

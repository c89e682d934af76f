/*
 * Offers the heroes in a scrolling list, with the present number of heroes above it and the
 * condition for exile below. The rows are ExileSelectItemUI; their data and clicks are left to the
 * code that opens the dialog.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, List } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { ExileSelectItemUI } from './ExileSelectItemUI.ts';

/** The choice of the hero who goes into exile. */
export class ExileSelectDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '门客流放' });
  readonly content = this.add(DialogContent);
  /**
   * The number is part of the text, so a new count means setting the whole text again.
   */
  readonly countLab = this.content.add(ConvertLabel, {
    left: 20,
    top: 4,
    fontSize: 34,
    color: '#ffde9a',
    qvKey: '当前门客数量：31',
  });
  readonly listBox = this.content.add(Image, { ...inlay, left: 10, right: 10, top: 66, bottom: 80 });
  /**
   * As wide as a row, which is 800.
   */
  readonly list = this.listBox.add(new List(ExileSelectItemUI), { centerX: 0, top: 10, bottom: 10, width: 800, spaceY: 10 });
  readonly tipLab = this.content.add(ConvertLabel, {
    right: 20,
    bottom: 20,
    fontSize: 30,
    color: '#e3dcca',
    qvKey: '门客数量>30才可以进行流放',
  });

  constructor() {
    super();
    this.set({ width: 900, height: 1400 });
  }
}

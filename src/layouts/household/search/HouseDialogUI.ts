/*
 * Shows a scrolling list of people in a blue frame. The list takes the full height of the content,
 * and its width of 920 equals that of a `HouseInfoItemUI` row, so the two must change together.
 */
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { HouseInfoItemUI } from './HouseInfoItemUI.ts';

/** The people whom a visit to a place can meet. */
export class HouseDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, blueFrame);
  readonly content = this.add(DialogContent);
  readonly houseInfoList = this.content.add(new List(HouseInfoItemUI), {
    centerX: 0,
    top: 0,
    bottom: 0,
    width: 920,
    spaceY: 40,
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { GoldUI } from './GoldUI.ts';
import { RestaurantHoldItemUI } from './RestaurantHoldItemUI.ts';

/** The kinds of banquet to choose from. */
export class RestaurantHoldDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '举办宴会' });
  readonly content = this.add(DialogContent, { top: 60 });
  readonly goldLab = this.content.add(GoldUI, { left: 30, top: 0 }).lab;
  readonly list = this.content.add(new List(RestaurantHoldItemUI), { centerX: 0, top: 70, bottom: 20, width: 860, spaceY: 16 });

  constructor() {
    super();
    this.set({ width: 970, height: 960 });
  }
}

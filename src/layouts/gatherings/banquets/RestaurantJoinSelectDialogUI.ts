import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, List } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { GoldUI } from './GoldUI.ts';
import { RestaurantJoinSelectItemUI } from './RestaurantJoinSelectItemUI.ts';

/** The choice of the present for a banquet. */
export class RestaurantJoinSelectDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '赴宴方式' });
  readonly content = this.add(DialogContent, { top: 60 });
  readonly goldLab = this.content.add(GoldUI, { left: 30, top: 0 }).lab;
  readonly field = this.content.add(Image, { ...inlay, left: 8, right: 8, top: 64, bottom: 10 });
  readonly list = this.field.add(new List(RestaurantJoinSelectItemUI), {
    centerX: 0,
    top: 13,
    bottom: 13,
    width: 800,
    spaceY: 10,
  });

  constructor() {
    super();
    this.set({ width: 900, height: 1100 });
  }
}

import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, List, RichText } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { RestaurantHoldMsgItemUI } from './RestaurantHoldMsgItemUI.ts';

const head = { color: '#ffe9a8' } as const;

/** The guests who have come while the host was away. */
export class RestaurantHoldMsgDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '宴会消息' });
  readonly content = this.add(DialogContent);
  readonly html = this.content.add(RichText, { left: 50, right: 50, top: 14, wordWrap: true, leading: 10 });
  readonly field = this.content.add(Image, { ...inlay, left: 30, right: 30, top: 160, bottom: 30 });
  readonly heads = this.field.add(RestaurantHoldMsgItemUI, { centerX: 0, top: 6 });
  readonly list = this.field.add(new List(RestaurantHoldMsgItemUI), { centerX: 0, top: 84, bottom: 12, width: 830 });

  constructor() {
    super();
    this.set({ width: 980, height: 960 });
    this.heads.nameLab.set({ ...head, qvKey: '玩家昵称' });
    this.heads.scoreLab.set({ ...head, qvKey: '宴会分数' });
  }
}

import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, List, Tab, ViewStack } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { addEmptyText } from '../../shared/rowParts.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { RestaurantMSGEnemieItemUI, RestaurantMSGRecordItemUI } from './RestaurantMSGItemUI.ts';

const rows = { centerX: 0, top: 0, bottom: 0, width: 880, spaceY: 8 } as const;

/** The player's past banquets, and those who have spoilt them. */
export class RestaurantMSGDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '宴会消息' });
  readonly content = this.add(DialogContent);
  readonly btnTab = this.content.add(Tab, { left: 30, top: 0, space: 10 });
  readonly recordTab = this.btnTab.add(TabButtonUI);
  readonly enemieTab = this.btnTab.add(TabButtonUI);
  readonly field = this.content.add(Image, { ...inlay, left: 16, right: 16, top: 88, bottom: 16 });
  readonly viewStack = this.field.add(ViewStack, { left: 0, right: 0, top: 14, bottom: 14 });
  readonly recordList = this.viewStack.add(new List(RestaurantMSGRecordItemUI), rows);
  readonly enemieList = this.viewStack.add(new List(RestaurantMSGEnemieItemUI), rows);
  readonly tipLab = addEmptyText(this.field, '暂无相关信息', 'bg_restaurant_no_msg_png');

  constructor() {
    super();
    this.set({ width: 1000, height: 1300 });
    this.recordTab.lab.qvKey = '我的宴会';
    this.enemieTab.lab.qvKey = '仇人信息';
  }
}

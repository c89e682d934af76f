import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame, button, caption, inlay } from '../../shared/frames.ts';
import { FactUI } from '../../shared/FactUI.ts';
import { RestaurantExchangeItemUI } from './RestaurantExchangeItemUI.ts';

/** The shop in which banquet credit is spent. */
export class RestaurantExchangeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '积分兑换' });
  readonly content = this.add(DialogContent, { top: 70 });
  readonly head = this.content.add(Image, { left: 0, right: 0, top: 0, height: 70, skin: 'def/assets/basic/bg_text_yellow.png' });
  readonly fractionLabel = this.head.add(Label, { centerX: 0, centerY: 0, fontSize: 38, color: '#ffe9a8' });
  readonly list = this.content.add(new List(RestaurantExchangeItemUI), {
    centerX: 0,
    top: 84,
    bottom: 140,
    width: 860,
    repeatX: 3,
    spaceX: 10,
    spaceY: 10,
  });
  readonly bottomImg = this.content.add(Image, { ...inlay, left: 16, right: 16, bottom: 8, height: 132 });
  readonly wingRefreshLabel = this.content.add(new FactUI('元宝刷新'), { left: 44, bottom: 78 }).lab;
  readonly autoRefreshBox = this.content.add(new FactUI('自动刷新'), { left: 44, bottom: 28 });
  readonly autoRefreshLabel = this.autoRefreshBox.lab;
  readonly refreshBtn = this.content.add(ScaleButton, { ...button, right: 44, bottom: 28, skin: 'btn_yellow_png' });
  readonly refreshLab = this.refreshBtn.add(ConvertLabel, { ...caption, qvKey: '刷新' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, HBox, Image, Label, Panel } from '../../../kit/index.ts';
import { blueFrame, caption, inlay } from '../../shared/frames.ts';

const value = { left: 380, fontSize: 40, color: '#fff3cf' } as const;

/** The next place: its trader, and the possible rewards. */
export class TradeBuildInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvFont: 'trade' });
  readonly content = this.add(DialogContent);
  readonly iconBg = this.content.add(Image, { left: 30, top: 0, skin: 'def/assets/world/trade/bg_trade_place.png' });
  readonly iconImg = this.iconBg.add(Image, { centerX: 0, top: 8, width: 192, height: 180 });
  readonly intelligenceLabel = this.content.add(Label, { ...value, top: 55 });
  readonly coinLabel = this.content.add(Label, { ...value, top: 140 });

  readonly resBox = this.content.add(Image, { ...inlay, left: 20, right: 20, top: 270, height: 240 });
  readonly resLab = this.resBox.add(ConvertLabel, {
    left: 30,
    top: 22,
    fontSize: 34,
    color: '#ffe9a8',
    qvKey: '有概率获得以下道具',
    qvRightKey: '：',
  });
  readonly resPanel = this.resBox.add(Panel, { left: 20, right: 20, top: 74, height: 155, direction: 'x' });
  readonly resList = this.resPanel.add(HBox, { x: 12, y: 15, height: 125, space: 26 });

  readonly btn = this.content.add(ScaleButton, { centerX: 0, bottom: 16, skin: 'btn_yellow_big_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '进行通商' });

  constructor() {
    super();
    this.set({ width: 900, height: 760 });
  }
}

import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';

const ink = { fontSize: 36, color: '#5a2500' } as const;

/** A card that brings gold every day. Everything on it keeps its place when the card shrinks to a short screen. */
export class CardGiftPageUI extends Box {
  readonly bg = this.add(Image, {
    centerX: 0,
    bottom: 0,
    width: 1080,
    height: 1520,
    anchorX: 0.5,
    anchorY: 1,
    skin: 'def/assets/welfare/bg_welfare_year_card_bg.jpg',
  });
  readonly scene = this.add(Box, { centerX: 0, bottom: 0, width: 1080, height: 1520, anchorX: 0.5, anchorY: 1 });
  readonly contentBg = this.scene.add(Image, { centerX: 0, top: 160, width: 900, height: 1300 });
  readonly btn = this.contentBg.add(ScaleButton, { centerX: 0, bottom: 68, width: 238, height: 201 });
  readonly btnImg = this.btn.add(Image);
  readonly stateImg = this.contentBg.add(Image, { right: 30, top: 340, skin: 'zhs/assets/basic/gd_text_buy.png' });
  readonly timeBox = this.contentBg.add(HBox, { centerX: 0, bottom: 130 });
  readonly timeTipLab = this.timeBox.add(ConvertLabel, { ...ink, qvKey: '有效期至', qvRightKey: '：' });
  readonly timeLab = this.timeBox.add(Label, { ...ink, color: '#009933' });
  readonly tipLab = this.scene.add(ConvertLabel, {
    right: 160,
    bottom: 14,
    fontSize: 34,
    color: '#ffe9a8',
    stroke: 4,
    strokeColor: '#351e15',
  });
  readonly tipImg = this.contentBg.add(Image, { right: 0, top: 186, skin: 'zhs/assets/welfare/bg_welfare_card_tip_wx.png' });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
  }
}

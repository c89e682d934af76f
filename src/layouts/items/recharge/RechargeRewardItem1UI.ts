import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, VBox } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { takenStamp } from '../../shared/takenStamp.ts';

const text = { fontSize: 36, color: '#f0e9de' } as const;
const amount = { fontSize: 44, color: '#ffdc39' } as const;

/** A target for all recharging of an event, and the gold that comes back. */
export class RechargeRewardItem1UI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/recharge/reward/bg_recharge_reward_right2.png',
    sizeGrid: '60,60,60,60',
  });
  readonly titleImg = this.add(Image, { left: 0, top: 0, skin: 'def/assets/basic/bg_recharge_reward_item_title.png' });
  readonly titleLine = this.titleImg.add(HBox, { left: 50, centerY: -4, space: 20, align: 'middle' });
  readonly leftTitleLab = this.titleLine.add(Label, { ...text, text: '活动期间累计充值' });
  readonly titleLab = this.titleLine.add(Label, amount);
  readonly rightTitleLab = this.titleLine.add(Label, { ...text, text: '返利' });

  readonly lines = this.add(VBox, { left: 50, top: 130, space: 24 });
  readonly currentLine = this.lines.add(HBox, { align: 'middle', height: 50 });
  readonly currentTipLab = this.currentLine.add(Label, { ...text, text: '当前充值：' });
  readonly currentLab = this.currentLine.add(Label, { ...text, color: '#ff8a66' });
  readonly rewardLine = this.lines.add(HBox, { align: 'middle', height: 50, space: 8 });
  readonly rewardTipLab = this.rewardLine.add(Label, { ...text, text: '充值返利：' });
  readonly rewardImg = this.rewardLine.add(Image, { width: 62, height: 66, skin: 'def/assets/home/icon_wing.png' });
  readonly rewardLab = this.rewardLine.add(Label, amount);

  readonly btn = this.add(Box, { right: 50, bottom: 50, width: 303, height: 100 });
  readonly btnImg = this.btn.add(ScaleButton, { width: 303, height: 100, skin: 'btn_red_png' });
  readonly btnLab = this.btnImg.add(ConvertLabel, { ...caption, fontSize: 46, qvKey: '前往充值' });
  readonly stateImg = this.add(Image, { ...takenStamp, right: 93, bottom: 24 });

  constructor() {
    super();
    this.set({ centerX: 0, width: 980, height: 314 });
  }
}

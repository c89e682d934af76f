import { sounds } from '../../../app/sound.ts';
import { Box, Button, Image, Label, List, Panel, Tab, VBox, ViewStack } from '../../../kit/index.ts';
import { pageGrid } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { RechargeRewardItem1UI } from './RechargeRewardItem1UI.ts';

const fill = { left: 0, right: 0, top: 20, bottom: 20 } as const;
const line = { centerX: 0, fontSize: 30, color: '#f0e9de' } as const;

/** A tab whose caption is painted. */
class RewardTabUI extends Button {
  readonly itemLab = this.add(Image, { centerX: 0, centerY: 0, width: 210, height: 62 });
  readonly itemTip = this.add(Image, { right: 8, top: 4, skin: 'def/assets/basic/icon_red_point.png', visible: false });

  constructor() {
    super();
    this.set({ width: 263, height: 117, skin: 'def/assets/basic/btn_yellow_red.png' });
    this.stateNum = 2;
    this.onTap(() => sounds.click());
  }
}

export class RechargeRewardPageUI extends Box {
  readonly bgImg = this.add(Image, { width: 1080, height: 1920, skin: 'zhs/assets/recharge/reward/bg_recharge_reward.jpg' });
  readonly lowerArea = this.add(Image, {
    left: 0,
    right: 0,
    top: 300,
    bottom: 0,
    skin: 'def/assets/basic/bg_red.png',
    sizeGrid: pageGrid,
  });
  readonly headBox = this.add(Image, {
    left: 20,
    right: 20,
    top: 120,
    height: 160,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '10,10,20,10',
  });
  readonly lines = this.headBox.add(VBox, { centerX: 0, centerY: 0, width: 1000, space: 15 });
  readonly tipImg = this.lines.add(Image, { centerX: 0, height: 33 });
  readonly timeLab = this.lines.add(Label, line);
  readonly scoreLab = this.lines.add(Label, { ...line, color: '#ffdc39' });

  readonly btnTab = this.lowerArea.add(Tab, { centerX: 0, top: 41, space: 0 });
  readonly tabs = ['每日充值', '累计充值', '充值天数'].map((ariaLabel) => this.btnTab.add(RewardTabUI, { ariaLabel }));
  readonly content = this.lowerArea.add(Image, {
    left: 25,
    right: 25,
    top: 156,
    bottom: 30,
    skin: 'def/assets/basic/bg_content_red.png',
    sizeGrid: '10,10,20,10',
  });
  readonly viewStack = this.content.add(ViewStack, { left: 10, right: 10, top: 0, bottom: 0 });
  readonly panel0 = this.viewStack.add(Panel, fill);
  readonly vbox0 = this.panel0.add(VBox, { left: 0, right: 0, space: 20 });
  readonly list1 = this.viewStack.add(new List(RechargeRewardItem1UI), { ...fill, repeatX: 1, spaceY: 20 });
  readonly panel2 = this.viewStack.add(Panel, fill);
  readonly vbox2 = this.panel2.add(VBox, { left: 0, right: 0, space: 20 });
  readonly closeBtn = this.add(CloseBtnUI, { top: -20 });
}

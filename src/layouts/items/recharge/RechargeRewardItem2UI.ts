import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List, ProgressBar } from '../../../kit/index.ts';
import { bed, caption } from '../../shared/frames.ts';
import { takenStamp } from '../../shared/takenStamp.ts';

/** The place of a reward's icon. */
class RewardPlaceUI extends Box {
  constructor() {
    super();
    this.set({ width: 165, height: 165 });
  }
}

/** A target of recharging and its rewards. The row gets higher with more rewards. */
export class RechargeRewardItem2UI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_recharge_reward_item.png',
    sizeGrid: '120,60,60,60',
  });
  readonly titleImg = this.add(Image, { left: 0, top: 0, skin: 'def/assets/basic/bg_recharge_reward_item_title.png' });
  readonly titleLab = this.titleImg.add(Label, { left: 80, centerY: -4, fontSize: 36, color: '#ffe9a8' });
  readonly list = this.add(new List(RewardPlaceUI), {
    centerX: 0,
    top: 120,
    bottom: 150,
    width: 905,
    repeatX: 5,
    spaceX: 20,
    spaceY: 20,
    touchScroll: false,
  });

  readonly proBar = this.add(ProgressBar, {
    left: 40,
    bottom: 40,
    width: 568,
    height: 35,
    skin: 'def/assets/basic/bg_level_pb_blue.png',
    sizeGrid: '0,40,0,40',
  });
  readonly proBarValue = this.proBar.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 28,
    color: '#ffffff',
    bold: true,
  });
  readonly btn = this.add(Box, { right: 30, bottom: 26, width: 303, height: 100 });
  readonly btnImg = this.btn.add(ScaleButton, { width: 303, height: 100, skin: 'btn_red_png' });
  readonly btnLab = this.btnImg.add(ConvertLabel, { ...caption, fontSize: 46, qvKey: '前往充值' });
  readonly stateImg = this.add(Image, { ...takenStamp, right: 73, bottom: 0 });

  constructor() {
    super();
    bed(this.proBarValue);
    this.set({ centerX: 0, width: 980, height: 438 });
  }
}

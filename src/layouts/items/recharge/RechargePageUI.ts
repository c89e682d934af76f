import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image, Label, List, Tab, ViewStack } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { RedPageUI } from '../RedPageUI.ts';
import { PrivilegeItemUI } from './PrivilegeItemUI.ts';
import { RechargeItemUI } from './RechargeItemUI.ts';

const tab = { width: 263, height: 117 } as const;
const white = { fontSize: 38, color: '#f0e9de' } as const;

export class RechargePageUI extends Box {
  readonly frame = this.add(RedPageUI);
  /** Fills the space below the packs on a tall screen. */
  readonly hoardBox = this.add(Box, { left: 0, right: 0, top: 1660, bottom: 12 });
  readonly hoardImg = this.hoardBox.add(Image, {
    centerX: 0,
    bottom: 0,
    anchorX: 0.5,
    anchorY: 1,
    skin: 'def/assets/recharge/bg_recharge_hoard.png',
  });

  readonly vipPanel = this.add(Image, {
    centerX: 0,
    top: 200,
    width: 1038,
    height: 218,
    skin: 'def/assets/basic/bg_content_red.png',
    sizeGrid: '10,10,20,10',
  });
  readonly vipLine = this.vipPanel.add(HBox, { left: 44, top: 22, height: 58, space: 6, align: 'middle' });
  readonly curLabTip = this.vipLine.add(ConvertLabel, { ...white, qvKey: '当前等级', qvRightKey: '：' });
  readonly vip_bg = this.vipLine.add(Image, { width: 136, height: 58, skin: 'def/assets/recharge/bg_recharge_vip0.png' });
  readonly curVipLab = this.vip_bg.add(Label, { ...white, centerX: 0, centerY: -2 });
  readonly pbVip = this.vipPanel.add(TweenProgressBar, {
    centerX: 0,
    top: 94,
    width: 949,
    height: 51,
    skin: 'def/assets/recharge/bg_recharge_experience.png',
  });
  readonly pbVipLab = this.pbVip.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 32,
    color: '#ffffff',
    bold: true,
  });
  readonly nextLevelTipsLab = this.vipPanel.add(Label, { right: 44, bottom: 18, fontSize: 30, color: '#ffe9a8' });

  readonly btnTab = this.add(Tab, { left: 38, top: 431, space: 0 });
  readonly chargeTab = this.btnTab.add(TabButtonUI, tab);
  readonly vipTab = this.btnTab.add(TabButtonUI, tab);
  readonly wingG = this.add(Image, {
    right: 50,
    top: 463,
    width: 240,
    height: 47,
    skin: 'def/assets/basic/bg_resource.png',
    sizeGrid: '0,25,0,25',
  });
  readonly wingImg = this.wingG.add(Image, {
    left: -33,
    centerY: 0,
    width: 73,
    height: 77,
    skin: 'def/assets/home/icon_wing.png',
  });
  readonly wingLab = this.wingG.add(Label, { centerX: 14, centerY: 0, fontSize: 30, color: '#ffffff' });

  /** Paper behind the privileges of levels that aren't reached: these are written in grey, which can't be read on the red ground. */
  readonly sheetImg = this.add(Image, {
    left: 20,
    right: 20,
    top: 540,
    bottom: 20,
    skin: 'def/assets/recharge/bg_recharge_sheet.png',
    sizeGrid: '40,40,40,40',
    visible: false,
  });
  readonly viewStack = this.add(ViewStack, { left: 20, right: 20, top: 545, bottom: 50 });
  readonly rechargeList = this.viewStack.add(new List(RechargeItemUI), {
    centerX: 0,
    top: 0,
    bottom: 0,
    width: 982,
    repeatX: 2,
    spaceX: 10,
    spaceY: 20,
  });
  readonly privilegeList = this.viewStack.add(new List(PrivilegeItemUI), {
    centerX: 0,
    top: 20,
    bottom: 0,
    width: 980,
    repeatX: 1,
    spaceY: 20,
  });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.frame.titleImg.skin = 'zhs/assets/recharge/bg_recharge_title.png';
    this.chargeTab.lab.qvKey = '充值';
    this.vipTab.lab.qvKey = 'VIP特权';
    bed(this.pbVipLab);
    this.pbVip.qvIsOnlyAdd = true;
    this.hoardBox.onResize(() => {
      const share = this.hoardBox.height / this.hoardImg.height;
      this.hoardImg.set({ scale: Math.min(1, share), visible: share > 0.5 });
    });
  }
}

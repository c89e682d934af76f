import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List, Tab, ViewStack } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { RedPageUI } from '../RedPageUI.ts';
import { StoreNormalItemUI } from './StoreNormalItemUI.ts';
import { StoreSpecialItemUI } from './StoreSpecialItemUI.ts';

const tab = { width: 300, height: 117 } as const;
const list = { left: 0, right: 0, top: 0, bottom: 0, repeatX: 1 } as const;

export class StorePageUI extends Box {
  readonly frame = this.add(RedPageUI);
  readonly timeBox = this.add(Image, {
    left: 40,
    top: 120,
    width: 278,
    height: 38,
    skin: 'def/assets/store/bg_store_time.png',
    visible: false,
  });
  readonly timeLab = this.timeBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 26, color: '#f0e9de' });

  readonly content = this.add(Image, {
    left: 25,
    right: 25,
    top: 325,
    bottom: 80,
    skin: 'def/assets/basic/bg_content_red.png',
    sizeGrid: '10,10,20,10',
  });
  readonly btnTab = this.add(Tab, { left: 30, top: 210, space: 0 });
  readonly normalBtn = this.btnTab.add(TabButtonUI, tab);
  readonly specialBtn = this.btnTab.add(TabButtonUI, tab);

  readonly wingG = this.add(Box, { right: 120, top: 240, width: 320, height: 77 });
  readonly wingBg = this.wingG.add(Image, {
    left: 36,
    right: 26,
    centerY: 0,
    height: 47,
    skin: 'def/assets/basic/bg_resource.png',
    sizeGrid: '0,25,0,25',
  });
  readonly wingImg = this.wingG.add(Image, { left: 0, centerY: 0, width: 73, height: 77, skin: 'def/assets/home/icon_wing.png' });
  readonly wingLab = this.wingG.add(Label, { centerX: 6, centerY: 0, fontSize: 38, color: '#ffffff' });
  readonly addBtn = this.wingG.add(Box, { right: 0, centerY: 0, width: 52, height: 55 });
  readonly addImg = this.addBtn.add(ScaleButton, {
    width: 52,
    height: 55,
    skin: 'def/assets/basic/btn_add.png',
    ariaLabel: '充值',
  });

  readonly listView = this.add(ViewStack, { centerX: 0, top: 350, bottom: 105, width: 1000 });
  readonly normalList = this.listView.add(new List(StoreNormalItemUI), { ...list, spaceY: 20 });
  readonly specialList = this.listView.add(new List(StoreSpecialItemUI), { ...list, spaceY: 30 });
  readonly tipLab = this.add(ConvertLabel, {
    centerX: 0,
    centerY: 100,
    fontSize: 38,
    color: '#e3dcca',
    qvKey: '暂无特惠礼包活动 请等待官方开启',
    visible: false,
  });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.frame.titleImg.skin = 'zhs/assets/store/bg_store_title.png';
    this.normalBtn.lab.qvKey = '单品限购';
    this.specialBtn.lab.qvKey = '优惠礼包';
  }
}

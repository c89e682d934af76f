import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label, List, Tab, ViewStack } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { StoreHouseListItemUI } from './StoreHouseListItemUI.ts';
import { StoreListItemUI } from './StoreListItemUI.ts';

const rows = { centerX: 0, width: 900, top: 12, bottom: 12, spaceY: 12 } as const;

export class StoreActivityStoreDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '活动道具' });
  readonly tabbar = this.add(Tab, { left: 44, top: 84, space: 10 });
  readonly storeTab = this.tabbar.add(TabButtonUI);
  readonly houseTab = this.tabbar.add(TabButtonUI);
  readonly goldBox = this.add(Image, {
    right: 60,
    top: 106,
    width: 266,
    height: 47,
    skin: 'bg_resource_png',
    sizeGrid: '0,25,0,25',
  });
  readonly goldIcon = this.goldBox.add(Image, { x: -14, centerY: 0, width: 58, height: 58, skin: 'item_19900_small_png' });
  readonly goldLab = this.goldBox.add(Label, { centerX: 20, centerY: 0, fontSize: 32 });
  readonly content = this.add(Image, { ...inlay, centerX: 0, width: 924, top: 174, bottom: 40 });
  readonly viewStack = this.content.add(ViewStack, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly storeList = this.viewStack.add(new List(StoreListItemUI), rows);
  readonly houseList = this.viewStack.add(new List(StoreHouseListItemUI), rows);
  readonly emptyLab = this.houseList.add(ConvertLabel, {
    centerX: 0,
    top: 520,
    fontSize: 36,
    color: '#c8c8c8',
    qvKey: '暂无道具',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    this.storeTab.lab.qvKey = '商店';
    this.houseTab.lab.qvKey = '仓库';
  }
}

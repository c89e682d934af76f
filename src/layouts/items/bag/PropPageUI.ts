import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, List, Tab, ViewStack } from '../../../kit/index.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { PropItemUI } from '../../ui/common/PropItemUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { PropCellUI } from './PropCellUI.ts';
import { PropMergeListItemUI } from './PropMergeListItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const grid = { top: 20, bottom: 20, centerX: 0, width: 988, repeatX: 5, spaceX: 40, spaceY: 20 } as const;
const line = { fontSize: 36, color: '#f0e9de', leading: 12 } as const;
const button = { bottom: 60, width: 219, height: 86, skin: 'btn_yellow_png' } as const;
const caption = { centerX: 0, centerY: -3, fontSize: 38, font: 'button_font' } as const;

export class PropPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);

  readonly btnTab = this.add(Tab, { left: 30, top: 197, space: 10 });
  readonly item0 = this.btnTab.add(TabButtonUI);
  readonly item1 = this.btnTab.add(TabButtonUI);
  readonly item2 = this.btnTab.add(TabButtonUI);
  readonly mergeTipImg = this.item1.tipImg;

  readonly collectionBox = this.add(Image, {
    left: 25,
    right: 25,
    top: 290,
    bottom: 621,
    skin: 'def/assets/basic/bg_content_blue.png',
    sizeGrid: '10,10,20,10',
  });
  readonly viewStack = this.collectionBox.add(ViewStack, fill);
  readonly propList = this.viewStack.add(new List(PropCellUI), grid);
  readonly mergeList = this.viewStack.add(new List(PropMergeListItemUI), { ...grid, repeatX: 3, spaceX: 47 });
  readonly fashionList = this.viewStack.add(new List(PropCellUI), grid);

  readonly infoBox = this.add(Image, {
    left: 25,
    right: 25,
    bottom: 30,
    height: 570,
    skin: 'def/assets/prop/bg_prop_info.png',
    sizeGrid: '40,40,40,40',
  });
  readonly detailProp = this.infoBox.add(PropItemUI, { left: 60, top: 60, scale: 1.4, mouseEnabled: false });
  readonly titleBox = this.infoBox.add(HBox, { left: 330, top: 58, space: 14, align: 'bottom' });
  readonly propNameLabel = this.titleBox.add(Label, { fontSize: 46, color: '#ffe9a8' });
  readonly countLabel = this.titleBox.add(Label, { fontSize: 34, color: '#24ff00' });
  readonly effectBox = this.infoBox.add(HBox, { left: 345, top: 146, align: 'top' });
  readonly propEffectTipsLabel = this.effectBox.add(Label, line);
  readonly propEffectLabel = this.effectBox.add(Label, { ...line, width: 400, wordWrap: true });
  readonly timeBox = this.infoBox.add(HBox, { left: 345, top: 320 });
  readonly fashionTimeTipsLabel = this.timeBox.add(ConvertLabel, { ...line, qvKey: '到期时间', qvRightKey: '：' });
  readonly fashiontimeLabel = this.timeBox.add(Label, { ...line, color: '#24ff00' });
  readonly nonePropDescLab = this.infoBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 40,
    color: '#d3b98a',
    qvKey: '暂无可使用道具',
  });
  readonly useBtn = this.infoBox.add(ScaleButton, button);
  readonly useBtnLab = this.useBtn.add(ConvertLabel, caption);
  readonly setSlogonBtn = this.infoBox.add(ScaleButton, { ...button, right: 150, skin: 'btn_blue_png', visible: false });
  readonly setSlogonLab = this.setSlogonBtn.add(ConvertLabel, { ...caption, fontSize: 34, qvKey: '设置宣言' });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.item0.lab.qvKey = '道具';
    this.item1.lab.qvKey = '合成';
    this.item2.lab.qvKey = '时装';
  }
}

import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, CheckBox, HBox, Image, Label, List, Tab, ViewStack } from '../../../kit/index.ts';
import { FullRedDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FieldSceneryUI } from '../../shared/SceneryUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { NoMarriedWifeItemUI } from './NoMarriedWifeItemUI.ts';
import { WifeItemUI } from './WifeItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const list = { centerX: 0, top: 15, width: 1000, spaceY: 20 } as const;

export class WivesPageUI extends Box {
  readonly dialog = this.add(FullRedDialogUI);
  readonly btnTab = this.add(Tab, { left: 30, top: 197, space: 10 });
  readonly item0 = this.btnTab.add(TabButtonUI);
  readonly item1 = this.btnTab.add(TabButtonUI);

  readonly content = this.add(Image, {
    left: 25,
    right: 25,
    top: 290,
    bottom: 30,
    skin: 'def/assets/basic/bg_content_red.png',
    sizeGrid: '20,20,20,20',
  });
  readonly scenery = this.content.add(FieldSceneryUI, { skin: 'def/assets/wives/bg_wives_list.jpg' });
  readonly viewStack = this.content.add(ViewStack, fill);
  readonly marriedBox = this.viewStack.add(Box, fill);
  readonly wifeList = this.marriedBox.add(new List(WifeItemUI), { ...list, bottom: 170 });
  readonly noMarriedWifeList = this.viewStack.add(new List(NoMarriedWifeItemUI), { ...list, bottom: 15 });

  readonly nobodyLab = this.content.add(ConvertLabel, {
    centerX: 0,
    top: 180,
    fontSize: 40,
    color: '#fff3cf',
    qvKey: '天下红颜，尽在府中',
  });

  readonly bar = this.marriedBox.add(Box, { left: 6, right: 6, bottom: 6, height: 156, color: 'rgb(29 15 11 / .72)' });
  readonly energyLab = this.marriedBox.add(Label, { left: 40, bottom: 62, fontSize: 36, color: '#fff3cf' });
  readonly btn = this.marriedBox.add(Box, { centerX: 0, bottom: 34, width: 303, height: 100 });
  readonly btnImg = this.btn.add(ScaleButton, { ...fill, skin: 'btn_yellow_big_png' });
  readonly btnLab = this.btnImg.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 42,
    font: 'button_font',
    qvKey: '随机传唤',
  });
  readonly tipLab = this.marriedBox.add(ConvertLabel, {
    right: 22,
    bottom: 66,
    fontSize: 28,
    color: '#ffdc39',
    qvKey: '*VIP3解锁一键传唤',
  });
  readonly oneKeyBox = this.marriedBox.add(HBox, { right: 34, bottom: 52, space: 14, align: 'middle', visible: false });
  readonly oneKeyLabel = this.oneKeyBox.add(ConvertLabel, { fontSize: 34, color: '#fff3cf', qvKey: '一键传唤' });
  readonly oneKeyCheckBox = this.oneKeyBox.add(CheckBox, {
    width: 64,
    height: 64,
    skin: 'def/assets/world/setting/cb_setting.png',
    ariaLabel: '一键传唤',
  });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.oneKeyCheckBox.answerFor(this.oneKeyBox);
    this.item0.lab.qvKey = '已迎娶';
    this.item1.lab.qvKey = '未迎娶';
  }
}

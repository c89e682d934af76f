import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { CheckBox, Dialog, HBox, Image, Label, List } from '../../../../kit/index.ts';
import { blueFrame, field, inlay } from '../../../shared/frames.ts';
import { addValue } from '../../../shared/rowParts.ts';
import { plain } from '../parts.ts';
import { StrengthBarUI } from '../StrengthBarUI.ts';
import { YamunStoreItemUI } from './YamunStoreItemUI.ts';

const purse = { ...field, top: 92, width: 300, height: 62 } as const;
const coin = { left: -14, centerY: 0, height: 68 } as const;
const amount = { centerX: 14, centerY: 0, fontSize: 34, color: '#ffffff' } as const;

/** The shop for boosts that last for one battle, and the hero's present values. */
export class YamunStoreDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '临时属性' });
  readonly coinBox = this.add(Image, { ...purse, centerX: -190 });
  readonly coinImg = this.coinBox.add(Image, { ...coin, width: 72, skin: 'icon_wing_png' });
  readonly coinLab = this.coinBox.add(Label, amount);
  readonly grainBox = this.add(Image, { ...purse, centerX: 190 });
  readonly grainImg = this.grainBox.add(Image, { ...coin, width: 68, skin: 'gd_icon_dan_png' });
  readonly grainLab = this.grainBox.add(Label, amount);

  readonly listBox = this.add(Image, { ...inlay, left: 40, right: 40, top: 180, height: 614 });
  readonly list = this.listBox.add(new List(YamunStoreItemUI), { centerX: 0, width: 856, top: 12, bottom: 12, spaceY: 10 });

  readonly heroBox = this.add(Image, { ...field, left: 40, right: 40, top: 810, height: 180 });
  readonly attackNumLab = addValue(this.heroBox, '攻击加成', { left: 50, top: 32 }, 34);
  readonly skillNumLab = addValue(this.heroBox, '技能加成', { left: 480, top: 32 }, 34);
  readonly pbTitleLab = this.heroBox.add(ConvertLabel, {
    left: 50,
    top: 108,
    fontSize: 34,
    color: plain,
    qvKey: '血量',
    qvRightKey: '：',
  });
  readonly pb = this.heroBox.add(StrengthBarUI, { left: 160, right: 50, top: 100 });

  readonly checkHBox = this.add(HBox, { centerX: 0, bottom: 50, space: 20, align: 'middle' });
  readonly tipLab = this.checkHBox.add(ConvertLabel, { fontSize: 34, color: plain, qvKey: '隐藏临时属性加成' });
  readonly checkBox = this.checkHBox.add(CheckBox, {
    width: 64,
    height: 64,
    skin: 'def/assets/world/setting/cb_setting.png',
    ariaLabel: '隐藏临时属性加成',
  });

  constructor() {
    super();
    this.set({ width: 960, height: 1130 });
  }
}

import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, CheckBox, HBox, Image, Label, Panel } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';

const word = { fontSize: 34, color: '#e3dcca', qvRightKey: '：' } as const;
const value = { fontSize: 34, color: '#24ff00' } as const;

/** The prison: the row of all prisoners, and the one who is being questioned. */
export class CellPageUI extends Box {
  // Aligned to the bottom like the prisoner, who kneels on the straw in the picture.
  readonly bg = this.add(Image, { centerX: 0, bottom: 0, skin: 'bg_cell_jpg' });
  readonly titleImg = this.add(Image, { centerX: 0, top: 60, skin: 'bg_cell_title_png' });

  readonly keepingBox = this.add(Box, { left: 0, right: 0, top: 170, height: 240, color: 'rgb(20 12 10 / .5)' });
  readonly #heading = this.keepingBox.add(HBox, { left: 40, top: 16 });
  readonly keepingWord = this.#heading.add(ConvertLabel, { ...word, qvKey: '收押犯人' });
  readonly keepingCountLabel = this.#heading.add(Label, value);
  readonly panel = this.keepingBox.add(Panel, { left: 40, right: 40, top: 74, height: 156, direction: 'x' });
  readonly keepingPrisonersBox = this.panel.add(HBox);

  readonly emptyBox = this.add(Image, {
    centerX: 0,
    bottom: 880,
    width: 1000,
    height: 90,
    skin: 'def/assets/basic/bg_text_yellow.png',
  });
  readonly emptyLab = this.emptyBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 36,
    color: '#ffe9a8',
    qvKey: '牢中暂无待审的犯人，继续征战关卡，自有要犯落网',
  });

  readonly prisonerBox = this.add(ScaleButton, {
    centerX: 0,
    bottom: 380,
    width: 580,
    height: 722,
    qvClickScale: 0.97,
    ariaLabel: '问话',
  });
  readonly prisonerImg = this.prisonerBox.add(Image, { centerX: 0, bottom: 0 });
  readonly punishTipsBox = this.add(Image, {
    centerX: 60,
    height: 86,
    skin: 'bg_home_tips_png',
    sizeGrid: '0,56,0,56',
    mouseEnabled: false,
  });
  readonly tailImg = this.punishTipsBox.add(Image, {
    centerX: -60,
    bottom: -16,
    width: 36,
    height: 30,
    skin: 'bg_home_tips_tail_png',
  });
  readonly prisionerTipsLabel = this.punishTipsBox.add(ConvertLabel, {
    centerX: 0,
    centerY: -4,
    fontSize: 34,
    color: '#ffffff',
  });

  readonly infoBox = this.add(Box, { centerX: 0, bottom: 225, width: 600, height: 140 });
  readonly prisonerNameLabel = this.infoBox.add(Label, {
    centerX: 0,
    top: 10,
    fontSize: 38,
    color: '#ffde9a',
    stroke: 4,
    strokeColor: '#2a1512',
  });
  readonly healthPb = this.infoBox.add(TweenProgressBar, {
    centerX: 0,
    bottom: 20,
    width: 600,
    height: 44,
    skin: 'gd_pb_rect_red_png',
  });
  readonly leftHealthLabel = this.healthPb.add(Label, {
    centerX: 0,
    centerY: -1,
    fontSize: 30,
    stroke: 7,
    strokeColor: '#3a0f0f',
  });

  readonly bottomBox = this.add(Box, { left: 0, right: 0, bottom: 0, height: 200, color: 'rgb(20 12 10 / .75)' });
  readonly #fame = this.bottomBox.add(HBox, { left: 60, top: 34 });
  readonly curFameWord = this.#fame.add(ConvertLabel, { ...word, qvKey: '当前名望' });
  readonly curFameLabel = this.#fame.add(Label, value);
  readonly #produce = this.bottomBox.add(HBox, { left: 60, top: 90 });
  readonly dailyProduceWord = this.#produce.add(ConvertLabel, { ...word, qvKey: '每日产出' });
  readonly dailyProduceLab = this.#produce.add(Label, value);
  readonly tipLabel = this.bottomBox.add(ConvertLabel, { left: 60, top: 146, fontSize: 28, color: '#b9a98c' });
  readonly oneKeyBox = this.bottomBox.add(HBox, { right: 60, top: 50, height: 70, space: 16, align: 'middle' });
  readonly oneKeyLabel = this.oneKeyBox.add(ConvertLabel, { ...word, qvRightKey: '', qvKey: '一键惩罚' });
  readonly oneKeyCheckBox = this.oneKeyBox.add(CheckBox, {
    width: 64,
    height: 64,
    skin: 'def/assets/world/setting/cb_setting.png',
    ariaLabel: '一键惩罚',
  });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    bed(this.leftHealthLabel);
  }
}

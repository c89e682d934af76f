/*
 * Asks for confirmation with the hero's icon and name, three rules about exile and two buttons.
 * The rules stand in a column in which the long ones wrap; the first is a row of two labels, since
 * its second half is red. The owner puts in the hero and listens to the buttons.
 */
import { Color } from '../../../app/constants.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Image, VBox } from '../../../kit/index.ts';
import { blueFrame, field, inlay } from '../../shared/frames.ts';
import { addButton } from '../../shared/rowParts.ts';

const rule = { fontSize: 32, color: '#e3dcca' } as const;
/**
 * Wrapping needs the fixed width. The bed is 900 - 50 - 50 = 800 wide, so 740 leaves 30 at either
 * side.
 */
const long = { ...rule, width: 740, wordWrap: true } as const;

/** Asks once more before a hero goes into exile. */
export class ExileSelectConfirmDialogUI extends Dialog {
  /**
   * The frame's own close button is turned off, which leaves the answer to the two buttons at the
   * bottom.
   */
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '门客流放', qvShowClose: false });
  readonly iconBed = this.add(Image, { ...field, centerX: 0, top: 90, width: 170, height: 170 });
  readonly iconBox = this.iconBed.add(Image, { centerX: 0, centerY: 0, width: 150, height: 150, skin: 'icon_cell_unknown_png' });
  readonly nameLab = this.add(ConvertLabel, { centerX: 0, top: 274, fontSize: 36, color: '#ff9129', qvKey: '门客XXX' });

  readonly ruleBed = this.add(Image, { ...inlay, left: 50, right: 50, top: 340, height: 330 });
  readonly ruleBox = this.ruleBed.add(VBox, { left: 30, top: 26, space: 16 });
  readonly ruleTitleLab = this.ruleBox.add(ConvertLabel, { ...rule, color: '#ffde9a', qvKey: '流放规则', qvRightKey: '：' });
  /**
   * Must be declared before its two labels, because their initializers add to it.
   */
  readonly #first = this.ruleBox.add(HBox);
  readonly timeLab = this.#first.add(ConvertLabel, { ...rule, qvKey: '1.流放时长：100天' });
  readonly costLab = this.#first.add(ConvertLabel, {
    ...rule,
    color: Color.red,
    qvLeftKey: '（',
    qvKey: '中途召回需消耗元宝',
    qvRightKey: '）',
  });
  readonly absenceLab = this.ruleBox.add(ConvertLabel, {
    ...long,
    qvKey: '2.流放门客将不会在书院、衙门、盟战、副本、关卡boss中出现/使用',
  });
  readonly powerLab = this.ruleBox.add(ConvertLabel, { ...long, qvKey: '3.流放门客将不会降低势力' });

  readonly questionLab = this.add(ConvertLabel, {
    centerX: 0,
    top: 700,
    fontSize: 38,
    color: '#fff3cf',
    qvKey: '是否确定流放该门客？',
  });
  readonly okBtn = addButton(this, '确定', { centerX: -170, bottom: 60, skin: 'btn_red_png' });
  readonly cancelBtn = addButton(this, '取消', { centerX: 170, bottom: 60 });

  constructor() {
    super();
    this.set({ width: 900, height: 940 });
  }
}

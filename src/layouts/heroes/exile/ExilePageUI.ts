/*
 * Fills the screen with the exile scene: the title and the exit on top, the count of places with a
 * button to add more, the list of places, and the panel of rules at the bottom. The conditions and
 * the duration are fixed texts set here, while the count, the list, the rule text and the recall
 * price are left to the code that opens the page.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List } from '../../../kit/index.ts';
import { field } from '../../shared/frames.ts';
import { addValue } from '../../shared/rowParts.ts';
import { ExileItemUI } from './ExileItemUI.ts';

const line = (top: number) => ({ left: 60, top });

/** The places in exile, over its rules. */
export class ExilePageUI extends Box {
  readonly titleImg = this.add(Image, { centerX: 0, top: 20, skin: 'zhs/assets/world/exile/text_exile_title.png' });
  readonly closeBtn = this.add(ScaleButton, { right: 20, top: 20, skin: 'btn_exit_png', ariaLabel: '退出' });
  readonly countBox = this.add(Image, { ...field, left: 20, top: 30, width: 260, height: 70 });
  readonly countLab = this.countBox.add(Label, { left: 24, centerY: 0, fontSize: 34, color: '#ffe9a8', text: '0/0' });
  readonly addBtn = this.countBox.add(ScaleButton, {
    right: 0,
    centerY: 0,
    width: 70,
    height: 74,
    skin: 'btn_add_png',
    ariaLabel: '扩展席位',
  });
  /**
   * The width fits two items of 400 with 80 between them. The bottom of 520 keeps the list 20
   * above the panel of rules, which is 500 high.
   */
  readonly list = this.add(new List(ExileItemUI), { centerX: 0, top: 200, bottom: 520, width: 880, spaceX: 80, spaceY: 30 });

  readonly ruleBox = this.add(Box, { left: 0, right: 0, bottom: 0, height: 500, color: 'rgb(20 12 10 / .78)' });
  readonly ruleTitleLab = this.ruleBox.add(ConvertLabel, {
    centerX: 0,
    top: 20,
    fontSize: 40,
    color: '#ffde9a',
    qvKey: '规则说明',
  });
  /**
   * The helper returns the label of the value, not that of the caption, so the constructor can set
   * its text.
   */
  readonly conditionLab = addValue(this.ruleBox, '流放条件', line(95), 34);
  /** This text has room for three lines. */
  readonly ruleLab = addValue(this.ruleBox, '流放规则', line(155), 34);
  /**
   * Starts 190 below the rule text, where the other lines are 60 apart.
   */
  readonly timeLab = addValue(this.ruleBox, '流放时间', line(345), 34);
  readonly costLab = addValue(this.ruleBox, '召回消耗', line(405), 34);

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/world/exile/bg_exile_success.jpg' });
    this.conditionLab.qvKey = '门客数>30';
    this.timeLab.qvKey = '100天';
  }
}

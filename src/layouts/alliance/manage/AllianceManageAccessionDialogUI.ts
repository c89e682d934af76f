/*
 * Lays out a dialog of 1000 by 1400: the join setting at the top, a well with the rows in the
 * middle, and an empty label beside a button at the bottom. The field initialisers run in order
 * right after super(), so a parent must be declared above its children. Values and click handlers
 * come from the code that uses the dialog.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { CheckBox, Dialog, HBox, Label, List } from '../../../kit/index.ts';
import { blueFrame, caption } from '../../shared/frames.ts';
import { AllianceManageAccessionListItemUI } from './AllianceManageAccessionListItemUI.ts';
import { nobody, redButton, tick, value, Well, word } from '../members/parts.ts';

/** The applicants for the alliance, and the setting whether anybody may join without asking. */
export class AllianceManageAccessionDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '入盟申请' });
  readonly #door = this.add(HBox, { centerX: 0, top: 84, space: 12, align: 'middle' });
  readonly allowLab = this.#door.add(ConvertLabel, { ...word, qvKey: '允许其他玩家随意加入', qvRightKey: '：' });
  readonly allowRandomJoinCheckBox = this.#door.add(CheckBox, { ...tick, ariaLabel: '允许其他玩家随意加入' });
  readonly panel = this.add(Well, { left: 38, right: 38, top: 170, bottom: 176 });
  /**
   * The list is as wide as one row, 900. Its height is 1400 - 170 - 176 - 28 = 1026, so three rows
   * of 270 with gaps of 25 (860) fit whole and a fourth is cut off.
   */
  readonly list = this.panel.add(new List(AllianceManageAccessionListItemUI), {
    centerX: 0,
    width: 900,
    top: 14,
    bottom: 14,
    spaceY: 25,
  });
  /**
   * Hidden at first through `nobody`, so an empty list shows nothing until the caller makes this
   * visible.
   */
  readonly emptyLab = this.panel.add(ConvertLabel, { ...nobody, qvKey: '暂无申请' });
  readonly numLab = this.add(Label, { ...value, left: 80, bottom: 88 });
  readonly rejectAllBtn = this.add(ScaleButton, { ...redButton, right: 70, bottom: 52 });
  readonly rejectAllLab = this.rejectAllBtn.add(ConvertLabel, { ...caption, qvKey: '一键拒绝' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}

/*
 * Arranges the alliance's fortune above a list of candidates, with two empty lines below the list
 * for the conditions. It checks none of these conditions itself; the code that uses it fills the
 * rows and labels and shows `emptyLab` if nobody qualifies.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Label, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { AllianceManageAttornListItemUI } from './AllianceManageAttornListItemUI.ts';
import { Fact, nobody, value, Well } from '../members/parts.ts';

/** The members who can become president, and the conditions. */
export class AllianceManageAttornDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '盟主转让' });
  /**
   * The position belongs to the whole Fact, but the field holds its value label, so moving
   * `fortuneLab` wouldn't move the caption.
   */
  readonly fortuneLab = this.add(new Fact('联盟财富', '#51ff00'), { centerX: 0, top: 90 }).lab;
  readonly panel = this.add(Well, { left: 40, right: 40, top: 154, bottom: 200 });
  /**
   * The height is 1300 - 154 - 200 - 28 = 918. Two rows of 375 with a gap of 25 take 775, so the
   * third is cut off.
   */
  readonly list = this.panel.add(new List(AllianceManageAttornListItemUI), {
    centerX: 0,
    width: 890,
    top: 14,
    bottom: 14,
    spaceY: 25,
  });
  readonly emptyLab = this.panel.add(ConvertLabel, { ...nobody, qvKey: '暂无可转让的成员' });
  readonly needFortuneLab = this.add(Label, { ...value, left: 80, bottom: 132 });
  readonly needInfoLab = this.add(Label, { ...value, left: 80, bottom: 70 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1300 });
  }
}

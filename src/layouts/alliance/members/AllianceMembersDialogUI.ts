/*
 * Shows a line of text, the list of members and a button at the bottom that can be switched off.
 * `hasExit` settles both the button and the height of the list, so it has to be set before the
 * dialog has its final layout.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Label, List } from '../../../kit/index.ts';
import { blueFrame, caption } from '../../shared/frames.ts';
import { AllianceMembersListItemUI } from './AllianceMembersListItemUI.ts';
import { redButton, value, Well } from './parts.ts';

/** The members of the player's own alliance, and the button to leave it. */
export class AllianceMembersDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '联盟成员' });
  readonly titleTipsLabel = this.add(Label, { ...value, centerX: 0, top: 84 });
  /**
   * No `bottom` is given here, since it depends on `hasExit`.
   */
  readonly panel = this.add(Well, { left: 40, right: 40, top: 144 });
  readonly list = this.panel.add(new List(AllianceMembersListItemUI), { centerX: 0, width: 890, top: 14, bottom: 14, spaceY: 8 });
  readonly btn = this.add(ScaleButton, { ...redButton, centerX: 0, bottom: 46 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '退出联盟' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1500 });
  }

  /** Without the button to leave, the list is longer. */
  set hasExit(hasExit: boolean) {
    this.btn.visible = hasExit;
    // With the button, the well ends 16 above its upper edge (46 + 104 = 150). Without it, the
    // well gains 122, and of the fourth row 300 instead of 178 are visible.
    this.panel.bottom = hasExit ? 166 : 44;
  }
}

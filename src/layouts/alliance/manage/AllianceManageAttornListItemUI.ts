/*
 * Adds a transfer button to the shared member row, on a taller background.
 */
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { AllianceMemberRowUI } from '../members/AllianceMemberRowUI.ts';
import { wordPicture } from '../members/parts.ts';

/** A member who may be given the presidency. */
export class AllianceManageAttornListItemUI extends AllianceMemberRowUI {
  /**
   * `body` exists already, because the base class has finished before this initialiser runs. The
   * ariaLabel gives the picture button a readable name.
   */
  readonly btn = this.body.add(ScaleButton, {
    right: 30,
    top: 20,
    skin: wordPicture('btn_alliance_transfer.png'),
    ariaLabel: '转让',
  });

  constructor() {
    super('bg_alliance_heir.png', 375);
  }
}

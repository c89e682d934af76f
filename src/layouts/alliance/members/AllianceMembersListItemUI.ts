import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image } from '../../../kit/index.ts';
import { AllianceMemberRowUI } from './AllianceMemberRowUI.ts';
import { wordPicture } from './parts.ts';

/** A member in the list of all, with what he has built today. */
export class AllianceMembersListItemUI extends AllianceMemberRowUI {
  readonly itemBuildTypeImg = this.strip.add(Image, { right: 10, centerY: 2 });
  readonly btn = this.body.add(ScaleButton, {
    right: 30,
    top: 20,
    skin: wordPicture('btn_alliance_member_set_job.png'),
    ariaLabel: '任命',
  });

  constructor() {
    super('bg_alliance_member.png', 320);
  }
}

import { ArmiesDialogUI } from '../../shared/ArmiesDialogUI.ts';

/** One fight of the crusade. */
export class AggressFightDialogUI extends ArmiesDialogUI {
  constructor() {
    super();
    this.height = 1280;
    this.dialog.qvTitle = '讨伐';
    // The battlefield reaches up to the frame. It is moved behind the title and the close button.
    this.contentBg.set({ top: 40, height: 1205 });
    this.dialog.addChildAt(this.contentBg, 1);
    this.topPb.skin = 'bg_level_pb_blue_png';
    this.bottomPb.skin = 'bg_level_pb_yellow_png';
  }
}

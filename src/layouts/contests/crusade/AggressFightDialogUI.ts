import { ArmiesDialogUI } from '../../shared/ArmiesDialogUI.ts';

/** One fight of the crusade. */
export class AggressFightDialogUI extends ArmiesDialogUI {
  constructor() {
    super();
    this.height = 1280;
    this.dialog.qvTitle = '讨伐';
    // The title stands on the frame: no strip is left for it.
    this.contentBg.set({ top: 40, height: 1205 });
    this.topPb.skin = 'bg_level_pb_blue_png';
    this.bottomPb.skin = 'bg_level_pb_yellow_png';
  }
}

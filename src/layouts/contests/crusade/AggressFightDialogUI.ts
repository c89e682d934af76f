import { ArmiesDialogUI } from '../../shared/ArmiesDialogUI.ts';

/** One fight of the crusade. */
export class AggressFightDialogUI extends ArmiesDialogUI {
  constructor() {
    super();
    this.height = 1280;
    this.dialog.qvTitle = '讨伐';
    // The title stands on the frame: no strip is left for it. It and the close button lie over the battlefield.
    this.contentBg.set({ top: 40, height: 1205 });
    this.dialog.addChildAt(this.contentBg, 1);
    this.topPb.skin = 'bg_level_pb_blue_png';
    this.bottomPb.skin = 'bg_level_pb_yellow_png';
  }
}

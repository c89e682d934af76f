import { ArmiesDialogUI } from '../../shared/ArmiesDialogUI.ts';

/** One fight of the crusade. */
export class AggressFightDialogUI extends ArmiesDialogUI {
  constructor() {
    super();
    this.height = 1280;
    this.dialog.qvTitle = '讨伐';
    this.contentBg.set({ height: 1140 });
    this.topPb.skin = 'bg_level_pb_blue_png';
    this.bottomPb.skin = 'bg_level_pb_yellow_png';
  }
}

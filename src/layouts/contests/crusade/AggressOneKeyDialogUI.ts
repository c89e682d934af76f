import { Box, Image, Label } from '../../../kit/index.ts';
import { SweepDialogUI } from '../SweepDialogUI.ts';

/** The choice of how many waves to fight at once. */
export class AggressOneKeyDialogUI extends SweepDialogUI {
  /** The bubble moves within this box. At the left end it points at the slider's knob. */
  readonly tipWay = this.bottomG.add(Box, { left: 53, right: 0, bottom: 176, height: 100 });
  readonly tipBox = this.tipWay.add(Image, { skin: 'def/assets/world/aggress/icon_aggress_tip.png' });
  readonly sliderLab = this.tipBox.add(Label, { centerX: 0, centerY: -14, fontSize: 40, color: '#ffffff', stroke: 4 });

  constructor() {
    super();
    this.height = 710;
    this.dialogBox.qvTitle = '一键讨伐';
    this.purse.icon = 'item_19902_small_png';
    this.headLab.qvKey = '请选择需要推到的波数';
    this.funLab.qvKey = '讨伐';
  }
}

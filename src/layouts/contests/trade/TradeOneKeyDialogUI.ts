import { Label } from '../../../kit/index.ts';
import { SweepDialogUI } from '../SweepDialogUI.ts';

/** The choice of how many places to trade with at once. */
export class TradeOneKeyDialogUI extends SweepDialogUI {
  readonly sliderLab = this.headG.add(Label, { fontSize: 36, color: '#24ff00' });

  constructor() {
    super();
    this.height = 620;
    this.dialogBox.qvTitle = '一键通商';
    this.purse.icon = 'icon_money_png';
    this.headLab.qvKey = '请选择需要推到的据点';
    this.funLab.qvKey = '通商';
  }
}

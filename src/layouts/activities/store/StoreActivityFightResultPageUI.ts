import { HBox, Label } from '../../../kit/index.ts';
import { PropItemUI } from '../../ui/common/PropItemUI.ts';
import { ResultPageUI } from '../../shared/ResultPageUI.ts';

const gain = { fontSize: 40, color: '#47ff00' } as const;

export class StoreActivityFightResultPageUI extends ResultPageUI {
  readonly gains = this.resultBox.add(HBox, { centerX: 0, top: 130, space: 50 });
  readonly lable1 = this.gains.add(Label, gain);
  readonly lable2 = this.gains.add(Label, gain);
  readonly prop = this.add(PropItemUI, { centerX: 0, centerY: 80 });
}

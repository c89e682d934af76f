import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Label } from '../../../kit/index.ts';
import { ResultTitle } from '../../../ui/common/ResultTitle.ts';
import { BlackShapeUI } from '../../shared/BlackShapeUI.ts';

const text = { fontSize: 50, color: '#ffffff' } as const;
const gain = { fontSize: 50, color: '#24ff00' } as const;

/** How a fight has ended. */
export class FightResultPageUI extends Box {
  readonly shape = this.add(BlackShapeUI, { name: 'result' });
  readonly resultBox = this.add(Box, { left: 0, right: 0, centerY: 0, height: 400, mouseEnabled: false });
  readonly title = this.resultBox.add(ResultTitle, { centerX: 0, top: -125 });
  readonly tipLab = this.resultBox.add(ConvertLabel, { ...text, centerX: 0, centerY: 0, fontSize: 55 });
  readonly itemG = this.resultBox.add(HBox, { centerX: 0, centerY: 0, height: 158, space: 20 });
  readonly awardInfoBox = this.resultBox.add(HBox, { centerX: 0, bottom: 20 });
  readonly tipLab1 = this.awardInfoBox.add(ConvertLabel, { ...text, qvKey: '名望' });
  readonly awardLab1 = this.awardInfoBox.add(Label, gain);
  readonly tipLab2 = this.awardInfoBox.add(ConvertLabel, { ...text, qvKey: ' 每日名望产出' });
  readonly awardLab2 = this.awardInfoBox.add(Label, gain);
}

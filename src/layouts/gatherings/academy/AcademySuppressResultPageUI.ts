import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { VBox } from '../../../kit/index.ts';
import { ResultPageUI } from '../../shared/ResultPageUI.ts';

/** The result of the argument about a seat, and the reason. */
export class AcademySuppressResultPageUI extends ResultPageUI {
  readonly lines = this.resultBox.add(VBox, { centerX: 0, centerY: 20, space: 20, align: 'center' });
  readonly resultLabel = this.lines.add(ConvertLabel, { fontSize: 36 });
  readonly resultCaseLabel = this.lines.add(ConvertLabel, { fontSize: 36, color: '#ffffff' });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
    this.resultBox.set({ top: 545, height: 415 });
  }
}

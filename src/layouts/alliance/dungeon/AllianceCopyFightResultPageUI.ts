import { HBox, Label } from '../../../kit/index.ts';
import { ResultPageUI } from '../../shared/ResultPageUI.ts';

/** What a blow at the alliance's boss has done; the last one brings an item. */
export class AllianceCopyFightResultPageUI extends ResultPageUI {
  readonly damageLabel = this.resultBox.add(Label, { centerX: 0, top: 110, color: '#ffffff' });
  readonly contributionLabel = this.resultBox.add(Label, { centerX: 0, color: '#47ff00' });
  // A tap anywhere leads on.
  readonly prop = this.resultBox.add(HBox, { centerX: 0, top: 234, height: 150, mouseEnabled: false });
}

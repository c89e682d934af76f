import { HBox, Label } from '../../../kit/index.ts';
import { ResultPageUI } from '../../shared/ResultPageUI.ts';

/** The damage of a blow at the alliance's boss. The blow that kills him also brings an item. */
export class AllianceCopyFightResultPageUI extends ResultPageUI {
  readonly damageLabel = this.resultBox.add(Label, { centerX: 0, top: 110, color: '#ffffff' });
  readonly contributionLabel = this.resultBox.add(Label, { centerX: 0, color: '#47ff00' });
  // The item takes no taps, because a tap anywhere closes the page.
  readonly prop = this.resultBox.add(HBox, { centerX: 0, top: 234, height: 150, mouseEnabled: false });
}

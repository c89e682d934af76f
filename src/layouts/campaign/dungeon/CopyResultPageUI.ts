import { HBox, Label, RichText } from '../../../kit/index.ts';
import { ResultPageUI } from '../../shared/ResultPageUI.ts';

/** The result of a blow in the dungeon, or of the whole day's hunt. */
export class CopyResultPageUI extends ResultPageUI {
  readonly titleLab = this.resultBox.add(Label, { centerX: 0, top: 140, fontSize: 36, color: '#ffde9a' });
  readonly leftLab = this.resultBox.add(RichText, { top: 230 });
  readonly rightLab = this.resultBox.add(RichText);
  // The rewards take no taps, because a tap anywhere closes the page.
  readonly awardBox = this.resultBox.add(HBox, { centerX: 0, top: 300, height: 130, space: 30, mouseEnabled: false });

  constructor() {
    super();
    this.resultBox.height = 475;
  }
}

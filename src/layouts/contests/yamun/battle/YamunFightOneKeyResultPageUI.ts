import { Box, RichText } from '../../../../kit/index.ts';
import { ResultPageUI } from '../../../shared/ResultPageUI.ts';
import { shade } from '../parts.ts';

/** The total result of all debates that were held at once. */
export class YamunFightOneKeyResultPageUI extends ResultPageUI {
  readonly titleHtml = this.resultBox.add(RichText, { centerX: 0, top: 120 });
  readonly infoBox = this.resultBox.add(Box, { centerX: 0, top: 210, width: 600 });

  constructor() {
    super();
    this.shape.set(shade);
  }
}

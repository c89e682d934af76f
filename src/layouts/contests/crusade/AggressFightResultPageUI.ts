import { Box, Label, Panel } from '../../../kit/index.ts';
import { ExpeditionResultPageUI } from '../ExpeditionResultPageUI.ts';

/** The result of one fight, or of several at once: a text, and below it the rewards. */
export class AggressFightResultPageUI extends ExpeditionResultPageUI {
  readonly nameLab = this.resultBox.add(Label, { centerX: 0, top: 130, fontSize: 40, color: '#ffffff' });
  readonly panel = this.resultBox.add(Panel, { left: 0, right: 0, top: 220, bottom: 30 });
  readonly rewardList = this.panel.add(Box, { centerX: 0, width: 830 });
  readonly list = this.panel.add(Box, { centerX: 0 });
}

import { Box, Label } from '../../../kit/index.ts';
import { ExpeditionResultPageUI } from '../ExpeditionResultPageUI.ts';

const line = { centerX: 0, fontSize: 40, color: '#ffffff' } as const;

/** What a trade has cost and brought. */
export class TradeFightResultPageUI extends ExpeditionResultPageUI {
  readonly coinLab = this.resultBox.add(Label, { ...line, top: 110 });
  readonly nameLab = this.resultBox.add(Label, { ...line, top: 180 });
  readonly scoreLab = this.resultBox.add(Label, { ...line, top: 250, color: '#47ff00' });
  readonly list = this.resultBox.add(Box, { centerX: 0, top: 335 });
}

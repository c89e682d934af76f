import { Label } from '../../../../kit/index.ts';
import { addButton } from '../../../shared/rowParts.ts';
import { plain } from '../parts.ts';
import { YamunRecordItemUI } from './YamunRecordItemUI.ts';

const fact = { top: 85, fontSize: 32, color: plain } as const;

/** An enemy on whom the player can take revenge. */
export class YamunRevengeItemUI extends YamunRecordItemUI {
  readonly jobLab = this.add(Label, { ...fact, left: 86 });
  readonly powerLab = this.add(Label, { ...fact, left: 340 });
  readonly btn = addButton(this, '复仇', { right: 24, bottom: 30, skin: 'btn_red_png' });

  constructor() {
    super();
    this.timeLab.left = 86;
  }
}

import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Label } from '../../../kit/index.ts';
import { button, caption } from '../../dialog/frames.ts';
import { plain } from './parts.ts';
import { YamunRecordItemUI } from './YamunRecordItemUI.ts';

const fact = { top: 85, fontSize: 32, color: plain } as const;

/** Somebody who is owed a revenge. */
export class YamunRevengeItemUI extends YamunRecordItemUI {
  readonly jobLab = this.add(Label, { ...fact, left: 86 });
  readonly powerLab = this.add(Label, { ...fact, left: 340 });
  readonly btn = this.add(ScaleButton, { ...button, right: 24, bottom: 30, skin: 'btn_red_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '复仇' });

  constructor() {
    super();
    this.timeLab.left = 86;
  }
}

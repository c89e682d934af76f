import { Label } from '../../../../kit/index.ts';
import { plain } from '../parts.ts';
import { YamunRecordItemUI } from './YamunRecordItemUI.ts';

/** An attack on the player's house. */
export class YamunDefendItemUI extends YamunRecordItemUI {
  readonly infoLab = this.add(Label, { left: 86, right: 20, top: 85, fontSize: 32, color: plain, wordWrap: true });
  readonly resultLab = this.add(Label, { left: 86, bottom: 26, fontSize: 32 });

  constructor() {
    super();
    this.timeLab.right = 30;
  }
}

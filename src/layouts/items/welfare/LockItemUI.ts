import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { HBox } from '../../../kit/index.ts';
import { UnlockItemUI } from './UnlockItemUI.ts';

/** A part of the game that is still closed, and what opens it. */
export class LockItemUI extends UnlockItemUI {
  readonly unlockBox = new HBox();
  readonly unlockCaption = this.unlockBox.add(ConvertLabel, {
    fontSize: 35,
    color: '#ffffff',
    qvKey: '解锁条件',
    qvRightKey: '：',
  });
  readonly unlockInfoLab = this.unlockBox.add(ConvertLabel, { fontSize: 35, color: '#ff2300' });

  constructor() {
    super();
    this.height = 200;
    this.texts.addChildAt(this.unlockBox, 1);
  }
}

import { Image } from '../../../kit/index.ts';
import { PropItemUI } from '../../ui/common/PropItemUI.ts';

/** A place in the bag. */
export class PropCellUI extends PropItemUI {
  readonly chosenImg = this.btn.add(Image, {
    centerX: 0,
    centerY: 0,
    skin: 'def/assets/prop/bg_prop_chosen.png',
    visible: false,
    mouseEnabled: false,
  });

  constructor() {
    super();
    this.mouseEnabled = true;
    this.btn.addChildAt(this.countLab, Infinity);
    this.countLab.fontSize = 32;
  }
}

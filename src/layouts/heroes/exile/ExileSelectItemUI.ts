/*
 * Lays out one hero of the exile list: an icon, the name and three values in the middle, and on
 * the right either a button or a picture of the hero's state.
 */
import { Box, Image, Label } from '../../../kit/index.ts';
import { addButton, addValue } from '../../shared/rowParts.ts';

/** A hero who might be sent into exile. */
export class ExileSelectItemUI extends Box {
  readonly bg = this.add(Image, { width: 800, height: 200, skin: 'def/assets/prop/bg_prop_guest_item.png' });
  readonly iconBox = this.add(Box, { left: 20, centerY: 0, width: 150, height: 150 });
  readonly nameLab = this.add(Label, { left: 200, top: 20, fontSize: 34, color: '#ff9129' });
  readonly levelLab = addValue(this, '等级', { left: 200, top: 70 }, 28);
  readonly talentLab = addValue(this, '资质', { left: 200, top: 108 }, 28);
  readonly attrLab = addValue(this, '属性', { left: 200, top: 146 }, 28);
  readonly btn = addButton(this, '流放', { right: 20, centerY: 0 });
  /**
   * Takes the same place as the button, so whoever shows it should hide the button.
   */
  readonly stateImg = this.add(Image, { right: 20, centerY: 0, width: 219, height: 86, visible: false });

  constructor() {
    super();
    this.set({ width: 800, height: 200 });
  }
}

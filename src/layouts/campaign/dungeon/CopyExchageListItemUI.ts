import { Box, Image, Label } from '../../../kit/index.ts';
import { addButton, addValue } from '../../shared/rowParts.ts';

/** A good that the dungeon's credit buys. */
export class CopyExchageListItemUI extends Box {
  readonly bg = this.add(Image, { width: 800, height: 180, skin: 'def/assets/prop/bg_prop_guest_item.png' });
  readonly iconBox = this.add(Box, { left: 24, centerY: 0, width: 140, height: 140 });
  readonly nameLab = this.add(Label, { left: 190, top: 20, fontSize: 36, color: '#ff9129' });
  readonly needLab = addValue(this, '需要积分', { left: 190, top: 74 });
  readonly timeLab = addValue(this, '可兑换次数', { left: 190, top: 118 });
  readonly btn = addButton(this, '兑换', { right: 24, centerY: 0 });

  constructor() {
    super();
    this.set({ width: 800, height: 180 });
  }
}

import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { button, caption } from '../../shared/frames.ts';
import { FactUI } from '../../shared/FactUI.ts';

const size = 32;

/** A way to attend: what it costs, and what it does to the banquet. */
export class RestaurantJoinSelectItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'bg_restaurant_gift_png' });
  readonly goldBox = this.add(Image, { left: 28, centerY: 0, width: 158, height: 158, skin: 'bg_prop_white_png' });
  readonly goldImg = this.goldBox.add(Image, { centerX: 0, centerY: 0 });
  readonly icon = this.add(new PropItem(null, null, { click: true }), { itemWidth: 158, left: 28, centerY: 0 });
  readonly titleLab = this.add(Label, { left: 215, top: 30, fontSize: 35, color: '#FF9129' });
  readonly cost = this.add(new FactUI('花费', size), { left: 215, centerY: 0, align: 'middle' });
  readonly ingot = new Image().set({ width: 50, height: 50, skin: 'item_19900_small_png' });
  readonly effectLab = this.add(new FactUI('效果', size), { left: 215, bottom: 34 }).lab;
  readonly btn = this.add(ScaleButton, { ...button, right: 20, top: 20 });
  readonly btnLab = this.btn.add(ConvertLabel, caption);

  constructor() {
    super();
    this.set({ width: 800, height: 220 });
    this.cost.addChildAt(this.ingot, 1);
  }
}

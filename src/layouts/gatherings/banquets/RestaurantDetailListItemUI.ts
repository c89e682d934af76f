import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

/** A table of the hall with its guest. The tables face each other across the carpet, so half of them are turned round. */
export class RestaurantDetailListItemUI extends Box {
  readonly content = this.add(Box, { centerX: 0, centerY: 0, width: 400, height: 400 });
  /** Cuts the figure off behind the table. */
  readonly userBox = this.content.add(Box, { centerX: 0, top: 30, width: 360, height: 250, clip: true });
  readonly tableImg = this.content.add(Image);
  readonly foodImg = this.content.add(Image, { skin: 'icon_restaurant_table_food_png' });
  readonly nameImg = this.content.add(Image, { top: 70, width: 64, skin: 'bg_restaurant_guest_name_png', sizeGrid: '30,0,30,0' });
  readonly nameLab = this.nameImg.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 32,
    leading: -5,
    color: '#ffffff',
    align: 'center',
  });
  readonly iconBox = this.content.add(Image, { top: 290, width: 106, height: 113, anchorX: 0.5, anchorY: 0.5 });
  readonly giftImg = this.iconBox.add(Image, { centerX: 0, centerY: 0, width: 84, height: 84 });
  readonly arrowImg = this.content.add(Image, { centerX: 0, top: 130, scale: 1.45, skin: 'ic_yellow_arrow_down_png' });
  readonly btn = this.add(ScaleButton, { bottom: 20, width: 380, height: 350, ariaLabel: '入座' });

  constructor() {
    super();
    this.set({ width: 435, height: 435 });
  }

  /** 1 for a table to the left of the carpet, -1 for one to its right. */
  set facing(way: 1 | -1) {
    this.content.centerX = 25 * way;
    this.nameImg.centerX = 150 * way;
    this.iconBox.centerX = 70 * way;
    // The cell reaches beyond the edge of the screen, so the button is moved towards the carpet.
    this.btn.centerX = 50 * way;
  }
}

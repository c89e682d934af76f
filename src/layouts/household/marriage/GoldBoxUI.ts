/*
 * Draws a wide plate with an icon that sticks out 24 to the left and a number.
 */
import { Box, Image, Label } from '../../../kit/index.ts';
import { fill } from './looks.ts';

/** How much gold the player has. */
export class GoldBoxUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'def/assets/basic/bg_wing.png', sizeGrid: '0,25,0,25' });
  readonly icon = this.add(Image, { left: -24, centerY: 0, width: 72, height: 72, skin: 'item_19900_small_png' });
  /**
   * Held at the right, so a longer number grows towards the icon.
   */
  readonly numLab = this.add(Label, { right: 22, centerY: 0, fontSize: 34, color: '#fffaf0' });

  constructor() {
    super();
    // The place is a default, which a dialog can override when it adds the box.
    this.set({ left: 84, top: 78, width: 270, height: 50 });
  }
}

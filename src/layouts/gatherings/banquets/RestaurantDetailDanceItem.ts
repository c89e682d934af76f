import { Ornament } from '../../../app/widgets/AtlasLoop.ts';
import { Box, Image } from '../../../kit/index.ts';

/** Dancers on their rug between the tables. */
export class RestaurantDetailDanceItem extends Box {
  readonly rugImg = this.add(Image, { centerX: 0, bottom: 0, skin: 'icon_restaurant_rug_png' });
  readonly dance = this.add(Ornament, { frameTime: 150, key: 'dance_atlas', scale: 1.45, centerX: 0, centerY: -40 });

  constructor() {
    super();
    this.set({ width: 418, height: 326 });
  }
}

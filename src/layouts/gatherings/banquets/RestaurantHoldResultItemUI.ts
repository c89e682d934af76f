import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

const column = { centerY: 0, fontSize: 36, align: 'center' } as const;

/** A guest of the player's banquet that has ended. The heads of the columns have the same layout. */
export class RestaurantHoldResultItemUI extends Box {
  readonly rankLab = this.add(ConvertLabel, { ...column, left: 0, width: 180, color: '#f0e9de' });
  readonly nameLab = this.add(ConvertLabel, { ...column, left: 180, width: 380 });
  readonly scoreLab = this.add(ConvertLabel, { ...column, left: 560, width: 270 });
  readonly lineImg = this.add(Image, { left: 0, right: 0, bottom: 0, skin: 'gd_icon_restaurant_hold_msg_line_png' });

  constructor() {
    super();
    this.set({ width: 830, height: 75 });
  }
}

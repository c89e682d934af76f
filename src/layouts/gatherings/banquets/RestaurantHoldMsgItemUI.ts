import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image } from '../../../kit/index.ts';

const text = { fontSize: 40, align: 'center' } as const;

/** What a guest has added to the score of a banquet, or taken from it. */
export class RestaurantHoldMsgItemUI extends Box {
  readonly texts = this.add(HBox, { centerX: 0, centerY: 0 });
  readonly nameLab = this.texts.add(ConvertLabel, { ...text, width: 400 });
  readonly scoreLab = this.texts.add(ConvertLabel, { ...text, width: 300 });
  readonly lineImg = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    skin: 'def/assets/world/restaurant/gd_icon_restaurant_hold_msg_line.png',
  });

  constructor() {
    super();
    this.set({ width: 830, height: 75 });
  }
}

import { BlackView } from '../../../app/widgets/BlackView.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

/** The short scene in which the player goes to a banquet. */
export class RestaurantCrossPageUI extends Box {
  readonly veil = this.add(BlackView, { alpha: 0.8 });
  readonly picture = this.add(Image, { centerX: 0, centerY: 0, width: 1029, height: 959, skin: 'bg_restaurant_cross_png' });
  readonly label = this.picture.add(Label, { centerX: 0, bottom: 62, fontSize: 40, color: '#ffffff' });
}

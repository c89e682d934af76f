import { Image, Label } from '../../../kit/index.ts';
import { GoodItem } from '../../../ui/common/GoodItem.ts';

/** A good of the credit shop; some are cheaper than usual. */
export class RestaurantExchangeItemUI extends GoodItem {
  readonly tipBox = this.add(Image, {
    left: 57,
    top: 76,
    width: 104,
    height: 104,
    skin: 'gd_bg_store_vip_png',
    mouseEnabled: false,
  });
  readonly tipLab = this.tipBox.add(Label, {
    x: 38,
    y: 38,
    anchorX: 0.5,
    anchorY: 0.5,
    rotation: -45,
    fontSize: 28,
    bold: true,
    color: '#ffffff',
  });
}

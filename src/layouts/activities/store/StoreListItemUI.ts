import { HBox, Image, Label } from '../../../kit/index.ts';
import { StoreHouseListItemUI } from './StoreHouseListItemUI.ts';

/** A tool on sale. */
export class StoreListItemUI extends StoreHouseListItemUI {
  readonly titleImg = this.add(Image, { left: 0, top: 0, skin: 'bg_store_activity_item_title_png' });
  readonly titleLab = this.titleImg.add(Label, { centerX: 0, centerY: 0, fontSize: 28, bold: true, color: '#ffe9a8' });
  readonly priceBox = this.body.add(HBox, { centerX: 312, top: 12, space: 6, align: 'middle' });
  readonly priceImg = this.priceBox.add(Image, { width: 54, height: 54 });
  readonly priceLab = this.priceBox.add(Label, { fontSize: 32, color: '#ffdc39' });
  readonly limitLab = this.body.add(Label, { centerX: 314, top: 166, fontSize: 28, color: '#f0e9de' });

  constructor() {
    super();
    this.height = 290;
  }
}

import { HBox, Image, Label } from '../../../kit/index.ts';

/** An amount of gold behind its ingot. */
export class GoldUI extends HBox {
  readonly icon = this.add(Image, { width: 56, height: 56, skin: 'item_19900_small_png' });
  readonly lab = this.add(Label, { fontSize: 36, color: '#ffffff' });

  constructor() {
    super();
    this.space = 8;
    this.align = 'middle';
  }
}

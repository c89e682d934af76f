import { GoodItemUI } from '../../layouts/ui/common/GoodItemUI.ts';
import { fitText } from './fitText.ts';
import { PropItem } from './PropItem.ts';

const margin = 30;

/** A good of an exchange: its item, its price, and how often it can still be had. */
export class GoodItem extends GoodItemUI {
  readonly #icon = this.propBox.add(new PropItem(null, null, { click: true }));

  show(itemID: number | null, price: string, left: number | null): void {
    fitText(this.nameLab, PropItem.getPropName(itemID ?? 0), this.width - margin);
    fitText(this.needLab, price, this.width - margin);
    fitText(this.timeLab, left ?? 0, this.timeBox.width - 12);
    this.#icon.propId = itemID;
    this.#icon.gray = !left;
    this.timeBox.visible = !!left;
  }
}

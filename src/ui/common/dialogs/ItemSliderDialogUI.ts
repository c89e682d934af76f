import { toastShortage } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { tables } from '../../../app/tables.ts';
import { caption } from '../../../app/text.ts';
import { PropCommand } from '../../../items/PropCommand.ts';
import { ItemSliderDialogUI as Layout } from '../../../layouts/ui/common/dialogs/ItemSliderDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';
import { ownCount } from '../own.ts';
import { PropItem } from '../PropItem.ts';

type ItemAmount = BodyOf<'ITEM_SLIDER_DIALOG'>;

/** Uses as many of an item as the player chooses. */
export class ItemSliderDialogUI extends Layout implements PageHooks {
  readonly #icon = this.iconG.add(PropItem);
  #amount: ItemAmount | undefined;

  constructor() {
    super();
    this.#icon.itemHeight = this.iconG.height;
    this.hSlider.onChange = () => this.#setHSliderValue();
    this.funBtn.onTap(() => this.#useItem(this.#amount!));
  }

  onUpdate(amount: ItemAmount): void {
    this.#amount = amount;
    const { itemID, count } = amount;
    this.#icon.propId = itemID;
    this.#icon.propCount = ownCount(itemID);
    this.iconTitleLab.text = PropItem.getPropName(itemID);
    this.iconInfoLab.text = tables.itemConfig[itemID]?.desc ?? '';
    this.hSlider.max = count;
    this.hSlider.value = 1;
    this.#setHSliderValue();
  }

  #setHSliderValue(): void {
    this.sliderLab.text = caption('数量', `${this.hSlider.value}/${this.#amount?.count}`);
  }

  #useItem({ itemID, targetID }: ItemAmount): void {
    if (ownCount(itemID) < 1) return toastShortage(itemID);
    sendNotification(SceneCommand.CLOSE_ITEM_SLIDER_DIALOG);
    sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID, count: this.hSlider.value, targetID });
  }
}

import type { PageHooks } from '../../app/AppContainer.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { PropUIMediator } from './PropUIMediator.ts';
import { Code, type CompoundItem, type Item } from '../../../content/proto/messages.ts';
import { readResults, succeeded, toast, toastFailure } from '../../app/answers.ts';
import { Color } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import type { PropMergeDialogItemUI } from '../../layouts/items/bag/PropMergeDialogItemUI.ts';
import { PropMergeDialogUI as Layout } from '../../layouts/items/bag/PropMergeDialogLayout.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { type Gain, gainRows } from '../../ui/common/rewards.ts';
import { PropCommand } from '../PropCommand.ts';
import { PropMergeDialogUIMediator } from './PropMergeDialogUIMediator.ts';
import { PropProxy } from '../PropProxy.ts';

/** Merges materials into an item, as often as the player chooses. */
export class PropMergeDialogUI extends Layout implements PageHooks {
  readonly #props = retrieveProxy(PropProxy);
  #compoundItemID = 0;
  readonly #rows = this.resList.of<Item>({
    render: (cell, row) => this.#updateItem(cell, row),
  });

  constructor() {
    super();
    new PropMergeDialogUIMediator(this);
    this.hSlider.onChange = () => this.#showQuantity();
    this.btn.onTap(() => void this.#compositeItem());
  }

  get #compoundItem(): CompoundItem | undefined {
    return this.#props.getCompoundItemByID(this.#compoundItemID);
  }

  onUpdate(id: BodyOf<'PROP_MERGE_DIALOG'>): void {
    this.#compoundItemID = id;
    this.update();
    this.hSlider.value = 1;
  }

  onShow(): void {
    this.checkRecipe();
  }

  /** The recipe may be gone, or its materials spent. */
  onRenew(): void {
    this.update();
  }

  update(): void {
    const [id, recipe] = [this.#compoundItemID, this.#compoundItem];
    if (!recipe) return this.checkRecipe();
    this.icon.propId = id;
    this.titleLab.text = PropItem.getPropName(id);
    this.effectLab.text = tables.itemConfig[id]?.desc ?? '';
    this.#rows.array = recipe.needItems;

    const { compositeLimit, compositeRemain } = recipe;
    const remain = compositeLimit ? (compositeRemain ?? 0) : Infinity;
    this.mergeLimitLab.visible = !!compositeLimit;
    this.mergeLimitLab.text = caption('合成上限', `${remain}/${compositeLimit}`);
    const couldMerge = this.hSlider.max > 0;
    this.hSlider.max = Math.min(remain, this.#props.canCompositeNum(recipe.needItems));
    if (!couldMerge) this.hSlider.value = 1;
    this.#showQuantity();
    this.updateTimer();
  }

  #updateItem(cell: PropMergeDialogItemUI, { id, count }: Item): void {
    const owned = this.#props.getPropById(id ?? 0).count;
    cell.icon.propId = id;
    fitText(cell.numLab, `${owned}/${count}`, cell.width);
    cell.numLab.color = owned >= (count ?? 0) ? Color.green : Color.red;
  }

  #showQuantity(): void {
    const { value, max } = this.hSlider;
    this.sliderLab.text = caption('数量', `${value}/${max}`);
  }

  updateTimer(): void {
    const time = this.#compoundItem?.remainTime;
    this.timeLab.visible = !!time;
    this.timeLab.text = convertTime(time ?? 0);
  }

  /** Closes the dialog if its recipe has been withdrawn meanwhile. */
  checkRecipe(): void {
    if (!this.isPopup || this.#compoundItem) return;
    toast('合成超时');
    sendNotification(SceneCommand.CLOSE_PROP_MERGE_DIALOG);
  }

  async #compositeItem(): Promise<void> {
    const { needItems = [], compositeLimit, compositeRemain } = this.#compoundItem ?? {};
    if (compositeLimit && !compositeRemain) return toast('已达合成上限', this);
    if (!this.#props.canComposite(needItems)) return toast('材料不足', this);
    if (!this.hSlider.value) return toast('合成数量不能为0', this);
    const merge = { itemID: this.#compoundItemID, num: this.hSlider.value };
    const status = await ask(this.btn, PropCommand.PROP_COMPOSITE_ITEM_REQ, merge);
    if (!succeeded(status)) return toastFailure('合成失败', status, this, { [Code.ITEM_TIMEOUT]: '合成超时' });
    sendNotification(PropUIMediator.UPDATE_ARRAY_DATA);
    sendNotification(HomeCommand.HOME_PROP_UPDATE);
    this.hSlider.value = 1;
    this.update();
    const [gain] = readResults<Gain>(status);
    if (gain) lockUntil(this.btn, this.#rise(gain));
  }

  #rise(gain: Gain): Promise<void> {
    return new Promise((fun) =>
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: 100, y: 40, root: this.btn, ...gainRows([gain]), fun }),
    );
  }
}

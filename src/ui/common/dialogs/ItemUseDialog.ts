import { toastShortage } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { Color, Mark, PropId } from '../../../app/constants.ts';
import { formatAmount } from '../../../app/format.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../../app/text.ts';
import { PropCommand } from '../../../items/PropCommand.ts';
import { ItemUseDialogUI } from '../../../layouts/ui/common/dialogs/ItemUseDialogUI.ts';
import { sendNotification } from '../../../mvc/index.ts';
import { shrinkTo } from '../fitText.ts';
import { ownAmount, ownCount } from '../own.ts';
import { PropItem } from '../PropItem.ts';

type Cost = BodyOf<'ITEM_USE_DIALOG'>;

/** Resources, which aren't in the bag. */
const purse: Readonly<Record<number, 'coin' | 'soldier' | 'grain'>> = {
  [PropId.coin]: 'coin',
  [PropId.soldier]: 'soldier',
  [PropId.grain]: 'grain',
};

/** Asks before an action spends something. */
export class ItemUseDialog extends ItemUseDialogUI implements PageHooks {
  readonly #icon = this.iconBox.add(PropItem);
  #cost: Cost | undefined;
  /** The value of `about` when the question was asked. */
  #matter: unknown;
  /** Waits until the dialog has left the screen. */
  #next: (() => void) | undefined;

  constructor() {
    super();
    this.#icon.itemWidth = this.iconBox.width;
    this.confirmBtn.onTap(() => this.#confirm(this.#cost!));
    this.cancelBtn.onTap(() => this.#close());
  }

  onUpdate(cost: Cost): void {
    this.#cost = cost;
    this.#matter = cost.about?.();
    this.#show(cost);
  }

  onRenew(): void {
    if (this.#isVoid) this.#close();
    else if (this.#cost) this.#show(this.#cost);
  }

  get #isVoid(): boolean {
    return this.#cost?.about?.() !== this.#matter;
  }

  #show({ id, desc, needNum }: Cost): void {
    this.#icon.propId = id;
    this.#icon.propCount = this.getCount(id);
    this.ownLab.text = caption('现有', formatAmount(this.getCount(id)));
    this.goldBox.visible = id === PropId.gold;
    this.itemLab.visible = id !== PropId.gold;
    this.needLab.text = needNum ?? 1;
    this.descLab.text = desc;
    shrinkTo(this.goldBox, this.textBox.width);
    this.itemLab.pieces = [
      { text: `${qvConcatText('是否使用')}\u00a0\u00a0` },
      { text: `${PropItem.getPropName(id)}\u00a0${Mark.multiply}${needNum ?? 1}`, color: Color.green },
      { text: `\u00a0\u00a0\u00a0${desc}` },
    ];
  }

  getCount(id: number): number {
    const kind = purse[id];
    return kind ? ownAmount(kind) : ownCount(id);
  }

  onDismiss(): void {
    const next = this.#next;
    this.#next = undefined;
    next?.();
  }

  #confirm({ id, needNum, targetID, params, fun }: Cost): void {
    if (this.#isVoid) return this.#close();
    const count = needNum ?? 1;
    if (count > this.getCount(id)) return this.#refuse(id);
    this.#next = fun;
    this.#close();
    if (!fun) sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID: id, count, targetID, params });
  }

  #refuse(id: number): void {
    if (id === PropId.gold) {
      this.#next = () => sendNotification(SceneCommand.SHOW_GOLD_NO_ENOUGH_DIALOG);
      this.#close();
    } else toastShortage(id);
  }

  #close(): void {
    sendNotification(SceneCommand.CLOSE_ITEM_USE_DIALOG);
  }
}

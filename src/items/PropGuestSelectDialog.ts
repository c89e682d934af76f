import type { Hero, ItemData, Status } from '../../content/proto/messages.ts';
import { readResults, succeeded, toast } from '../app/answers.ts';
import { PropId } from '../app/constants.ts';
import type { BodyOf } from '../app/pages.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { tables } from '../app/tables.ts';
import { caption, qvConcatText } from '../app/text.ts';
import { GuestProxy } from '../heroes/GuestProxy.ts';
import { PropGuestSelectDialogUI } from '../layouts/prop/PropGuestSelectDialogUI.ts';
import type { PropGuestSelectItemUI } from '../layouts/prop/PropGuestSelectItemUI.ts';
import { retrieveProxy, sendNotification } from '../mvc/index.ts';
import { PropItem } from '../ui/common/PropItem.ts';
import type { Gain } from '../ui/common/rewards.ts';
import { PropGuestSelectDialogMediator } from './PropGuestSelectDialogMediator.ts';
import { PropProxy } from './PropProxy.ts';
import { useSome } from './useSome.ts';

const skillItems: readonly number[] = [PropId.jnjyb, PropId.tjjnsj, PropId.yyjnzc];
const bookItems: readonly number[] = [PropId.sjjyb, PropId.tjsjsj, PropId.yysjzc];

/** What an item raises: its name, and how much of it a hero has. */
function raisedBy(itemID: number): readonly [name: string, of: (hero: Hero) => number | null] {
  if (skillItems.includes(itemID)) return ['技能经验', (hero) => hero.skillExp];
  if (bookItems.includes(itemID)) return ['书籍经验', (hero) => hero.bookExp];
  return ['属性', (hero) => hero.totalAttr];
}

/** Uses an item on one of the player's heroes. */
export class PropGuestSelectDialog extends PropGuestSelectDialogUI {
  #itemID = 0;
  #count = 0;
  /** The row on which an item was used last. */
  #usedRow = -1;

  constructor() {
    super();
    new PropGuestSelectDialogMediator(this);
    this.list.cellHandler = (cell) => cell.btn.onTap(() => this.#use(this.list.indexOf(cell)));
    this.list.renderHandler = (cell, index) => this.#showHero(cell, this.list.array[index] as Hero);
  }

  onUpdate({ data: { itemID, count } }: BodyOf<'PROP_GUEST_SELECT_DIALOG'>): void {
    this.#itemID = itemID;
    this.#count = count;
    this.updateItemData();
  }

  updateItemData(): void {
    this.leftTips.text = `${PropItem.getPropName(this.#itemID)}x${this.#count}`;
    this.rightTips.text = tables.itemConfig[this.#itemID]?.desc ?? '';
    this.list.array = retrieveProxy(GuestProxy).orderGuestByTotalTalent();
  }

  #showHero(cell: PropGuestSelectItemUI, hero: Hero): void {
    const [name, of] = raisedBy(this.#itemID);
    cell.card.guestId = hero.id ?? 0;
    cell.card.guestStatus = hero.status;
    cell.nameLab.text = tables.guestConfig[hero.id ?? 0]?.name ?? '';
    cell.levelLab.text = caption('等级', hero.level ?? 0);
    cell.descLab.text = caption(name, of(hero) ?? 0);
  }

  #use(row: number): void {
    this.#usedRow = row;
    const targetID = (this.list.array[row] as Hero).id ?? 0;
    useSome({ itemID: this.#itemID, count: this.#count, targetID }, this);
  }

  /** The record of a use brings the one stack that it was taken from. */
  updatePropData({ items }: ItemData): void {
    if (items.length === 1 && items[0]!.id === this.#itemID) this.countAnew();
  }
  countAnew(): void {
    this.#count = retrieveProxy(PropProxy).countOf(this.#itemID);
    this.updateItemData();
  }

  /** The gains rise from the hero's row. */
  propAwardTween(status: Status): void {
    if (!succeeded(status)) return toast('使用道具失败', this);
    const row = this.list.getCell(this.#usedRow);
    if (!row) return;
    const [raised] = raisedBy(this.#itemID);
    const text = readResults<Gain | { readonly Exp: number }>(status).map((gain) =>
      'Exp' in gain ? `${qvConcatText(raised)}+${gain.Exp}` : `${PropItem.getPropName(gain.id)}+${gain.c}`,
    );
    const { x, y } = row.toStage(200, 100);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...this.toLocal(x, y), root: this, text });
  }
}

import type { PlainExperience } from '../../../content/proto/answers.ts';
import type { Hero } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { GuestProxy } from '../../heroes/GuestProxy.ts';
import { PropGuestSelectDialogUI } from '../../layouts/items/bag/PropGuestSelectDialogUI.ts';
import type { PropGuestSelectItemUI } from '../../layouts/items/bag/PropGuestSelectItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownCount } from '../../ui/common/own.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import type { Gain } from '../../ui/common/rewards.ts';
import { gainsOf, type ItemUseOutcome } from '../ItemUseOutcome.ts';
import { PropLabType } from '../PropCommand.ts';
import { PropGuestSelectDialogMediator } from './PropGuestSelectDialogMediator.ts';
import { PropProxy } from '../PropProxy.ts';
import { useSome } from './useSome.ts';

/** What an item can raise: its name, and the field of a hero's record that holds it. */
const raised = {
  [PropLabType.SKILL_EXP]: ['技能经验', 'skillExp'],
  [PropLabType.BOOK_EXP]: ['书籍经验', 'bookExp'],
  [PropLabType.ARRT]: ['属性', 'totalAttr'],
} as const;

/** Room for the item's name and count, left of what it does. */
const nameWidth = 320;

/** Uses an item on one of the player's heroes. */
export class PropGuestSelectDialog extends PropGuestSelectDialogUI implements PageHooks {
  #itemID = 0;
  /** The row on which an item was used last. */
  #usedRow = -1;
  readonly #rows = this.list.of<Hero>({
    build: (cell) => cell.btn.onTap(() => this.#goUse(this.list.indexOf(cell))),
    render: (cell, row) => this.#showHero(cell, row),
  });

  constructor() {
    super();
    new PropGuestSelectDialogMediator(this);
  }

  onUpdate(itemID: BodyOf<'PROP_GUEST_SELECT_DIALOG'>): void {
    if (itemID !== this.#itemID) this.list.scroll = 0;
    this.#itemID = itemID;
    this.updateItemData();
  }

  updateItemData(): void {
    fitText(this.leftTips, `${PropItem.getPropName(this.#itemID)}x${ownCount(this.#itemID)}`, nameWidth);
    this.rightTips.text = tables.itemConfig[this.#itemID]?.desc ?? '';
    this.#rows.follow(retrieveProxy(GuestProxy).orderGuestByTotalTalent());
  }

  get #raised() {
    return raised[retrieveProxy(PropProxy).getPropTypeString(this.#itemID) ?? PropLabType.ARRT];
  }

  #showHero(cell: PropGuestSelectItemUI, hero: Hero): void {
    const [name, field] = this.#raised;
    cell.card.guestId = hero.id ?? 0;
    cell.card.guestStatus = hero.status;
    cell.nameLab.text = tables.guestConfig[hero.id ?? 0]?.name ?? '';
    cell.levelLab.text = caption('等级', hero.level ?? 0);
    cell.descLab.text = caption(name, hero[field] ?? 0);
  }

  #goUse(row: number): void {
    this.#usedRow = row;
    const targetID = this.#rows.array[row]!.id ?? 0;
    useSome({ itemID: this.#itemID, count: ownCount(this.#itemID), targetID }, this.list.getCell(row)!.btn, this);
  }

  onRenew(): void {
    this.updateItemData();
  }

  /** The gains rise from the hero's row. */
  propAwardTween(outcome: ItemUseOutcome): void {
    const gains = gainsOf<Gain | PlainExperience>(outcome, this);
    const row = this.list.getCell(this.#usedRow);
    if (!row) return;
    const text = gains.map((gain) =>
      'Exp' in gain ? `${qvConcatText(this.#raised[0])}+${gain.Exp}` : `${PropItem.getPropName(gain.id)}+${gain.c}`,
    );
    const { x, y } = row.toStage(200, 100);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...this.toLocal(x, y), root: this, text });
  }
}

import {
  Action,
  type ClothItem,
  type CompoundItem,
  type Item,
  type ItemData,
  type Status,
} from '../../content/proto/messages.ts';
import { PropId } from '../app/constants.ts';
import { Countdown } from '../app/Countdown.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { tables } from '../app/tables.ts';
import { GuestCommand } from '../heroes/GuestCommand.ts';
import { PublicFunUIMediator } from '../home/affairs/PublicFunUIMediator.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { AwardUIMediator } from '../household/wives/AwardUIMediator.ts';
import { type Notice, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { insistBusy } from '../net/ask.ts';
import { request } from '../net/requests.ts';
import { medals, presents, tellOutcome } from './outcomes.ts';
import { type ClothChoice, type ItemUse, type Merge, PropCommand, PropLabType, PropUseType, type Slogon } from './PropCommand.ts';
import { PropFashionSuccessUIMediator } from './bag/PropFashionSuccessUIMediator.ts';
import { PropGuestSelectDialogMediator } from './bag/PropGuestSelectDialogMediator.ts';
import { PropMergeDialogUIMediator } from './bag/PropMergeDialogUIMediator.ts';
import { PropUIMediator } from './bag/PropUIMediator.ts';

type Needs = readonly Pick<Item, 'id' | 'count'>[];

const lasts = ({ remainTime }: CompoundItem | ClothItem): boolean => (remainTime ?? 0) > 0;

/** Pages outside the bag that show how many the player has of some items. */
const watchers: readonly (readonly [Notice, ...items: number[]])[] = [
  [PublicFunUIMediator.AFFAIR_DATA_UPDATE, PropId.zwl],
  [AwardUIMediator.AWARD_DATA_UPDATE, ...presents],
];

/** Pages that show how long a recipe or a robe will last. */
const clocks = [PropUIMediator, PropFashionSuccessUIMediator, PropMergeDialogUIMediator];

/** Items that give a hero experience. All other items for heroes raise an attribute. */
const experience: readonly (readonly [PropLabType, ...items: number[]])[] = [
  [PropLabType.SKILL_EXP, PropId.jnjyb, PropId.tjjnsj, PropId.yyjnzc],
  [PropLabType.BOOK_EXP, PropId.sjjyb, PropId.tjsjsj, PropId.yysjzc],
];

/** The player's items, recipes and robes of honour. Every feature uses items through here. */
export class PropProxy extends RecordProxy<ItemData> {
  /** The use that was asked for last: its answer goes to the page that shows what such an item brings. */
  lastUseItemData: ItemUse | undefined;
  #isUsing = false;

  readonly #countdown = new Countdown(
    'remainTime',
    () => [...this.clothItems.filter(({ have }) => have), ...this.mergeData],
    () => {
      for (const { TIMER_UPDATE } of clocks) sendNotification(TIMER_UPDATE);
    },
  );

  get listData(): readonly Item[] {
    return this.data?.items ?? [];
  }
  get mergeData(): readonly CompoundItem[] {
    return this.data?.compoundItems ?? [];
  }
  get clothItems(): readonly ClothItem[] {
    return this.data?.clothItems ?? [];
  }

  override initData(data: ItemData): void {
    this.#countdown.stop();
    // If the answer to a use got lost with the connection, further uses must be possible all the same.
    this.#isUsing = false;
    // The login also lists items that were used up long ago. They are left out, except those that the bag still shows.
    const shown = new Set(this.listData.map(({ id }) => id));
    data.items = data.items.filter(({ id, count }) => count || shown.has(id));
    super.initData(data);
    this.#check(data);
  }
  override updateData(pushed: ItemData): void {
    super.updateData(pushed);
    this.#check(pushed);
  }
  override onRemove(): void {
    this.#countdown.stop();
  }

  #check(record: ItemData): void {
    this.#deleteMergeData();
    this.#countdown.start();
    for (const [notice, ...items] of watchers) {
      if (record.items.some(({ id }) => items.includes(id ?? 0))) sendNotification(notice);
    }
    if (this.#checkClothClear()) return sendNotification(PropUIMediator.UPDATE_ARRAY_DATA);
    sendNotification(GuestCommand.UPDATE_BOOK);
    sendNotification(PropUIMediator.UPDATE_ITEM);
    sendNotification(PropGuestSelectDialogMediator.UPDATE_PROP_DATA);
  }

  /** Sorts recipes for a limited time first, and removes those that the server has withdrawn. */
  #deleteMergeData(): void {
    const offered = this.mergeData.filter(({ clear }) => !clear);
    const hasFewer = offered.length < this.mergeData.length;
    this.data!.compoundItems = [...offered.filter(lasts), ...offered.filter((recipe) => !lasts(recipe))];
    if (hasFewer) sendNotification(PropUIMediator.UPDATE_ARRAY_DATA);
  }

  /** Removes items that are used up. Until the bag calls this it shows them grey, with a count of 0. */
  dropSpentItems(): void {
    if (this.data) this.data.items = this.data.items.filter(({ count }) => count);
  }

  #checkClothClear(): boolean {
    const gone = this.clothItems.filter(({ clear }) => clear);
    for (const robe of gone) Object.assign(robe, { have: false, clear: false });
    return gone.length > 0;
  }

  // What other features ask

  /** How many the player has of an item. Gold is read from his resources. An item that isn't in the record has the id -1. */
  getPropById(id: number): { readonly id: number; readonly count: number } {
    if (id === PropId.gold) return { id, count: retrieveProxy(HomeProxy).data?.resource?.gold ?? 0 };
    const held = this.listData.find((item) => item.id === id);
    return { id: held?.id ?? -1, count: held?.count ?? 0 };
  }
  /** For how many merges the player's materials suffice. */
  canCompositeNum(needItems: Needs): number {
    return Math.min(...needItems.map(({ id, count }) => Math.floor(this.getPropById(id ?? 0).count / (count || 1))));
  }
  canComposite(needItems: Needs): boolean {
    return this.canCompositeNum(needItems) > 0;
  }
  /** Whether the player has the materials for a recipe, and hasn't merged it as often as he may. */
  canMerge({ needItems, compositeLimit, compositeRemain }: CompoundItem): boolean {
    return this.canComposite(needItems) && (!compositeLimit || !!compositeRemain);
  }
  /** Whether any recipe can be merged. */
  checkMergeTip(): boolean {
    return this.mergeData.some((recipe) => this.canMerge(recipe));
  }
  getCompoundItemByID(id: number): CompoundItem | undefined {
    return this.mergeData.find((recipe) => recipe.id === id);
  }
  getClothItemByItemID(id: number): ClothItem | undefined {
    return this.clothItems.find((robe) => robe.id === id);
  }
  isJfxzProp(id: number): boolean {
    return medals.includes(id);
  }
  /** What an item raises in a hero; `undefined` if the item isn't for heroes. */
  getPropTypeString(id: number): PropLabType | undefined {
    if (tables.itemConfig[id]?.usage !== PropUseType.USE_FOR_GUEST) return undefined;
    return experience.find(([, ...items]) => items.includes(id))?.[0] ?? PropLabType.ARRT;
  }

  // What the player asks for

  /** Uses an item. Until the server has answered, further uses are ignored, so that quick taps spend nothing. */
  useItemReq(use: ItemUse): void {
    if (this.#isUsing) return;
    this.#isUsing = true;
    this.lastUseItemData = use;
    const { itemID, count, targetID, params } = use;
    void insistBusy({ id: Action.USE_ITEM, itemID, count, targetID, params })?.then(() => (this.#isUsing = false));
  }
  handleUseItemStatus(status: Status): void {
    this.#isUsing = false;
    if (this.lastUseItemData) tellOutcome(status, this.lastUseItemData);
  }

  compositeItemReq({ itemID, num }: Merge): void {
    request({ id: Action.COMPOSITE_ITEM, itemID, num });
  }
  handleClothReq({ itemID, wear }: ClothChoice): void {
    request({ id: Action.HANDLE_CLOTH, itemID, wear });
  }
  setPalaceSlogonReq({ itemID, slogon }: Slogon): void {
    request({ id: Action.SET_PALACE_SLOGON, itemID, slogon });
  }
}

export function registerPropCommand(): void {
  const on = routesTo(PropProxy);
  on(PropCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(PropCommand.PROP_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(PropCommand.PROP_USE_ITEM_REQ, (proxy, use) => proxy.useItemReq(use));
  on(PropCommand.PROP_USE_ITEM_STATUS, (proxy, status) => proxy.handleUseItemStatus(status));
  on(PropCommand.PROP_COMPOSITE_ITEM_REQ, (proxy, merge) => proxy.compositeItemReq(merge));
  on(PropCommand.PROP_HANDLE_CLOTH_REQ, (proxy, choice) => proxy.handleClothReq(choice));
  on(PropCommand.PROP_SET_PALACE_SLOGON_REQ, (proxy, slogon) => proxy.setPalaceSlogonReq(slogon));
}

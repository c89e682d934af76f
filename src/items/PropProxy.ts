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
import { busyUntil } from '../app/waiting.ts';
import { GuestCommand } from '../heroes/GuestCommand.ts';
import { PublicFunUIMediator } from '../home/affairs/PublicFunUIMediator.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { type Notice, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { tellOutcome } from './outcomes.ts';
import { type ItemUse, PropCommand } from './PropCommand.ts';

type Needs = readonly Pick<Item, 'id' | 'count'>[];

const lasts = ({ remainTime }: CompoundItem | ClothItem): boolean => (remainTime ?? 0) > 0;

/** Pages outside the bag that show how many the player has of some items. */
const watchers: readonly (readonly [Notice, ...items: number[]])[] = [
  [PublicFunUIMediator.AFFAIR_DATA_UPDATE, PropId.zwl],
  [WivesCommand.AWARD_DATA_UPDATE, PropId.mnx, PropId.mz, PropId.fcx, PropId.jz],
];

/** The player's items, recipes and robes of honour. Every feature uses items through here. */
export class PropProxy extends RecordProxy<ItemData> {
  /** The use that was asked for last: its answer goes to the page that shows what such an item brings. */
  lastUseItemData: ItemUse | undefined;
  #isUsing = false;

  readonly #countdown = new Countdown(
    'remainTime',
    () => [...this.clothItems.filter(({ have }) => have), ...this.mergeData],
    () => sendNotification(PropCommand.TIMER_UPDATE),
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
    // An answer that got lost with the connection won't come any more.
    this.#isUsing = false;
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
    this.#checkRecipes();
    if (this.mergeData.some(lasts) || this.clothItems.some((robe) => robe.have && lasts(robe))) this.#countdown.start();
    for (const [notice, ...items] of watchers) {
      if (record.items.some(({ id }) => items.includes(id ?? 0))) sendNotification(notice);
    }
    if (this.#takeBackRobes()) return sendNotification(PropCommand.UPDATE_ARRAY_DATA);
    sendNotification(GuestCommand.UPDATE_BOOK);
    sendNotification(PropCommand.UPDATE_ITEM, record);
  }

  /** Recipes that won't last come first, and those that were withdrawn go. */
  #checkRecipes(): void {
    const offered = this.mergeData.filter(({ clear }) => !clear);
    const hasFewer = offered.length < this.mergeData.length;
    this.data!.compoundItems = [...offered.filter(lasts), ...offered.filter((recipe) => !lasts(recipe))];
    if (hasFewer) sendNotification(PropCommand.UPDATE_ARRAY_DATA);
  }

  /** What is used up stays in the record, until the bag puts its things in order. */
  dropSpentItems(): void {
    if (this.data) this.data.items = this.data.items.filter(({ count }) => count);
  }

  #takeBackRobes(): boolean {
    const gone = this.clothItems.filter(({ clear }) => clear);
    for (const robe of gone) Object.assign(robe, { have: false, clear: false });
    return gone.length > 0;
  }

  // What others ask

  /** How many of an item the player holds; gold is counted from the purse. */
  countOf(id: number): number {
    if (id === PropId.gold) return retrieveProxy(HomeProxy).data?.resource?.gold ?? 0;
    return this.listData.find((item) => item.id === id)?.count ?? 0;
  }
  /** How often the player's materials would do. */
  canCompositeNum(needItems: Needs): number {
    return Math.min(...needItems.map(({ id, count }) => Math.floor(this.countOf(id ?? 0) / (count || 1))));
  }
  canComposite(needItems: Needs): boolean {
    return this.canCompositeNum(needItems) > 0;
  }
  /** Something can be merged. */
  checkMergeTip(): boolean {
    return this.mergeData.some(({ needItems }) => this.canComposite(needItems));
  }
  getCompoundItemByID(id: number): CompoundItem | undefined {
    return this.mergeData.find((recipe) => recipe.id === id);
  }
  getClothItemByItemID(id: number): ClothItem | undefined {
    return this.clothItems.find((robe) => robe.id === id);
  }

  // What the player asks for

  /** One use at a time: whatever is tapped before the answer has come spends nothing. */
  useItemReq(use: ItemUse): void {
    if (this.#isUsing) return;
    this.#isUsing = true;
    this.lastUseItemData = use;
    busyUntil(PropCommand.PROP_USE_ITEM_STATUS);
    const { itemID, count, targetID, params } = use;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.USE_ITEM, itemID, count, targetID, params });
  }
  handleUseItemStatus(status: Status): void {
    this.#isUsing = false;
    if (this.lastUseItemData) tellOutcome(status, this.lastUseItemData);
  }
}

export function registerPropCommand(): void {
  const on = routesTo(PropProxy);
  const ask = NetCommand.SOCKET_REQUEST;
  on(PropCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(PropCommand.PROP_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(PropCommand.PROP_USE_ITEM_REQ, (proxy, use) => proxy.useItemReq(use));
  on(PropCommand.PROP_USE_ITEM_STATUS, (proxy, status) => proxy.handleUseItemStatus(status));
  on(PropCommand.PROP_COMPOSITE_ITEM_REQ, (_, merge) => sendNotification(ask, { id: Action.COMPOSITE_ITEM, ...merge }));
  on(PropCommand.PROP_HANDLE_CLOTH_REQ, (_, choice) => sendNotification(ask, { id: Action.HANDLE_CLOTH, ...choice }));
  on(PropCommand.PROP_SET_PALACE_SLOGON_REQ, (_, slogon) => sendNotification(ask, { id: Action.SET_PALACE_SLOGON, ...slogon }));
}

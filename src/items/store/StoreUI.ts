import type { PageHooks } from '../../app/AppContainer.ts';
import { ask } from '../../net/ask.ts';
import { middleOf, riseRewards } from '../../ui/common/rewards.ts';
import { Code, type Status, type StoreGift, type StoreItem } from '../../../content/proto/messages.ts';
import { say, succeeded, toast } from '../../app/answers.ts';
import { convertTime } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import type { Box } from '../../kit/index.ts';
import type { StoreListItemUI } from '../../layouts/items/store/StoreListItemUI.ts';
import type { StoreNormalItemUI } from '../../layouts/items/store/StoreNormalItemUI.ts';
import { StorePageUI } from '../../layouts/items/store/StorePageUI.ts';
import type { StoreSpecialItemUI } from '../../layouts/items/store/StoreSpecialItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { emptySocket, PropItem } from '../../ui/common/PropItem.ts';
import { StoreCommand } from '../StoreCommand.ts';
import { StoreProxy } from '../StoreProxy.ts';
import { WelfareProxy } from '../WelfareProxy.ts';
import { StoreUIMediator } from './StoreUIMediator.ts';

const Tabs = { items: 0, packs: 1 } as const;
/** The number of places that a pack has for its items. */
const placesInPack = 8;
const wingWidth = 185;
/** As the `buyCount` of a single item this says that there is no limit, as its `vipLevel` that everybody may buy it. */
const none = -1;

const refusals: Readonly<Record<number, string>> = {
  [Code.GOLD_NO_ENOUGH]: '元宝不足',
  [Code.INVALID_ID]: '商品不存在',
  [Code.STORE_ITEM_NO_ENOUGH]: '剩余购买次数不足',
};

/** Puts an item's icon into its place, or an empty frame. */
function showIcon(place: Box, id: number | null | undefined, count?: number | null): void {
  let icon = place.children[0] as PropItem | undefined;
  if (!icon) {
    icon = place.add(PropItem);
    icon.itemWidth = place.width;
  }
  icon.propId = id;
  if (!id) icon.btn.skin = emptySocket;
  icon.propCount = count;
  icon.propClick = icon.propLight = !!id;
}

const noteSpending = (name: string | null | undefined, gold: number | null): void =>
  sendNotification(GameCommand.GOLD_USED_RECORD, { str: `商城;购买${name ?? ''}`, needGold: gold ?? 0 });

/** Where gold is spent: single items with their limits, and gift packs for some days. */
export class StoreUI extends StorePageUI implements PageHooks {
  readonly #store = retrieveProxy(StoreProxy);
  readonly #normalRows = this.normalList.of<StoreItem>({
    build: (cell, row) => cell.buyBtn.onTap(() => void this.#buyItem(row(), cell.buyBtn)),
    render: (cell, row) => this.#showItem(cell, row),
  });
  readonly #specialRows = this.specialList.of<StoreGift>({
    build: (cell, row) => cell.buyBtn.onTap(() => void this.#buyPack(row(), cell.buyBtn)),
    render: (cell, row) => this.#showPack(cell, row),
  });

  constructor() {
    super();
    new StoreUIMediator(this);
    this.btnTab.selectHandler = (tab) => this.#openTab(tab);
    this.addImg.onTap(() => sendNotification(SceneCommand.SHOW_RECHARGE));
    this.update();
    this.updateTimer();
  }

  get #items(): readonly StoreItem[] {
    return this.#store.data?.storeItems ?? [];
  }
  get #packs(): readonly StoreGift[] {
    return this.#store.data?.storeGifts ?? [];
  }

  onUpdate(wanted?: BodyOf<'STORE'>): void {
    const row = wanted ? this.#items.findIndex(({ itemId }) => itemId === wanted) : -1;
    if (row < 0) return;
    this.btnTab.selectedIndex = Tabs.items;
    this.#normalRows.scrollTo(row);
  }

  update(): void {
    fitText(this.wingLab, ownAmount('gold'), wingWidth);
    this.#normalRows.array = this.#items;
    this.#specialRows.array = this.#packs;
    this.#showSale();
  }

  updateTimer(): void {
    this.timeLab.text = caption('距离结束', convertTime(this.#store.data?.remainTime ?? 0));
  }

  #openTab(tab: number): void {
    this.listView.selectedIndex = tab;
    this.#showSale();
  }

  /** Shows the time left for the packs, or that there are none: the sale may end while the player looks at them. */
  #showSale(): void {
    const isShown = this.btnTab.selectedIndex === Tabs.packs;
    this.timeBox.visible = isShown && this.#packs.length > 0;
    this.tipLab.visible = isShown && !this.#packs.length;
  }

  #showItem(cell: StoreNormalItemUI, { itemId, gold, buyCount, vipLevel }: StoreItem): void {
    const { name = '', desc = '' } = tables.itemConfig[itemId ?? 0] ?? {};
    cell.titleLab.text = name;
    cell.infoLab.text = desc;
    cell.priceLab.text = gold ?? 0;
    const isLimited = buyCount !== none;
    cell.numLab.text = isLimited ? caption('限购数', buyCount ?? 0) : '';
    cell.buyBtn.set(isLimited ? { top: 0 } : { centerY: 0 });
    cell.buyBtn.gray = isLimited && !buyCount;
    cell.vipBox.visible = vipLevel !== none;
    cell.vipLab.text = `VIP${vipLevel ?? 0}`;
    showIcon(cell.awardBox, itemId);
  }

  #showPack(cell: StoreSpecialItemUI, { name, price, buyCount, items, vipLevel }: StoreGift): void {
    cell.vipBox.visible = (vipLevel ?? 0) > 0;
    cell.vipLabel.text = `VIP${vipLevel}`;
    cell.titleLab.text = name ?? '';
    cell.limitNum.text = caption('限购数', buyCount ?? 0);
    cell.priceBox.value = price ?? 0;
    cell.buyBtn.gray = !buyCount;
    cell.awardList.renderHandler = (place: StoreListItemUI, index) =>
      showIcon(place.awardBox, items[index]?.id, items[index]?.count);
    cell.awardList.array = Array.from({ length: placesInPack });
  }

  // Buying

  async #buyItem({ id, itemId, gold, buyCount, vipLevel }: StoreItem, button: Box): Promise<void> {
    if (!this.#mayBuy(vipLevel, buyCount, gold)) return;
    noteSpending(tables.itemConfig[itemId ?? 0]?.name, gold);
    const status = await ask(button, StoreCommand.STORE_GET_STORE_ITEM_REQ, { storeID: id!, count: 1 });
    if (succeeded(status)) void riseRewards([{ id: itemId, count: 1 }], middleOf(this));
    else this.#refuse(status);
  }

  async #buyPack({ id, name, price, buyCount, vipLevel }: StoreGift, button: Box): Promise<void> {
    if (!this.#mayBuy(vipLevel, buyCount, price)) return;
    noteSpending(name, price);
    const status = await ask(button, StoreCommand.STORE_GET_STORE_GIFT_REQ, { storeID: id!, count: 1 });
    if (succeeded(status)) this.#flyIntoBag(id);
    else this.#refuse(status);
  }

  /** Whether the player can buy something. If he can't, he is told why. */
  #mayBuy(vipLevel: number | null, buyCount: number | null, gold: number | null): boolean {
    if (retrieveProxy(WelfareProxy).vipLevel < (vipLevel ?? 0)) say(qvConcatText('达到VIP_any_才可购买', vipLevel ?? 0), this);
    else if (buyCount !== none && (buyCount ?? 0) < 1) toast('已达购买上限', this);
    else if ((gold ?? 0) > ownAmount('gold')) toast('元宝不足', this);
    else return true;
    return false;
  }

  /** What was in the pack flies into the bag. */
  #flyIntoBag(pack: number | null): void {
    const index = this.#packs.findIndex(({ id }) => id === pack);
    const places = this.specialList.getCell(index)?.awardList;
    for (const [at, { id }] of (this.#packs[index]?.items ?? []).entries()) {
      const place = places?.getCell(at);
      if (place) sendNotification(SceneCommand.SHOW_AWARD_ITEM_TWEEN, { id: id!, ...place.toStage() });
    }
  }

  #refuse({ code }: Status): void {
    const reason = refusals[code ?? 0];
    say(`${qvConcatText('购买失败')}${qvConcatText('，')}${reason ? qvConcatText(reason) : ''}`, this);
  }
}

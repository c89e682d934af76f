import { Code, type Item, type StoreActivity, StoreActivityItem } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { StoreActivityStoreDialogUI } from '../../layouts/activities/store/StoreActivityStoreDialogUI.ts';
import type { StoreHouseListItemUI } from '../../layouts/activities/store/StoreHouseListItemUI.ts';
import type { StoreListItemUI } from '../../layouts/activities/store/StoreListItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { exchange } from '../../ui/common/Exchange.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { isRunning } from '../records.ts';
import { StoreActivityFightUIMediator } from './StoreActivityFightUIMediator.ts';
import { StoreActivityStoreDialogMediator } from './StoreActivityStoreDialogMediator.ts';

const { COIN, GOLD, STORE, CHARGE } = StoreActivityItem.BuyType;

/** Tools that this shop doesn't sell itself: the button leads to the page where the player gets them. */
const links: Readonly<Record<number, { readonly label: string; readonly go: (tool?: number) => void }>> = {
  [STORE]: { label: '前往购买', go: (tool) => sendNotification(SceneCommand.SHOW_STORE, tool) },
  [CHARGE]: { label: '前往充值', go: () => sendNotification(SceneCommand.SHOW_RECHARGE) },
};
const numerals = ['一', '二', '三', '四', '五', '六'];
const refusals = { [Code.NO_BUY_COUNT]: '已达购买上限' };

/** The tools of a store event: one tab sells them, the other lists those that the player has. */
export class StoreActivityStoreDialog extends StoreActivityStoreDialogUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #offers = this.storeList.of<StoreActivityItem>({
    build: (cell, offer) => cell.btn.onTap(() => void this.#buy(offer())),
    render: (cell, offer, index) => this.#showOffer(cell, offer, index),
  });
  readonly #held = this.houseList.of<Item>({
    build: (cell) => cell.btn.onTap(() => void this.#choose(this.houseList.indexOf(cell))),
    render: (cell, { id, count }) => this.#showTool(cell, id, this.#activities.scoreOf(id), count),
  });
  #id = 0;
  /** Opens the page to which the player has tapped his way, once this dialog has closed. */
  #leave: (() => void) | undefined;

  constructor() {
    super();
    new StoreActivityStoreDialogMediator(this);
    this.tabbar.selectHandler = (tab) => (this.viewStack.selectedIndex = tab);
  }

  get #event(): StoreActivity | undefined {
    return this.#activities.getStoreActivity(this.#id);
  }

  onUpdate(id: BodyOf<'STORE_ACTIVITY_STORE_DIALOG'>): void {
    if (id !== this.#id) this.storeList.scroll = this.houseList.scroll = 0;
    this.#id = id;
    this.#leave = undefined;
    this.tabbar.selectedIndex = 0;
    this.refresh();
  }

  onRenew(): void {
    this.refresh();
  }

  onDismiss(): void {
    if (!this.#leave) return;
    sendNotification(SceneCommand.CLOSE_STORE_ACTIVITY);
    sendNotification(SceneCommand.CLOSE_STORE_ACTIVITY_FIGHT);
    this.#leave();
  }

  refresh(): void {
    this.#offers.array = this.#event?.storeItems ?? [];
    this.#held.array = this.#activities.checkHadItems(this.#event?.hadItems ?? []);
    this.emptyLab.visible = !this.#held.array.length;
    fitText(this.goldLab, ownAmount('gold'), 200);
  }

  #showTool(cell: StoreHouseListItemUI, id: number | null, score: number | null, count?: number | null): void {
    const { name = '', desc = '' } = tables.itemConfig[id ?? 0] ?? {};
    cell.prop.propId = id;
    cell.prop.propCount = count;
    cell.nameLab.text = name;
    cell.descLab.text = desc;
    cell.scoreLab.text = caption('分数', score ?? 0);
  }

  #showOffer(cell: StoreListItemUI, { id, score, buyType, price, remainBuyCount }: StoreActivityItem, index: number): void {
    const link = links[buyType ?? 0];
    this.#showTool(cell, id, score);
    cell.titleLab.text = qvConcatText('活动礼包') + qvConcatText(numerals[index] ?? String(index + 1));
    cell.priceBox.visible = cell.limitLab.visible = !link;
    cell.priceImg.skin = `item_${buyType === COIN ? PropId.coin : PropId.gold}_small_png`;
    cell.priceLab.text = price ?? 0;
    cell.limitLab.text = `${qvConcatText('限购数')}:${remainBuyCount ?? 0}`;
    cell.btn.skin = link ? 'btn_red_png' : 'btn_yellow_png';
    cell.btnLab.qvKey = link?.label ?? '购买';
  }

  async #buy(offer: StoreActivityItem): Promise<void> {
    const link = links[offer.buyType ?? 0];
    if (link) {
      this.#leave = () => link.go(offer.id ?? undefined);
      return void this.close();
    }
    const { coin, gold } = retrieveProxy(HomeProxy).data?.resource ?? {};
    const [price, left] = [offer.price ?? 0, offer.remainBuyCount ?? 0];
    const isBought = await exchange(this, {
      gain: { id: offer.id, count: 1 },
      iconWidth: 75,
      refusals: {
        银两不足: offer.buyType === COIN && (coin ?? 0) < price,
        元宝不足: offer.buyType === GOLD && (gold ?? 0) < price,
        已达购买上限: left <= 0,
        活动已结束: !isRunning(this.#event!),
      },
      send: async () => {
        const tool = { activityID: this.#id, itemID: offer.id };
        const status = await ask(this.storeList, ActivityCommand.STORE_ACTIVITY_BUY_ITEM_REQ, tool);
        // Some servers push the number that is left and others don't. `left` is the number before the purchase, so this is right
        // for both.
        if (succeeded(status)) offer.remainBuyCount = left - 1;
        if (status.code === Code.NO_BUY_COUNT) offer.remainBuyCount = 0;
        return status;
      },
      reasons: refusals,
      failure: '购买失败',
    });
    this.refresh();
    if (isBought) sendNotification(StoreActivityFightUIMediator.UPDATE_DATA, undefined);
  }

  async #choose(index: number): Promise<void> {
    const status = await ask(this.viewStack, ActivityCommand.STORE_ACTIVITY_GET_INFO_REQ, { activityID: this.#id });
    const event = this.#activities.currentStoreActivity;
    if (!succeeded(status)) return toastFailure('获取活动信息失败', status, this);
    if (event?.id !== this.#id) return;
    if ((event.activeRemainTime ?? 0) > 0) return toast('当前不在活动时间内', this);
    void this.close();
    sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_FIGHT, index);
  }
}

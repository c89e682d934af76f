import { type BanquetCreditGood, Code } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { RestaurantExchangeDialogUI } from '../../layouts/gatherings/banquets/RestaurantExchangeDialogUI.ts';
import type { Box } from '../../kit/index.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { exchange } from '../../ui/common/Exchange.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { RestaurantExchangeDialogMediator } from './RestaurantExchangeDialogMediator.ts';

/** The shop in which players pay with banquet credit. Its goods change after some hours, or at once for gold. */
export class RestaurantExchangeDialog extends RestaurantExchangeDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(RestaurantProxy);
  readonly #goods = this.list.of<BanquetCreditGood>({
    build: (cell, good) => cell.btn.onTap(() => void this.#buy(good())),
    render: (cell, { itemID, needCredit, remainBuyTimes, discount }) => {
      cell.show(itemID, qvConcatText('_any_积分', needCredit ?? 0), remainBuyTimes);
      cell.tipBox.visible = !!discount;
      cell.tipLab.text = qvConcatText('_any_折', discount ?? 0);
    },
  });

  constructor() {
    super();
    new RestaurantExchangeDialogMediator(this);
    this.refreshBtn.onTap(() => this.#askToRenew());
  }

  onUpdate(): void {
    const { credit, store } = this.#proxy.data ?? {};
    this.fractionLabel.text = caption('宴会积分', credit ?? 0);
    this.#goods.array = store?.goods ?? [];
    this.wingRefreshLabel.text = `${store?.goldRefreshRemain ?? 0}/${store?.goldRefreshLimit ?? 0}`;
    this.updateTimer();
  }

  onRenew(): void {
    this.onUpdate();
  }

  updateTimer(): void {
    const left = this.#proxy.data?.store?.refreshRemainTime ?? 0;
    this.autoRefreshBox.visible = left > 0;
    this.autoRefreshLabel.text = convertTime(left);
  }

  get #counter(): readonly Box[] {
    return [this.list, this.refreshBtn];
  }

  #buy({ id, itemID, needCredit, remainBuyTimes }: BanquetCreditGood): Promise<boolean> {
    return exchange(this, {
      gain: { id: itemID, count: 1 },
      iconWidth: 100,
      refusals: { 兑换次数不足: !remainBuyTimes, 积分不足: (needCredit ?? 0) > (this.#proxy.data?.credit ?? 0) },
      send: () => ask(this.#counter, RestaurantCommand.BUY_BANQUET_CREDIT_GOOD_REQ, { goodID: id }),
      reasons: { [Code.INVALID_ID]: '商品已更新' },
    });
  }

  #askToRenew(): void {
    const { goldRefreshRemain, refreshNeedGold: needNum } = this.#proxy.data?.store ?? {};
    if (!goldRefreshRemain) return toast('刷新次数不足', this);
    if ((needNum ?? 0) > ownAmount('gold')) return toast('元宝不足', this);
    const fun = (): void => void this.#renew();
    const about = (): unknown => this.#proxy.data?.store?.goods[0]?.id;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, desc: qvConcatText('刷新列表'), needNum, about, fun });
  }

  async #renew(): Promise<void> {
    const status = await ask(this.#counter, RestaurantCommand.REFRESH_BANQUET_CREDIT_STORE_REQ);
    if (!succeeded(status)) toastFailure('刷新失败', status, this);
  }
}

import type { CreditItem, StoreActivity } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { StoreActivityExchangeDialogUI } from '../../layouts/activities/store/StoreActivityExchangeDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { exchange } from '../../ui/common/Exchange.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { StoreActivityExchangeDialogMediator } from './StoreActivityExchangeDialogMediator.ts';

/** Where the player buys items with the points that he has won in a store event. */
export class StoreActivityExchangeDialog extends StoreActivityExchangeDialogUI implements PageHooks {
  readonly #goods = this.list.of<CreditItem>({
    build: (cell, good) => cell.btn.onTap(() => void this.#exchange(good())),
    render: (cell, good) => cell.show(good.itemID, qvConcatText('_any_积分', good.needCredit ?? 0), good.remainBuyCount),
  });
  #id = 0;

  constructor() {
    super();
    new StoreActivityExchangeDialogMediator(this);
  }

  get #event(): StoreActivity | undefined {
    return retrieveProxy(ActivityProxy).getStoreActivity(this.#id);
  }

  onUpdate(id: BodyOf<'STORE_ACTIVITY_EXCHANGE_DIALOG'>): void {
    if (id !== this.#id) this.list.scroll = 0;
    this.#id = id;
    this.refresh();
  }

  onRenew(): void {
    this.refresh();
  }

  refresh(): void {
    this.creditLab.text = caption('活动积分', this.#event?.credit ?? 0);
    this.#goods.array = this.#event?.creditItems ?? [];
  }

  async #exchange({ id, itemID, needCredit, remainBuyCount }: CreditItem): Promise<void> {
    const { id: activityID, type: activityType, credit } = this.#event!;
    await exchange(this, {
      gain: { id: itemID, count: 1 },
      iconWidth: 165,
      refusals: { '已无可兑换次数！': !remainBuyCount, 积分不足: (credit ?? 0) < (needCredit ?? 0) },
      send: () => ask(this.list, ActivityCommand.BUY_ACTIVITY_CREDIT_ITEM_REQ, { activityType, activityID, goodID: id ?? 0 }),
    });
    this.refresh();
  }
}

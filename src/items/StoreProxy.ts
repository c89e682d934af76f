import { Action, type StoreData } from '../../content/proto/messages.ts';
import { Countdown } from '../app/Countdown.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { StoreCommand } from './StoreCommand.ts';

/** What is on sale for gold: single items, and gift packs for a limited time. */
export class StoreProxy extends RecordProxy<StoreData> {
  readonly #clock = new Countdown(
    'remainTime',
    () => (this.data ? [this.data] : []),
    () => sendNotification(StoreCommand.TIMER_UPDATE),
  );

  /** A push with `clear` ends the sale of gift packs. It holds nothing else. */
  override updateData(pushed: StoreData): void {
    if (!this.data || !pushed.clear) return super.updateData(pushed);
    this.data.storeGifts = [];
    this.checkData();
  }

  protected override checkData(): void {
    const data = this.data!;
    data.storeItems = data.storeItems.filter(({ clear }) => !clear);
    this.#clock.start();
    sendNotification(StoreCommand.STORE_UPDATE_STORE);
    sendNotification(HomeCommand.HOME_STORE_UPDATE);
  }

  override onRemove(): void {
    this.#clock.stop();
  }
}

export function registerStoreCommand(): void {
  const on = routesTo(StoreProxy);
  on(StoreCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(StoreCommand.STORE_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(StoreCommand.STORE_GET_STORE_ITEM_REQ, (_, purchase) => request({ id: Action.GET_STORE_ITEM, ...purchase }));
  on(StoreCommand.STORE_GET_STORE_GIFT_REQ, (_, purchase) => request({ id: Action.GET_STORE_GIFT, ...purchase }));
}

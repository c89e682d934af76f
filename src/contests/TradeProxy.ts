import { Action, type Trade } from '../../content/proto/messages.ts';
import { tables } from '../app/tables.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { TradeCommand } from './TradeCommand.ts';

/** Holds the next place of the day's trade route, and the latest results. A push replaces them and isn't merged. */
export class TradeProxy extends Proxy {
  data: Trade.Data | undefined;
  /** Of `result` and `oneKeyResult` only the later one is kept. */
  result: Trade.Result | undefined;
  oneKeyResult: Trade.OneKey.Result | undefined;
  oneKeyData: Trade.OneKey.Data | undefined;
  rank: Trade.Rank | undefined;
  /** The place with which the player has traded last. When the trade is shown, `data` already holds the next place. */
  currentPlace: Trade.Place | undefined;
  /** The player's silver before that trade, as far as the client knew. */
  silver = 0;

  /** The number of the next place, from 1. */
  get placeID(): number {
    return this.data?.place?.id ?? 1;
  }

  /** Whether the route is finished. Then the server names a place after the last country, and this place has no silver. */
  get isRouteDone(): boolean {
    return this.placeID > tables.TradePlaceConfig.length && !this.data?.place?.coins;
  }

  /** Takes a push. If it unlocks the one-key trade, it contains nothing else. The one-key trade is never locked again. */
  updateData(pushed: Trade.Data): void {
    const data = (this.data ??= pushed);
    if (pushed.oneKeyUnlocked) {
      data.oneKeyUnlocked = true;
      return;
    }
    data.place = pushed.place;
    sendNotification(TradeCommand.DATA_UPDATE);
  }

  updateResult(result: Trade.Result): void {
    [this.result, this.oneKeyResult] = [result, undefined];
  }
  updateOneKeyResult(result: Trade.OneKey.Result): void {
    [this.result, this.oneKeyResult] = [undefined, result];
  }

  // The last result is removed before a request. If the answer comes without a result, the page must not show an older one.

  tradeReq(placeID: number): void {
    this.currentPlace = this.data?.place ?? undefined;
    this.silver = retrieveProxy(HomeProxy).data?.resource?.coin ?? 0;
    this.result = undefined;
    request({ id: Action.TRADE, placeID });
  }
  tradeOneKeyReq({ placeID }: Trade.OneKey): void {
    this.oneKeyResult = undefined;
    request({ id: Action.TRADE_ONE_KEY, placeID });
  }

  getPlaceName(index: number): string {
    return tables.TradePlaceConfig[index]?.name ?? '';
  }
  /** "2.菲律宾". */
  getPlaceTitle(id: number): string {
    return `${id}.${this.getPlaceName(id - 1)}`;
  }
}

export function registerTradeCommand(): void {
  const on = routesTo(TradeProxy);
  on(TradeCommand.DATA_INIT, (proxy, data) => (proxy.data = data));
  on(TradeCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(TradeCommand.TRADE_RESULT_RESP, (proxy, result) => proxy.updateResult(result));
  on(TradeCommand.TRADE_RANK_RESP, (proxy, rank) => (proxy.rank = rank));
  on(TradeCommand.TRADE_ONE_KEY_DATA_RESP, (proxy, offer) => (proxy.oneKeyData = offer));
  on(TradeCommand.TRADE_ONE_KEY_RESULT_RESP, (proxy, result) => proxy.updateOneKeyResult(result));
  on(TradeCommand.TRADE_REQ, (proxy, placeID) => proxy.tradeReq(placeID));
  on(TradeCommand.TRADE_ONE_KEY_REQ, (proxy, run) => proxy.tradeOneKeyReq(run));
  on(TradeCommand.TRADE_GET_RANK_REQ, () => request({ id: Action.TRADE_GET_RANK }));
  on(TradeCommand.TRADE_ONE_KEY_GET_DATA_REQ, () => request({ id: Action.TRADE_ONE_KEY_GET_DATA }));
}

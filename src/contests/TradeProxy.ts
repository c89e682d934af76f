import { Action, type Trade } from '../../content/proto/messages.ts';
import { tables } from '../app/tables.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { TradeCommand } from './TradeCommand.ts';

/** The day's route from country to country. A place, like every outcome, replaces the one before: none is merged. */
export class TradeProxy extends Proxy {
  data: Trade.Data | undefined;
  /** Of these two only the later is held. */
  result: Trade.Result | undefined;
  oneKeyResult: Trade.OneKey.Result | undefined;
  oneKeyData: Trade.OneKey.Data | undefined;
  rank: Trade.Rank | undefined;
  /** Whom the player has traded with last: the record has gone on by the time the trade is shown. */
  currentPlace: Trade.Place | undefined;
  /** What he had before that trade. */
  silver = 0;

  /** The number of the next place, from 1. */
  get placeID(): number {
    return this.data?.place?.id ?? 1;
  }

  /** Behind the last country lies a place without silver. Any other one has only lost its own. */
  get isRouteDone(): boolean {
    return this.placeID > tables.TradePlaceConfig.length && !this.data?.place?.coins;
  }

  /** A push that opens the one-key trade says nothing else, and no push closes it. */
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

  // An answer that comes without its outcome must not find an older one.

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

import { Action, type Aggress } from '../../content/proto/messages.ts';
import { Proxy, routesTo } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { AggressCommand } from './AggressCommand.ts';

/** Holds the crusade's current wave and the latest results from the server. Pages read a result when the answer has come. */
export class AggressProxy extends Proxy {
  data: Aggress.Data | undefined;
  /** Of `result` and `oneKeyResult` only the later one is kept. */
  result: Aggress.Result | undefined;
  oneKeyResult: Aggress.OneKey.Result | undefined;
  oneKeyData: Aggress.OneKey.Data | undefined;
  rank: Aggress.Rank | undefined;

  /** The number of the wave, from 1. */
  get batch(): number {
    return this.data?.batch ?? 1;
  }

  getEnemyDataByID(id: number | null): Aggress.Enemy | undefined {
    return this.data?.enemies.find((enemy) => enemy.id === id);
  }

  updateResult(result: Aggress.Result): void {
    [this.result, this.oneKeyResult] = [result, undefined];
  }
  updateOneKeyResult(result: Aggress.OneKey.Result): void {
    [this.result, this.oneKeyResult] = [undefined, result];
  }

  // The last result is removed before a request. If the answer comes without a result, the page must not show an older one.

  aggressReq({ enemyID }: Aggress): void {
    this.result = undefined;
    request({ id: Action.AGGRESS, enemyID });
  }
  aggressOneKeyReq({ batch }: Aggress.OneKey): void {
    this.oneKeyResult = undefined;
    request({ id: Action.AGGRESS_ONE_KEY, batch });
  }
}

export function registerAggressCommand(): void {
  const on = routesTo(AggressProxy);
  on(AggressCommand.DATA_INIT, (proxy, data) => (proxy.data = data));
  on(AggressCommand.DATA_RESP, (proxy, data) => (proxy.data = data));
  on(AggressCommand.AGGRESS_RESULT_RESP, (proxy, result) => proxy.updateResult(result));
  on(AggressCommand.AGGRESS_RANK_RESP, (proxy, rank) => (proxy.rank = rank));
  on(AggressCommand.AGGRESS_ONE_KEY_DATA_RESP, (proxy, offer) => (proxy.oneKeyData = offer));
  on(AggressCommand.AGGRESS_ONE_KEY_RESULT_RESP, (proxy, result) => proxy.updateOneKeyResult(result));
  on(AggressCommand.AGGRESS_REQ, (proxy, fight) => proxy.aggressReq(fight));
  on(AggressCommand.AGGRESS_ONE_KEY_REQ, (proxy, sweep) => proxy.aggressOneKeyReq(sweep));
  on(AggressCommand.AGGRESS_GET_RANK_REQ, () => request({ id: Action.AGGRESS_GET_RANK }));
  on(AggressCommand.AGGRESS_ONE_KEY_GET_DATA_REQ, () => request({ id: Action.AGGRESS_ONE_KEY_GET_DATA }));
}

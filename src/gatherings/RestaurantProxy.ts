import type { BanquetData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo } from '../mvc/index.ts';
import { RestaurantCommand } from './RestaurantCommand.ts';

/** The player's banquets. */
export class RestaurantProxy extends RecordProxy<BanquetData> {}

export function registerRestaurantCommand(): void {
  const on = routesTo(RestaurantProxy);
  on(RestaurantCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(RestaurantCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
}

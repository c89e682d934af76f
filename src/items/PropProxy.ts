import type { Item, ItemData } from '../../content/proto/messages.ts';
import { PropId } from '../app/constants.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { retrieveProxy, routesTo } from '../mvc/index.ts';
import { PropCommand } from './PropCommand.ts';

/** The player's bag. */
export class PropProxy extends RecordProxy<ItemData> {
  /** How many of an item the player holds; gold is counted from the purse. */
  countOf(id: number): number {
    if (id === PropId.gold) return retrieveProxy(HomeProxy).data?.resource?.gold ?? 0;
    return this.data?.items.find((item: Item) => item.id === id)?.count ?? 0;
  }
}

export function registerPropCommand(): void {
  const on = routesTo(PropProxy);
  on(PropCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(PropCommand.PROP_DATA_RESP, (proxy, data) => proxy.dataResp(data));
}

import { Action, type Item, type ItemData } from '../../content/proto/messages.ts';
import { PropId } from '../app/constants.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { type ItemUse, PropCommand } from './PropCommand.ts';

/** The player's bag. */
export class PropProxy extends RecordProxy<ItemData> {
  /** The use that was asked for last: its status is told to whoever wanted that item. */
  lastUseItemData: ItemUse | undefined;

  /** How many of an item the player holds; gold is counted from the purse. */
  countOf(id: number): number {
    if (id === PropId.gold) return retrieveProxy(HomeProxy).data?.resource?.gold ?? 0;
    return this.data?.items.find((item: Item) => item.id === id)?.count ?? 0;
  }

  useItemReq(use: ItemUse): void {
    this.lastUseItemData = use;
    const { itemID, count, targetID, params } = use;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.USE_ITEM, itemID, count, targetID, params });
  }
}

export function registerPropCommand(): void {
  const on = routesTo(PropProxy);
  on(PropCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(PropCommand.PROP_DATA_RESP, (proxy, data) => proxy.dataResp(data));
  on(PropCommand.PROP_USE_ITEM_REQ, (proxy, use) => proxy.useItemReq(use));
}

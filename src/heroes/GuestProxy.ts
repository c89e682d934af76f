import type { HeroData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo } from '../mvc/index.ts';
import { GuestCommand } from './GuestCommand.ts';

/** The heroes of the house. */
export class GuestProxy extends RecordProxy<HeroData> {}

export function registerGuestCommand(): void {
  const on = routesTo(GuestProxy);
  on(GuestCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(GuestCommand.GUEST_DATA_RESP, (proxy, data) => proxy.dataResp(data));
}

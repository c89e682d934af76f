import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { GameCommand } from './GameCommand.ts';
import { StatCommand } from './StatCommand.ts';

/** Hands what players do to the analytics of the native shell, if there is one. */
export class StatProxy extends Proxy {
  updateStat(event: string, items?: object): void {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'stat_event', data: { event, items } });
  }
}

export function registerStatCommand(): void {
  routesTo(StatProxy)(StatCommand.STAT_EVENT, (proxy, { event, data }) => proxy.updateStat(event, data));
}

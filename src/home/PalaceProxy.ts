import { Action, type Palace, type TitleOwner } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { insistBusy } from '../net/ask.ts';
import { request } from '../net/requests.ts';
import { PalaceCommand } from './PalaceCommand.ts';

/** Who holds the highest titles of the server, and whether the player has greeted them today. */
export class PalaceProxy extends RecordProxy<Palace> {
  /** Removes the holders who have lost their title. The server marks them with `clear`. */
  protected override checkData(): void {
    for (const title of this.data?.titles ?? []) title.owners = title.owners.filter(({ clear }) => !clear);
    sendNotification(PalaceCommand.DATA_UPDATE);
  }

  getData(): void {
    void insistBusy({ id: Action.GET_PALACE });
  }

  greetReq(): void {
    request({ id: Action.GREET });
  }

  getCurrentTitle(titleID: number | null, index = 0): TitleOwner | undefined {
    return this.data?.titles.find(({ id, owners }) => id === titleID && owners.length)?.owners[index];
  }

  /** The first title that somebody holds. */
  getHasTilte(): number | null | undefined {
    return this.data?.titles.find(({ owners }) => owners.length)?.id;
  }
}

export function registerPalaceCommand(): void {
  const on = routesTo(PalaceProxy);
  on(PalaceCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(PalaceCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(PalaceCommand.GET_DATA_REQ, (proxy) => proxy.getData());
  on(PalaceCommand.GREET_REQ, (proxy) => proxy.greetReq());
}

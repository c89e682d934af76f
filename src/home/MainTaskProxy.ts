import type { MainTask } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { MainTaskCommand } from './MainTaskCommand.ts';

/** The task of the main line that the player is on. */
export class MainTaskProxy extends RecordProxy<MainTask> {
  override dataResp(pushed: MainTask): void {
    // Of the task before nothing may stay.
    if (this.data && pushed.id && pushed.id !== this.data.id) Object.assign(this.data, pushed);
    super.dataResp(pushed);
  }

  protected override changed(): void {
    sendNotification(MainTaskCommand.UPDATE_MAIN_TASK);
  }
}

export function registerMainTaskCommand(): void {
  const on = routesTo(MainTaskProxy);
  on(MainTaskCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(MainTaskCommand.DATA_UPDATE_RESP, (proxy, data) => proxy.dataResp(data));
}

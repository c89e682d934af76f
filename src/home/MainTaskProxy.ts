import { Action, type MainTask } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { MainTaskCommand } from './MainTaskCommand.ts';

/** The task of the main line that the player is on. */
export class MainTaskProxy extends RecordProxy<MainTask> {
  override updateData(pushed: MainTask): void {
    // A new task replaces the last one with all its fields. Merging would keep those that the new task leaves empty.
    if (this.data && pushed.id && pushed.id !== this.data.id) Object.assign(this.data, pushed);
    super.updateData(pushed);
  }

  protected override checkData(): void {
    sendNotification(MainTaskCommand.UPDATE_MAIN_TASK);
  }

  getRewardsReq(): void {
    request({ id: Action.GET_MAIN_TASK_REWARDS });
  }
}

export function registerMainTaskCommand(): void {
  const on = routesTo(MainTaskProxy);
  on(MainTaskCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(MainTaskCommand.DATA_UPDATE_RESP, (proxy, data) => proxy.updateData(data));
  on(MainTaskCommand.GET_REWARDS_REQ, (proxy) => proxy.getRewardsReq());
}

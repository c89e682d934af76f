import { Action, type MainTask, type Status } from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { MainTaskCommand } from './MainTaskCommand.ts';

/** The task of the main line that the player is on. */
export class MainTaskProxy extends RecordProxy<MainTask> {
  /** The task whose reward was asked for: when the answer comes, the record is the next task's already. */
  #claimed: MainTask | undefined;

  /** The answer may have gone lost with the connection: a hero who has joined meanwhile is announced all the same. */
  override initData(task: MainTask): void {
    super.initData(task);
    if (this.#settleClaim(task.id !== this.#claimed?.id)) sendNotification(GameCommand.UNLOCK_GUEST);
  }

  override updateData(pushed: MainTask): void {
    // Of the task before nothing may stay.
    if (this.data && pushed.id && pushed.id !== this.data.id) Object.assign(this.data, pushed);
    super.updateData(pushed);
  }

  protected override checkData(): void {
    sendNotification(MainTaskCommand.UPDATE_MAIN_TASK);
  }

  getRewardsReq(): void {
    this.#claimed = this.data && { ...this.data };
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GET_MAIN_TASK_REWARDS });
  }

  getRewardsStatus(status: Status): void {
    this.#settleClaim(succeeded(status));
  }

  /** Tells whether a hero has joined. */
  #settleClaim(isGranted: boolean): boolean {
    const hero = isGranted && this.#claimed?.unlockHeroID;
    this.#claimed = undefined;
    if (hero) sendNotification(GameCommand.UNLOCK_GUEST_ID, hero);
    return !!hero;
  }
}

export function registerMainTaskCommand(): void {
  const on = routesTo(MainTaskProxy);
  on(MainTaskCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(MainTaskCommand.DATA_UPDATE_RESP, (proxy, data) => proxy.updateData(data));
  on(MainTaskCommand.GET_REWARDS_REQ, (proxy) => proxy.getRewardsReq());
  on(MainTaskCommand.GET_REWARDS_STATUS, (proxy, status) => proxy.getRewardsStatus(status));
}

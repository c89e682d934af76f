import { Action, type DailyTask, type DailyTaskData, type Status } from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { HomeCommand } from './HomeCommand.ts';
import { MissionCommand } from './MissionCommand.ts';
import { isDone } from './tasks/isDone.ts';

/** Claimable tasks come first, claimed ones last. */
const place = (task: DailyTask): number => (isDone(task) ? (task.gotten ? 2 : 0) : 1);

/** The tasks of the day, and what being busy brings. */
export class MissionProxy extends RecordProxy<DailyTaskData> {
  /** The tasks and chests whose claims wait for their answers, which come in this order. */
  #claimed: Record<'tasks' | 'targets', number[]> = { tasks: [], targets: [] };

  override initData(data: DailyTaskData): void {
    this.#claimed = { tasks: [], targets: [] };
    super.initData(data);
  }

  /** A reward can be taken. */
  get hasTip(): boolean {
    const { tasks = [], targets = [], activePoints } = this.data ?? {};
    return (
      tasks.some((task) => isDone(task) && !task.gotten) ||
      targets.some(({ points, gotten }) => (points ?? 0) <= (activePoints ?? 0) && !gotten)
    );
  }

  getOrderArr(): DailyTask[] {
    return (this.data?.tasks ?? []).toSorted((a, b) => place(a) - place(b));
  }

  protected override checkData(): void {
    sendNotification(HomeCommand.HOME_MISSION_UPDATE);
  }

  getDailyTaskRewardsReq(taskID: DailyTask.ID): void {
    this.#claimed.tasks.push(taskID);
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.DAILY_TASK_GET_REWARDS, taskID });
  }
  getActiveTargetRewardsReq(targetID: number): void {
    this.#claimed.targets.push(targetID);
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GET_ACTIVE_TARGET_REWARDS, targetID });
  }
  /** A server needn't push what its answer says already. */
  getRewardsStatus(kind: 'tasks' | 'targets', status: Status): void {
    const id = this.#claimed[kind].shift();
    const claimed = this.data?.[kind].find((each) => each.id === id);
    if (!succeeded(status) || !claimed || claimed.gotten) return;
    claimed.gotten = true;
    this.checkData();
  }
}

export function registerMissionCommand(): void {
  const on = routesTo(MissionProxy);
  on(MissionCommand.MISSION_DATA_INIT, (proxy, data) => proxy.initData(data));
  on(MissionCommand.MISSION_DAILY_TASK_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_REQ, (proxy, id) => proxy.getDailyTaskRewardsReq(id));
  on(MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_STATUS, (proxy, status) => proxy.getRewardsStatus('tasks', status));
  on(MissionCommand.MISSION_GET_ACTIVE_REWARDS_REQ, (proxy, id) => proxy.getActiveTargetRewardsReq(id));
  on(MissionCommand.MISSION_GET_ACTIVE_REWARDS_STATUS, (proxy, status) => proxy.getRewardsStatus('targets', status));
}

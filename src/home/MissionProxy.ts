import { Action, type DailyTask, type DailyTaskData, type Status } from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { HomeCommand } from './HomeCommand.ts';
import { MissionCommand } from './MissionCommand.ts';
import { isDone } from './tasks/isDone.ts';

/** Claimable tasks come first, claimed ones last. */
const place = (task: DailyTask): number => (isDone(task) ? (task.gotten ? 2 : 0) : 1);

/** The tasks of the day, and the chests that open for the activity points that they bring. */
export class MissionProxy extends RecordProxy<DailyTaskData> {
  /** Whether the reward of a task or a chest waits to be claimed. */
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
    request({ id: Action.DAILY_TASK_GET_REWARDS, taskID });
  }
  getActiveTargetRewardsReq(targetID: number): void {
    request({ id: Action.GET_ACTIVE_TARGET_REWARDS, targetID });
  }
  /** Marks the task or chest as claimed, because a server may send only the answer and not push the changed record. */
  getRewardsStatus(status: Status): void {
    const taskID = requestOf(Action.DAILY_TASK_GET_REWARDS, status)?.taskID;
    const targetID = requestOf(Action.GET_ACTIVE_TARGET_REWARDS, status)?.targetID;
    const { tasks = [], targets = [] } = this.data ?? {};
    const claimed = tasks.find(({ id }) => id === taskID) ?? targets.find(({ id }) => id === targetID);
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
  on(MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_STATUS, (proxy, status) => proxy.getRewardsStatus(status));
  on(MissionCommand.MISSION_GET_ACTIVE_REWARDS_REQ, (proxy, id) => proxy.getActiveTargetRewardsReq(id));
  on(MissionCommand.MISSION_GET_ACTIVE_REWARDS_STATUS, (proxy, status) => proxy.getRewardsStatus(status));
}

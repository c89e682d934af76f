import type { DailyTaskData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { HomeCommand } from './HomeCommand.ts';
import { MissionCommand } from './MissionCommand.ts';

/** The tasks of the day, and what being busy brings. */
export class MissionProxy extends RecordProxy<DailyTaskData> {
  /** A reward can be taken. */
  get hasTip(): boolean {
    const { tasks = [], targets = [], activePoints } = this.data ?? {};
    return (
      tasks.some(({ progress, target, gotten }) => (progress ?? 0) >= (target ?? 0) && !gotten) ||
      targets.some(({ points, gotten }) => (points ?? 0) <= (activePoints ?? 0) && !gotten)
    );
  }

  protected override changed(): void {
    sendNotification(HomeCommand.HOME_MISSION_UPDATE);
  }
}

export function registerMissionCommand(): void {
  const on = routesTo(MissionProxy);
  on(MissionCommand.MISSION_DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(MissionCommand.MISSION_DAILY_TASK_DATA_RESP, (proxy, data) => proxy.dataResp(data));
}

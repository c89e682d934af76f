import type { DailyTask, DailyTaskData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const MissionCommand = {
  MISSION_DATA_INIT: notice<DailyTaskData>('mission_data_init'),
  MISSION_DAILY_TASK_DATA_RESP: notice<DailyTaskData>('mission_daily_task_data_resp'),
  /** Claims what a task pays. */
  MISSION_GET_DAILY_TASK_REWARDS_REQ: notice<DailyTask.ID>('mission_get_daily_task_rewards_req'),
  MISSION_GET_DAILY_TASK_REWARDS_STATUS: notice<Status>('mission_get_daily_task_rewards_status'),
  /** Opens a chest, by the id of its threshold. */
  MISSION_GET_ACTIVE_REWARDS_REQ: notice<number>('mission_get_active_rewards_req'),
  MISSION_GET_ACTIVE_REWARDS_STATUS: notice<Status>('mission_get_active_rewards_status'),
} as const;

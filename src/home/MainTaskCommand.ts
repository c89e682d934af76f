import type { MainTask, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const MainTaskCommand = {
  DATA_INIT: notice<MainTask>('MainTaskCommand_data_init'),
  DATA_UPDATE_RESP: notice<MainTask>('MainTaskCommand_data_update_resp'),
  /** The player's task has changed. */
  UPDATE_MAIN_TASK: notice('HomeUIMediator_update_task'),
  GET_REWARDS_REQ: notice('MainTaskCommand_get_rewards_req'),
  GET_REWARDS_STATUS: notice<Status>('MainTaskCommand_get_rewards_status'),
} as const;

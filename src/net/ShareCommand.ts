import type { SocialData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const ShareCommand = {
  SHARE_DATA_INIT: notice<SocialData>('share_data_init'),
  SHARE_DATA_RESP: notice<SocialData>('share_data_resp'),
  GET_SHARE_AEARD_STATUS: notice<Status>('get_share_award_status'),
  GET_SHARE_TASK_REWARDS_STATUS: notice<Status>('get_share_task_rewards_status'),
} as const;

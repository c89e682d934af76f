import type { Achievement, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const AchieveCommand = {
  ACHIEVE_DATA_INIT: notice<Achievement[]>('achieve_data_init'),
  Receive_Achievement: notice<Achievement>('Receive_Achievement'),
  ACHIEVE_GET_AEARD_STATUS: notice<Status>('achieve_get_award_status'),
} as const;

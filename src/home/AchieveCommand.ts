import type { Achievement, GetAchievementRewards, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const AchieveCommand = {
  ACHIEVE_DATA_INIT: notice<Achievement[]>('achieve_data_init'),
  Receive_Achievement: notice<Achievement>('Receive_Achievement'),
  /** Chooses the achievement whose stages the dialog shows. */
  ACHIEVE_SELECT_INFO: notice<number>('achieve_select_info'),
  /** Claims what a stage pays. */
  ACHIEVE_GET_AEARD: notice<GetAchievementRewards>('achieve_get_award'),
  ACHIEVE_GET_AEARD_STATUS: notice<Status>('achieve_get_award_status'),

  // What has changed, for the page and for its dialog
  ACHIEVE_UPDATE_ACHIEVE: notice('achieve_update_achieve'),
  ACHIEVE_UPDATE_INFO: notice('achieve_update_info'),
} as const;

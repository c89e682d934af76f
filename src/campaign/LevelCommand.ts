import type { Stage, StageBossFightResult, StageFightResult, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const LevelCommand = {
  LEVEL_DATA_INIT: notice<Stage>('level_data_init'),
  LEVEL_FIGHT_RESULT_RESP: notice<StageFightResult>('level_fight_result_resp'),
  LEVEL_DATA_RESP: notice<Stage>('level_data_resp'),
  LEVEL_DATA_CHANGE: notice('level_data_change'),
  LEVEL_BOSS_FIGHT_RESULT_RESP: notice<StageBossFightResult>('level_boss_fight_result_resp'),
  LEVEL_FIGHT_STATUS: notice<Status>('level_fight_status'),
  LEVEL_BOSS_FIGHT_STATUS: notice<Status>('level_boss_fight_status'),
  /** Says, over the choice of heroes for a chapter's boss, what a battle order has brought. */
  RECOVER_STATUS: notice<string>('ui_fight_guest_select_dialog_recover_status'),
} as const;

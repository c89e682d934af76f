import type { Guide, Status } from '../../content/proto/messages.ts';
import { type Notice, notice } from '../mvc/index.ts';

export const GuideCommand = {
  DATA_INIT: notice<Guide.Type[]>('GuideCommand_data_init'),
  /** Starts the first step that is still due. */
  CHECK_GUIDE: notice('GuideCommand_check_guide'),
  /** Asks for a step, which is announced by its own notice if it may run. */
  SHOW_GUIDE: notice<Notice>('GuideCommand_show_guide'),
  /** The player has done what the present step wants. */
  CLOSE_GUIDE: notice('GuideCommand_close_guide'),

  // Steps
  CLICK_STEWARD: notice('GuideCommand_click_steward'),
  HANDLE_BUSINESS: notice('GuideCommand_handle_business'),
  HANDLE_AGRICULTURE: notice('GuideCommand_handle_agricultrue'),
  HANDLE_MILITARY: notice('GuideCommand_handle_military'),
  CLICK_STEWARD_CLOSE: notice('GuideCommand_click_steward_close'),
  CLICK_MENKE: notice('GuideCommand_click_menke'),
  CLICK_MAIN_TASK: notice('GuideCommand_click_main_task'),

  /** Whether the player is to be led to the main task when he comes home. */
  SET_SHOULD_GUIDE_MAIN_TASK: notice<boolean>('GuideCommand_set_should_guide_main_stask'),
  /** Whether the steps on the world map may come up. */
  SET_CAN_GUIDE_MAP_FUNC: notice<boolean>('GuideCommand_set_can_guide_map_func'),
  ADD_DONE_STATUS: notice<Status>('GuideCommand_add_done_status'),
} as const;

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
  CLICK_GO_OUT: notice('GuideCommand_click_go_out'),
  CLICK_LEVEL: notice('GuideCommand_click_level'),
  GO_HOME: notice('GuideCommand_go_home'),
  CLICK_MAIN_TASK: notice('GuideCommand_click_main_task'),
  CLICK_GIRL: notice('GuideCommand_click_girl'),
  SHOW_CHILDREN: notice('GuideCommand_show_children'),
  SHOW_YAMUN: notice('GuideCommand_show_yamun'),
  SHOW_CELL: notice('GuideCommand_show_cell'),
  SHOW_SEARCH: notice('GuideCommand_show_search'),
  SHOW_MEIPO: notice('GuideCommand_show_meipo'),

  /** The mansion or the world map is drawn at another scale: a step that points into it has to follow. */
  HOME_SCALE_UPDATE: notice<number>('GuideCommand_home_scale_update'),
  MAP_SCALE_UPDATE: notice<number>('GuideCommand_map_scale_update'),
  /** Whether the player is to be led to the main task when he comes home. */
  SET_SHOULD_GUIDE_MAIN_TASK: notice<boolean>('GuideCommand_set_should_guide_main_stask'),
  /** Whether the steps on the world map may come up. */
  SET_CAN_GUIDE_MAP_FUNC: notice<boolean>('GuideCommand_set_can_guide_map_func'),
  ADD_DONE_STATUS: notice<Status>('GuideCommand_add_done_status'),
} as const;

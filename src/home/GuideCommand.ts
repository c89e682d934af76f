import type { Guide, Status } from '../../content/proto/messages.ts';
import { type Notice, notice } from '../mvc/index.ts';

export const GuideCommand = {
  DATA_INIT: notice<Guide.Type[]>('GuideCommand_data_init'),
  /**
   * Asks for a step of the tutorial. If the step may begin, its own notice below follows. Most steps need no request: they begin
   * when the player comes to their place.
   */
  SHOW_GUIDE: notice<Notice>('GuideCommand_show_guide'),
  /** The player has done what the current step wants. */
  CLOSE_GUIDE: notice('GuideCommand_close_guide'),

  // The steps. The page that holds a step's control listens to its notice, and shows the hint by `SceneCommand.SHOW_GUIDE_PAGE`.
  CLICK_STEWARD: notice('GuideCommand_click_steward'),
  HANDLE_BUSINESS: notice('GuideCommand_handle_business'),
  HANDLE_AGRICULTURE: notice('GuideCommand_handle_agricultrue'),
  HANDLE_MILITARY: notice('GuideCommand_handle_military'),
  CLICK_STEWARD_CLOSE: notice('GuideCommand_click_steward_close'),

  CLICK_MENKE: notice('GuideCommand_click_menke'),
  CLICK_GUEST_STEWARD: notice('GuideCommand_click_guest_steward'),
  SHOW_GUEST_RULE: notice('GuideCommand_show_guest_rule'),
  UPGRADE_HERO: notice('GuideCommand_upgrade_hero'),
  CLICK_MENKE_CLOSE: notice('GuideCommand_click_menke_close'),
  SHOW_AND_CLICK_GUEST_BOOK: notice('GuideCommand_show_and_click_guest_book'),
  SHOW_GUEST_BOOK_DETAIL: notice('GuideCommand_show_guest_book_detail'),
  SHOW_GUEST_BOOK_DETAIL_ADD: notice('GuideCommand_show_guest_book_detail_add'),

  CLICK_GO_OUT: notice('GuideCommand_click_go_out'),
  CLICK_LEVEL: notice('GuideCommand_click_level'),
  CLICK_LEVEL_SECTION: notice('GuideCommand_click_level_section'),
  CLICK_LEVEL_FIGHT: notice('GuideCommand_click_level_fight'),
  GO_HOME: notice('GuideCommand_go_home'),
  CLICK_MAIN_TASK: notice('GuideCommand_click_main_task'),

  CLICK_GIRL: notice('GuideCommand_click_girl'),
  SHOW_GIRL_INTIMACY: notice('GuideCommand_show_girl_intimacy'),
  SHOW_GIRL_GLAMOUR: notice('GuideCommand_show_girl_glamour'),
  SHOW_GIRL_RULE_TIPS: notice('GuideCommand_show_girl_rule_tips'),
  CHONGXIN_GIRL: notice('GuideCommand_chongxin_girl'),

  SHOW_CHILDREN: notice('GuideCommand_show_children'),
  SHOW_CELL: notice('GuideCommand_show_cell'),
  SHOW_SEARCH: notice('GuideCommand_show_search'),
  SHOW_SEARCH_RULE: notice('GuideCommand_show_search_rule'),

  SHOW_YAMUN: notice('GuideCommand_show_yamun'),
  SHOW_YAMUN_SHIYE_COME: notice('GuideCommand_show_yamun_shiye_come'),
  SHOW_YAMUN_CLICK_STEWARD: notice('GuideCommand_show_yamun_click_steward'),
  SHOW_YAMUN_APPROVE: notice('GuideCommand_show_yamun_approve'),
  SHOW_YAMUN_FIGHT_INFO: notice('GuideCommand_show_yamun_fight_info'),
  SHOW_YAMUN_SHIYE_OUT: notice('GuideCommand_show_yamun_shiye_out'),

  SHOW_MEIPO: notice('GuideCommand_show_meipo'),
  SHOW_MEIPO_CLICK_UNION: notice('GuideCommand_show_meipo_union'),
  SHOW_MEIPO_ZHAOQIN: notice('GuideCommand_show_meipo_zhaoqin'),
  SHOW_MEIPO_ZHAOQIN_INFO: notice('GuideCommand_show_meipo_zhaoqin_info'),
  SHOW_MEIPO_TIQIN: notice('GuideCommand_show_meipo_tiqin'),
  SHOW_MEIPO_TIQIN_INFO1: notice('GuideCommand_show_meipo_tiqin_info1'),
  SHOW_MEIPO_TIQIN_INFO2: notice('GuideCommand_show_meipo_tiqin_info2'),
  SHOW_MEIPO_TIQIN_INFO3: notice('GuideCommand_show_meipo_tiqin_info3'),
  SHOW_MEIPO_UNION_ATTR: notice('GuideCommand_show_meipo_union_attr'),

  SHOW_MAINTASK_STEWARD: notice('GuideCommand_show_maintask_steward'),
  SHOW_MAINTASK_STEWARD_UPGRADE: notice('GuideCommand_show_maintask_steward_upgrade'),
  SHOW_RESTAURANT: notice('GuideCommand_show_restaurant'),

  /** Plays the story of how the lantern shop was nearly sold. After it the tutorial leads the player to his wives. */
  GIRL_START_STORY: notice('GuideCommand_girl_start_story'),
  /**
   * The mansion, or the world map, is drawn at another scale. The current step is announced again, so that its hint finds the
   * control.
   */
  HOME_SCALE_UPDATE: notice<number>('GuideCommand_home_scale_update'),
  MAP_SCALE_UPDATE: notice<number>('GuideCommand_map_scale_update'),
  /** Whether the hero has joined after whose arrival the tutorial presents the wives. */
  SET_SHOULD_GUIDE_GIRL: notice<boolean>('GuideCommand_set_should_guide_girl'),
  /** Whether the main task has sent the player to raise a hero. The pages of the heroes then show him how. */
  SET_SHOULD_MAIN_TASK_GUIDE_STEWARD: notice<boolean>('GuideCommand_set_should_main_stask_guide_steward'),
  ADD_DONE_STATUS: notice<Status>('GuideCommand_add_done_status'),
} as const;

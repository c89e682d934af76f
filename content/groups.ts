/** What loads together under one name. */
export interface Group {
  readonly name: string;
  readonly keys?: readonly string[];
  /** Names of the folders whose pictures belong to it; the group's own name unless told. */
  readonly folders?: readonly string[];
  /** Takes these pictures from the folders of "home". */
  readonly takes?: RegExp;
  /** Of its pictures, those that its page doesn't open with: they come right after it, and nobody waits for them. */
  readonly later?: RegExp;
}

const tables = (...names: string[]) => names.map((name) => `${name}_json`);
const series = (name: string, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => `${name}${from + i}_jpg`);

/**
 * The groups of the resource list. "preload" loads first, "basic" before the login, and while the player reads the first page what he
 * isn't let in without: "story" if he is new, else "home". The others are fetched ahead in this order while he looks around, and waited
 * for when their page first opens.
 * A picture belongs to the group of the deepest of its folders that has one, so a new picture joins by itself; what has none, such as
 * item icons and portraits, loads when it is shown.
 */
export const groups: readonly Group[] = [
  {
    name: 'preload',
    folders: [],
    // prettier-ignore
    keys: [
      'merged_proto', 'server_atlas', 'button_font_fnt', 'tab_font_fnt', 'girl_json', 'preload_atlas', 'title_font_fnt',
      'bg_create_role_input_png', 'bg_server_btn_png', 'bg_server_info_png', 'bg_server_item_png', 'btn_server_start_png',
      'icon_server_line_png', 'icon_server_title_last_png', 'bg_game_jpg', 'bg_dialog_title_red_png', 'bg_dialog_blue_png',
      'user_head_atlas', 'text_config_json', 'bg_toast_png', 'btn_blue_png', 'btn_close_png', 'btn_red_png',
      'btn_yellow_big_png', 'btn_yellow_png', 'icon_loading_png', 'icon_server_title_list_png', 'preload_atlas_zhs',
      'createRole_atlas_zhs', 'server_atlas_zhs', 'pre_start_story_json', 'end_start_story_json', 'bg_game_icon_png',
      'progressBar_atlas', 'bg_pb_special_png', 'bg_pb_special_progress_png', 'girl_chongxin_story_json',
      'guest_font_fnt', 'ic_wife_heart_png',
    ],
  },
  {
    name: 'basic',
    folders: [],
    keys: [
      ...tables(
        'item',
        'hero',
        'girl',
        'book',
        'halo',
        'vip',
        'level',
        'title',
        'chapters',
        'bossRes_config',
        'enemy',
        'prisoner',
      ),
      ...tables('npc', 'place', 'miracle', 'activity', 'mainTask', 'affair', 'rule_config', 'guide_story'),
      'wife_font_fnt',
      'mission_font_fnt',
      'vip_font_fnt',
    ],
  },
  {
    name: 'createrole',
    folders: ['createRole'],
    keys: ['gd_user_title_4_png', 'user_body_atlas'],
    later: /user_body\./,
  },
  // Scenes and people of a new player's first day, one after the other.
  {
    name: 'appointment',
    folders: [],
    // prettier-ignore
    keys: [
      'yd_1_png', 'wife_full_2018_png',
      'gd_bg_user_addlevel_success_jpg', 'light_user_addlevel_png', 'bg_user_addlevel_scroll_png',
      'text_user_addlevel_success_png', 'ic_user_addlevel_scroll_png', 'bg_user_addlevel_level_tip1_png',
      'gd_bg_user_addlevel_success_up_title_tip1_png', 'yd_2_png',
    ],
  },
  {
    name: 'evening',
    folders: [],
    keys: [
      'bg_wives_chongxing_jpg',
      'bg_wives_item_title_png',
      'wife_special_2018_png',
      'first_night_png',
      'yd_6_png',
      'gd_full_1000_png',
    ],
  },
  // Mansion and map, and what all pages share.
  {
    name: 'home',
    folders: ['basic', 'home', 'world'],
    later:
      /\/basic\/(?!\w*(navigation|page_t|exit|rule_tips|question|add\.|wing))|tag_world|notice|exclamation|people\/(meipo|zisi)|btn_(vip_gift|activity|card_gift_year|come_in|setting|mails|store_act|hero_act|festival|share)/,
  },
  { name: 'morning', folders: [], keys: [1003, 1001, 1004, 1002].map((hero) => `story_guest_${hero}_png`) },
  {
    name: 'story',
    keys: [...tables('hero', 'start_story_1', 'girl_show_story', 'girl_start_story'), 'guide_finger_atlas', 'pre_story_fnt'],
    takes: /story_tips|game_tip|guest_item|recharge/,
    later: /\/yd_|night/,
  },
  { name: 'steward' },
  { name: 'guest', keys: tables('heroStatus', 'hero_group'), later: /guest_info|skill_item|guest_way|children_light/ },
  // No page waits for it: it has come before the player has left his mansion, with the way to his first fight.
  { name: 'map', takes: /bg_world_\d/, keys: ['bg_world_1_jpg', 'bg_level_1_jpg'] },
  { name: 'level', keys: tables('boss'), later: /text_level|select/ },
  { name: 'prop', folders: ['prop', 'windfall'], later: /fashion|bg_windfall/ },
  { name: 'mission', keys: tables('dailyTask') },
  { name: 'achieve', keys: tables('achievement') },
  { name: 'store' },
  { name: 'publicfun' },
  { name: 'welfare', folders: ['welfare', 'calendar'], later: /bg_welfare_(miracle|year|first|second|seven|add|month)/ },
  // Lights and effects that several pages share, and what lies among them.
  {
    name: 'common',
    keys: ['user_body_atlas', 'gd_user_title_4_png', 'fight_boss_atlas'],
    takes: /light|fight_boss|book_effect|miracle|wives|restaurant|academy|yamun|boss|worship|\/up\.|\/exile\//,
  },
  // As for the map: of these a page shows one, and waits for none.
  { name: 'vipGifts', keys: series('bg_welfare_V', 2, 9) },
  { name: 'userinfo', folders: ['user'], keys: ['upgrade_level_atlas'] },
  { name: 'recharge' },
  { name: 'rechargeRewards', folders: ['reward'] },
  { name: 'timeLimitRewards' },
  { name: 'wives', keys: ['bg_wives_item_2000_jpg'] },
  { name: 'mail' },
  { name: 'children' },
  { name: 'marriage' },
  { name: 'rank', keys: ['rank_atlas', 'rank_atlas_zhs'] },
  { name: 'search', later: /taijiLight|dialog|bg_search_[234]|btn_search_(10|[1235678])\./ },
  { name: 'houses', keys: series('search_house_', 1, 12) },
  { name: 'cell' },
  { name: 'school' },
  {
    name: 'yamun',
    later: /yamun_fight|yamen_bg|chat_special|result|news|state|wanted|drum|peace|board|btn_yamun_(select|refuse)/,
  },
  { name: 'copy', keys: tables('dungeon') },
  { name: 'restaurant', later: /dance|detail|bay|valance|bg_\w*msg|cross|hold|table_|join/ },
  { name: 'academy', later: /site|book_|suppress|text_academy/ },
  {
    name: 'alliance',
    keys: tables('unionCopy', 'unionDailyConstruction'),
    later: /night|fight|created|copy_|member_|boss|applicant|heir/,
  },
  { name: 'palace' },
  { name: 'rankactivity', folders: ['rankActivities'] },
  { name: 'heroActivities_1', folders: ['heroActivities'] },
  { name: 'heroActivities_2', folders: ['heroActivities'] },
  { name: 'storeActivities_2', folders: ['storeActivities'] },
  { name: 'storeActivities_5', folders: ['storeActivities'] },
  { name: 'storeActivities_7', folders: ['storeActivities'] },
  { name: 'storeActivities_9', folders: ['storeActivities'] },
  {
    name: 'trade',
    keys: [
      ...tables('trade_place'),
      'trade_atlas',
      'trade_atlas_zhs',
      'trade_fnt',
      'bg_trade_0_jpg',
      'bg_trade_1_jpg',
      'bg_trade_2_jpg',
    ],
    later: /fight|balance|hand|atlas/,
  },
  { name: 'aggress' },
  { name: 'share' },
  {
    name: 'zhongqiu',
    folders: ['festival', 'zhongqiu'],
    keys: ['bg_mask_world_png', 'zhongqiu_atlas', 'zhongqiu_atlas_zhs', 'festival_star_atlas', 'zhongqiu_font_fnt'],
  },
  { name: 'chargeActivity', folders: ['chargeActivies'] },
  {
    name: 'guoqing',
    folders: ['festival', 'guoqing'],
    keys: ['bg_mask_world_png', 'zhongqiu_atlas', 'guoqing_atlas', 'festival_star_atlas', 'guoqing_font_fnt'],
  },
];

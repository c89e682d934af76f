import { wives } from './config/girl.ts';
import { heroes } from './config/hero.ts';
import { stewardTalks } from './story/guide.ts';
import { appointment, firstMorning, prologue, supper } from './story/opening.ts';
import { texts } from './text/table.ts';

/** Files that load together under one name. */
export interface Group {
  readonly name: string;
  readonly keys?: readonly string[];
  /** The names of the folders whose pictures belong to the group. By default it is the folder with the group's name. */
  readonly folders?: readonly string[];
  /** Takes these pictures from the folders of "shared". */
  readonly takes?: RegExp;
  /** A scene of a new player's first day. For other players the group isn't loaded. */
  readonly isOpening?: true;
  /**
   * What else loads with or after this group: the code of all pages, or the music. `leisure` also loads the music, and from there on the
   * client makes pauses between the groups, so that a slow phone has time for the player.
   */
  readonly brings?: 'code' | 'music' | 'leisure';
  /** The texts of a new player's scene. Its characters get a font file of their own, so that it doesn't wait for thousands of others. */
  readonly reads?: readonly unknown[];
}

const tables = (...names: string[]) => names.map((name) => `${name}_json`);
const series = (name: string, from: number, to: number, ending = 'jpg') =>
  Array.from({ length: to - from + 1 }, (_, i) => `${name}${from + i}_${ending}`);

/**
 * The groups of the resource list. "preload" loads first, and "basic" before the login. While the player reads the first page, the group
 * loads that he needs to get in: "story" if he is new, else "home". The others are fetched ahead in this order while he looks around. If
 * one isn't there when its page first opens, the page waits for it. A picture belongs to the group of the deepest of its folders that has
 * one, so a new picture joins by itself. Pictures without a group, such as item icons and portraits, load when they show. A page only
 * waits for the pictures with which it opens; `npm run sights` finds these.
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
  // A new player's first day begins here, scene by scene. The frame of the stories and the finger of the tutorial are also used later.
  {
    name: 'story',
    folders: [],
    keys: [
      ...tables('hero', 'start_story_1', 'girl_show_story', 'girl_start_story'),
      'pre_story_fnt',
      'gd_bg_story_tips_png',
      'bg_story_plinth_png',
      'text_story_jump_png',
      'guide_finger_atlas',
      'guide_finger_png',
      'guide_shadow_png',
    ],
    reads: [prologue, '【点击继续】'],
  },
  {
    name: 'createrole',
    folders: ['createRole'],
    keys: ['user_body_atlas'],
    isOpening: true,
    reads: ['点击头像选择人物', '创建角色'],
  },
  {
    name: 'appointment',
    isOpening: true,
    brings: 'code',
    reads: [appointment, texts['即日起，您每天将获得'], '点击任意处前往...'],
  },
  { name: 'evening', isOpening: true, reads: [supper, texts['老爷，今日之后奴家']] },
  {
    name: 'night',
    isOpening: true,
    // Also the names on ribbons, which are written in the same font.
    reads: [texts.次日清晨AAA, wives[2018]!.name, [1000, 1003, 1001, 1004, 1002].map((hero) => heroes[hero]!.name)],
  },
  { name: 'home', folders: [] },
  { name: 'morning', isOpening: true, brings: 'music', reads: [firstMorning, stewardTalks] },
  // The pages to which the tutorial leads. The titles of miracles are named here, because whether these show is a matter of luck.
  { name: 'lessons', isOpening: true, keys: [1, 3].map((id) => `bg_item_miracle_toast_title_right${id}_png`) },
  // Pictures that several pages open with, such as their title bars and close buttons, and then all others that pages share.
  { name: 'shared', folders: ['basic', 'home', 'world'] },
  { name: 'steward' },
  { name: 'guest', keys: tables('heroStatus', 'hero_group') },
  // No page waits for this group: it has loaded before the player leaves his mansion. It also holds the map of the first chapter.
  { name: 'map', takes: /bg_world_\d/, keys: ['bg_world_1_jpg', 'bg_level_1_jpg'] },
  { name: 'level', keys: tables('boss') },
  { name: 'prop', folders: ['prop', 'windfall'] },
  { name: 'mission', keys: tables('dailyTask') },
  { name: 'achieve', keys: tables('achievement') },
  { name: 'store' },
  { name: 'publicfun' },
  { name: 'welfare', folders: ['welfare', 'calendar'], brings: 'leisure' },
  // Lights and effects that several pages share, and other pictures from the same folders.
  {
    name: 'common',
    keys: ['user_body_atlas', 'gd_user_title_4_png', 'fight_boss_atlas'],
    takes: /light|fight_boss|book_effect|miracle|wives|restaurant|academy|yamun|boss|worship|\/up\.|\/exile\//,
  },
  // No page waits for this group either, because the page shows only one of these pictures.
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
  { name: 'search' },
  { name: 'houses', keys: series('search_house_', 1, 12) },
  { name: 'cell' },
  { name: 'school' },
  { name: 'yamun' },
  // In the evening the page has another title.
  { name: 'copy', keys: [...tables('dungeon'), 'text_copy_title_warlord_png'] },
  {
    name: 'restaurant',
    // How many tables are taken depends on the hour. The other tables show everyday guests.
    keys: [
      ...series('icon_restaurant_company_', 0, 5, 'png'),
      ...series('icon_restaurant_everyday_', 0, 5, 'png'),
      'bg_steward_note_png',
    ],
  },
  { name: 'academy' },
  { name: 'alliance', keys: tables('unionCopy', 'unionDailyConstruction') },
  // This picture shows in a young world, in which nobody holds the titles yet.
  { name: 'palace', keys: ['icon_palace_null_png'] },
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

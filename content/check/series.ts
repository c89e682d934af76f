import { store } from '../config/activity.ts';
import { heroOffers } from '../config/activityPrizes.ts';
import { minions } from '../config/enemy.ts';
import { range } from './report.ts';
import { table, type TableFile } from './tables.ts';

type Ids = readonly (string | number)[];

/** Keys that are built from an id, "*" in its place, with every id that can occur. */
export interface Series {
  readonly key: string;
  readonly ids: Ids;
  /** The table whose rows need them; without one they are needed once code builds the key. */
  readonly of?: TableFile;
}

const rows = (file: TableFile): string[] => Object.keys(table(file) ?? {}).filter((id) => id !== '0');
const items = 'zhs/config/item.json';
const heroes = 'zhs/config/hero.json';
const wives = 'zhs/config/girl.json';
const titles = 'zhs/config/title.json';
const places = 'zhs/config/place.json';

const palaceTitles = [...range(1, 10), 17, 19];
const attributes = ['force', 'intelligence', 'politics', 'charm'];
const events = Object.keys(store);
const recruitments = Object.entries(heroOffers);
const digits = range(0, 9);
const strangers = () =>
  Object.values(table(places) ?? {}).flatMap(({ npcs }) => Object.keys(npcs).filter((id) => !npcs[id]!.girl_id));

const bossPictures = () => Object.values(table('def/config/bossRes_config.json') ?? {});
const troops = () => Object.values(table('zhs/config/enemy.json') ?? {}).map((enemy) => enemy.troops);
const chapters = () => Object.values(table('zhs/config/chapters.json') ?? {});
const arenas = () => chapters().flatMap(({ ground }) => ground ?? []);
/** The numbers of the chapters' pictures. Chapters at night have pictures of their own. */
const scenery = (kind: 'view' | 'ground') =>
  chapters().flatMap(({ [kind]: picture, air }) => (picture === undefined ? [] : `${picture}${air === 'night' ? '_night' : ''}`));

const poses = [
  ...range(1, 3).map((i) => `attack_${i}`),
  ...range(1, 7).map((i) => `move_${i}`),
  'standby_1',
  'death_1',
  'death_2',
];

const music = [
  'fengmian',
  'fuzhai',
  'shijie',
  'fuben',
  'guanqia',
  'huanggong',
  'laofang',
  'shuyuan',
  'xunfang',
  'yamen_fight',
  'yamen_home',
  'trade',
];

const list = (of: TableFile | undefined, all: Readonly<Record<string, Ids>>): Series[] =>
  Object.entries(all).map(([key, ids]) => ({ key, ids, ...(of && { of }) }));

export const series = (): Series[] => [
  ...list(items, { 'item_*_png': rows(items), 'item_*_small_png': range(19900, 19905) }),
  ...list(heroes, {
    'gd_full_*_png': [...rows(heroes), 0, 10001, 10002, 10003],
    'gd_half_*_png': rows(heroes),
    'guest_*_mp3': rows(heroes),
    'guest_*_ogg': rows(heroes),
    'story_guest_*_png': range(1001, 1004),
  }),
  ...list(wives, {
    'wife_head_*_png': rows(wives),
    'wife_full_*_png': rows(wives),
    'wife_special_*_png': rows(wives).filter((id) => id !== '2024'),
    'wife_*_mp3': rows(wives),
    'wife_*_ogg': rows(wives),
  }),
  ...list(titles, {
    'gd_user_title_*_png': rows(titles),
    'icon_title_text_*_png': rows(titles),
    'text_title_*_png': rows(titles),
    'icon_title_btn_*_png': palaceTitles,
    'icon_title_btn_select_*_png': palaceTitles,
  }),
  ...list('zhs/config/level.json', {
    'gd_body_*_png': [...range(1, 18), 10001],
    'hat_*_png': [
      ...digits.flatMap((head) => range(1, 5).map((hat) => `${head}_${hat}`)),
      ...range(5, 9).flatMap((head) => [`${head}_2_framed`, `${head}_3_framed`]),
    ],
    'bg_user_addlevel_level_tip*_png': range(1, 18),
    'gd_bg_user_addlevel_success_up_title_tip*_png': range(1, 18),
  }),
  ...list('zhs/config/heroStatus.json', { 'bg_guest_item*_png': range(0, 6), 'bg_guest_item_status*_png': range(1, 6) }),
  ...list('zhs/config/halo.json', { 'gd_icon_guest_aura_*_png': range(1, 6) }),
  ...list('zhs/config/affair.json', { 'bg_publicfun_*_jpg': range(1, 4) }),
  ...list('zhs/config/achievement.json', { 'ic_achieve_*_png': range(1, 23) }),
  ...list('zhs/config/npc.json', { 'level_npc_*_png': [5, 6, 10, 16, 17, 21, 22, 23] }),
  ...list('def/config/bossRes_config.json', { 'boss_full_*_png': bossPictures(), 'boss_head_*_png': bossPictures() }),
  ...list('zhs/config/enemy.json', {
    'boss_full_*_png': minions,
    'boss_head_*_png': rows('zhs/config/enemy.json'),
    'npc_*_atlas': troops(),
  }),
  ...list('zhs/config/chapters.json', {
    'bg_level_*_jpg': scenery('view'),
    'bg_fight_level_*_png': scenery('ground'),
    'bg_boss_*_jpg': arenas(),
    'bg_boss_roofs_*_png': arenas(),
  }),
  ...list('zhs/config/dungeon.json', { 'gd_enemy_*_png': range(1, 4) }),
  ...list('zhs/config/miracle.json', {
    'bg_welfare_miracle_item_title*_png': range(1, 6),
    'bg_item_miracle_toast_title_right*_png': range(1, 6),
  }),
  ...list('zhs/config/unionCopy.json', { 'bg_alliance_copy_fight_boss*_png': range(1, 5) }),
  ...list(places, {
    'icon_search_title_*_png': range(1, 12),
    'search_house_*_jpg': range(1, 12),
    'def/assets/world/search/btn_search_*.png': range(1, 12),
    'gd_search_npc_*_png': strangers(),
  }),
  ...list('def/config/vip.json', { 'bg_welfare_V*_jpg': range(2, 9), 'btn_welfare_V*_png': range(2, 9) }),
  ...list(undefined, {
    'head_*_png': digits,
    'bg_home_steward_*_png': ['business', 'agriculture', 'military'],
    'gd_bg_recharge_icon_*_png': range(1, 6),
    'gd_bg_recharge_reward_tab*_png': ['0', '1', '2', '00', '01', '02'],
    'gd_bg_recharge_reward_tab0*_png': range(0, 2),
    'bg_children_minor_boy*_png': range(1, 5),
    'bg_children_minor_girl*_png': range(1, 5),
    'bg_children_adult_boy*_png': range(1, 7),
    'bg_children_adult_girl*_png': range(1, 7),
    'bg_children_status*_png': range(1, 7),
    'ic_tag_proposing_*_png': range(1, 3),
    'ic_trade_build_*_png': range(1, 6),
    'icon_rank_*_png': range(1, 3),
    'icon_attack_*_png': range(1, 3),
    'icon_skill_*_png': range(1, 3),
    'icon_hp_*_png': range(1, 3),
    'icon_alliance_*_png': ['manage', 'build', 'seemembers', 'exchange', 'copy', 'rank'],
    'gd_bg_alliance_member_tip*_png': range(1, 5),
    'gd_bg_alliance_tip_*_png': ['leader', 'deputyLeaders', 'elites', 'ordinaryMembers'],
    'gd_icon_alliance_list_item_gold*_png': range(1, 3),
    'bg_academy_book_list_item_*_png': attributes,
    'bg_store_activity_*_jpg': events,
    'bg_store_activity_fight_*_jpg': events,
    'bg_store_activity_title_*_png': events,
    'bg_store_activity_fight_boss_*_png': events,
    'btn_store_activity_tip_*_png': events,
    'bg_heroActivities_*_jpg': recruitments.map(([id]) => id),
    'text_heroActivities_item_*_png': recruitments.flatMap(([, { prices }]) => Object.keys(prices)),
    'num_boss_*_png': [...digits, '-'],
    'num_academy_*_png': digits,
    'yellow_light_*_png': digits,
    'ym_*_png': digits,
    'ym_win_*_png': [...digits, 'x'],
    'gd_children_num_*_png': [...digits, '+'],
    'text_pb_*_png': ['jia', 'zai', 'zhong', 'qing', 'shao', 'hou', 'quan'],
    'bg_list_activities_*_png': ['item1', 'item2', 'item3', 'item_qmd', 'item_ym', 'item_sbxh', 'item_lsxh', 'item_yhcb'],
    'emoticons_*_swf': [...range(1, 20), 22, 23, 24, ...range(26, 45)].map((code) => String(code).padStart(2, '0')),
    'bgm_*_mp3': music,
    'hero_*_atlas': range(1, 3),
  }),
];

/** The pictures of a soldier's poses. They belong to the atlas that code names. */
export const soldierPictures = (atlas: string): string[] =>
  /^(hero|npc)_\d+_atlas$/.test(atlas) ? poses.map((pose) => atlas.replace('atlas', `${pose}_png`)) : [];

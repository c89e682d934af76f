import type { achievement } from '../../content/config/achievement.ts';
import type { activity } from '../../content/config/activity.ts';
import type { affair } from '../../content/config/affair.ts';
import type { bookConfig } from '../../content/config/book.ts';
import type { bosses } from '../../content/config/boss.ts';
import type { bossPictures } from '../../content/config/bossRes.ts';
import type { chapters } from '../../content/config/chapters.ts';
import type { dailyTask } from '../../content/config/dailyTask.ts';
import type { dungeon } from '../../content/config/dungeon.ts';
import type { enemies } from '../../content/config/enemy.ts';
import type { wives } from '../../content/config/girl.ts';
import type { halos } from '../../content/config/halo.ts';
import type { heroes } from '../../content/config/hero.ts';
import type { heroGroups } from '../../content/config/heroGroup.ts';
import type { heroRanks } from '../../content/config/heroStatus.ts';
import type { itemConfig } from '../../content/config/item.ts';
import type { careerLevels } from '../../content/config/level.ts';
import type { mainTask } from '../../content/config/mainTask.ts';
import type { miracles } from '../../content/config/miracle.ts';
import type { figures } from '../../content/config/npc.ts';
import type { places } from '../../content/config/place.ts';
import type { prisoners } from '../../content/config/prisoner.ts';
import type { rules } from '../../content/config/rule.ts';
import type { titles } from '../../content/config/title.ts';
import type { tradePlace } from '../../content/config/tradePlace.ts';
import type { unionCopy } from '../../content/config/unionCopy.ts';
import type { unionDailyConstruction } from '../../content/config/unionDailyConstruction.ts';
import type { vipLevels } from '../../content/config/vip.ts';
import { getRes } from './resources.ts';

/** Reads a table by its resource key; `empty` stands for it until its group has loaded. */
const table =
  <Table>(key: string, empty = {} as Table) =>
  (): Table =>
    (getRes(key) as Table | undefined) ?? empty;

const readers = {
  itemConfig: table<typeof itemConfig>('item_json'),
  affairConfig: table<typeof affair>('affair_json'),
  /** The entry 0 holds the lines that all heroes say when they are hit in a debate. */
  guestConfig: table<typeof heroes>('hero_json'),
  girlConfig: table<typeof wives>('girl_json'),
  bookConfig: table<typeof bookConfig>('book_json'),
  haloConfig: table<typeof halos>('halo_json'),
  heroStatusConfig: table<typeof heroRanks>('heroStatus_json'),
  heroGroupConfig: table<typeof heroGroups>('hero_group_json'),
  vipConfig: table<typeof vipLevels>('vip_json'),
  lvConfig: table<typeof careerLevels>('level_json'),
  titleConfig: table<typeof titles>('title_json'),
  chaptersConfig: table<typeof chapters>('chapters_json'),
  copyConfig: table<typeof dungeon>('dungeon_json', { warlord: { name: '' }, mongo: { name: '' } }),
  bossConfig: table<typeof bosses>('boss_json'),
  bossResConfig: table<typeof bossPictures>('bossRes_config_json'),
  enemyConfig: table<typeof enemies>('enemy_json'),
  prisonerConfig: table<typeof prisoners>('prisoner_json'),
  npcConfig: table<typeof figures>('npc_json'),
  searchConfig: table<typeof places>('place_json'),
  /** By the name that the page asks for. */
  ruleConfig: table<typeof rules>('rule_config_json'),
  mainTaskConfig: table<typeof mainTask>('mainTask_json'),
  dailyTaskConfig: table<typeof dailyTask>('dailyTask_json'),
  achievementConfig: table<typeof achievement>('achievement_json'),
  miracleConfig: table<typeof miracles>('miracle_json'),
  activityConfig: table<typeof activity>('activity_json', { charge: {}, time: {}, rank: {}, union_rank: {}, store: {} }),
  TradePlaceConfig: table<typeof tradePlace>('trade_place_json', []),
  unionCopyConfig: table<typeof unionCopy>('unionCopy_json'),
  unionDailyConstructionConfig: table<typeof unionDailyConstruction>('unionDailyConstruction_json'),
};

/** The game's data as the content host serves it: `tables.itemConfig[id]?.name`. Reading one loads nothing. */
export const tables = Object.defineProperties(
  {},
  Object.fromEntries(Object.entries(readers).map(([name, get]) => [name, { get }])),
) as { readonly [Name in keyof typeof readers]: ReturnType<(typeof readers)[Name]> };

/** The title that a robe grants to its wearer. */
export const getTitleConfigByItemID = (itemID: number) =>
  Object.values(tables.titleConfig).find((title) => title.item_id === itemID);

/** What an official rank is called: 从九品. */
export const rankTitle = (level: number | null | undefined): string => tables.lvConfig[level ?? 0]?.title ?? '';

import { itemConfig } from './config/item.ts';
import { wives } from './config/girl.ts';
import { heroes, retorts } from './config/hero.ts';
import { bookConfig } from './config/book.ts';
import { bosses } from './config/boss.ts';
import { bossPictures } from './config/bossRes.ts';
import { enemies } from './config/enemy.ts';
import { halos } from './config/halo.ts';
import { heroGroups } from './config/heroGroup.ts';
import { heroRanks } from './config/heroStatus.ts';
import { careerLevels } from './config/level.ts';
import { miracles } from './config/miracle.ts';
import { figures } from './config/npc.ts';
import { places } from './config/place.ts';
import { prisoners } from './config/prisoner.ts';
import { rules } from './config/rule.ts';
import { titles } from './config/title.ts';
import { vipLevels } from './config/vip.ts';
import { achievement } from './config/achievement.ts';
import { activity } from './config/activity.ts';
import { affair } from './config/affair.ts';
import { chapterFiles, chapters } from './config/chapters.ts';
import { dailyTask } from './config/dailyTask.ts';
import { dungeon } from './config/dungeon.ts';
import { mainTask } from './config/mainTask.ts';
import { tradePlace } from './config/tradePlace.ts';
import { unionCopy } from './config/unionCopy.ts';
import { unionDailyConstruction } from './config/unionDailyConstruction.ts';
import { stewardTalks, lanternShop, newlyWed } from './story/guide.ts';
import { appointment, firstMorning, prologue, supper } from './story/opening.ts';
import { texts } from './text/table.ts';
import { particleFiles } from './particles.ts';

/**
 * Every data file the client reads, by path. A function as value makes its file when it is asked for; `...rows` adds a series.
 * A table adds its import above and its row here.
 */
export const files: ReadonlyMap<string, unknown> = new Map<string, unknown>([
  // config
  ['zhs/config/girl.json', wives],
  ['zhs/config/hero.json', { 0: { yamen_dialogs: retorts }, ...heroes }],
  ['zhs/config/book.json', bookConfig],
  ['zhs/config/boss.json', bosses],
  ['def/config/bossRes_config.json', bossPictures],
  ['zhs/config/enemy.json', enemies],
  ['zhs/config/halo.json', halos],
  ['zhs/config/hero_group.json', heroGroups],
  ['zhs/config/heroStatus.json', heroRanks],
  ['zhs/config/level.json', careerLevels],
  ['zhs/config/miracle.json', miracles],
  ['zhs/config/npc.json', figures],
  ['zhs/config/place.json', places],
  ['zhs/config/prisoner.json', prisoners],
  ['zhs/config/rule_config.json', rules],
  ['zhs/config/title.json', titles],
  ['def/config/vip.json', vipLevels],
  ['zhs/config/item.json', itemConfig],
  ['zhs/config/achievement.json', achievement],
  ['zhs/config/activity.json', activity],
  ['zhs/config/affair.json', affair],
  ['zhs/config/chapters.json', chapters],
  ...chapterFiles,
  ['zhs/config/dailyTask.json', dailyTask],
  ['zhs/config/dungeon.json', dungeon],
  ['zhs/config/mainTask.json', mainTask],
  ['zhs/config/trade_place.json', tradePlace],
  ['zhs/config/unionCopy.json', unionCopy],
  ['zhs/config/unionDailyConstruction.json', unionDailyConstruction],

  // story
  ['zhs/story/pre_start_story.json', prologue],
  ['zhs/story/start_story_1.json', appointment],
  ['zhs/story/girl_chongxin_story.json', supper],
  ['zhs/story/end_start_story.json', firstMorning],
  ['zhs/story/guide_story.json', stewardTalks],
  ['zhs/story/girl_show_story.json', newlyWed],
  ['zhs/story/girl_start_story.json', lanternShop],

  // particles
  ...particleFiles,

  // text
  ['zhs/config/text_config.json', texts],
]);

import { itemConfig } from './config/item.ts';
import { wives } from './config/girl.ts';
import { heroes, retorts } from './config/hero.ts';
import { achievement } from './config/achievement.ts';
import { activity } from './config/activity.ts';
import { affair } from './config/affair.ts';
import { dailyTask } from './config/dailyTask.ts';
import { dungeon } from './config/dungeon.ts';
import { mainTask } from './config/mainTask.ts';
import { tradePlace } from './config/tradePlace.ts';
import { unionCopy } from './config/unionCopy.ts';
import { unionDailyConstruction } from './config/unionDailyConstruction.ts';

/**
 * Every data file the client reads, by path. A function as value makes its file when it is asked for; `...rows` adds a series.
 * A table adds its import above and its row here.
 */
export const files: ReadonlyMap<string, unknown> = new Map<string, unknown>([
  // config
  ['zhs/config/girl.json', wives],
  ['zhs/config/hero.json', { 0: { yamen_dialogs: retorts }, ...heroes }],
  ['zhs/config/item.json', itemConfig],
  ['zhs/config/achievement.json', achievement],
  ['zhs/config/activity.json', activity],
  ['zhs/config/affair.json', affair],
  ['zhs/config/dailyTask.json', dailyTask],
  ['zhs/config/dungeon.json', dungeon],
  ['zhs/config/mainTask.json', mainTask],
  ['zhs/config/trade_place.json', tradePlace],
  ['zhs/config/unionCopy.json', unionCopy],
  ['zhs/config/unionDailyConstruction.json', unionDailyConstruction],

  // story

  // text
]);

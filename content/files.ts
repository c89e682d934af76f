import { itemConfig } from './config/item.ts';
import { wives } from './config/girl.ts';
import { heroes, retorts } from './config/hero.ts';

/**
 * Every data file the client reads, by path. A function as value makes its file when it is asked for; `...rows` adds a series.
 * A table adds its import above and its row here.
 */
export const files: ReadonlyMap<string, unknown> = new Map<string, unknown>([
  // config
  ['zhs/config/girl.json', wives],
  ['zhs/config/hero.json', { 0: { yamen_dialogs: retorts }, ...heroes }],
  ['zhs/config/item.json', itemConfig],

  // story

  // text
]);

import { itemConfig } from './config/item.ts';

/**
 * Every data file the client reads, by path. A function as value makes its file when it is asked for; `...rows` adds a series.
 * A table adds its import above and its row here.
 */
export const files: ReadonlyMap<string, unknown> = new Map<string, unknown>([
  // config
  ['zhs/config/item.json', itemConfig],

  // story

  // text
]);

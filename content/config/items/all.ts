import { boxes } from './boxes.ts';
import { materials, tools } from './goods.ts';
import { heroes, household } from './people.ts';
import { state } from './state.ts';

/**
 * All items except the robes of honour, by name. So other tables can name items as players do, and the type checker finds wrong names.
 */
export const items = { ...state, ...heroes, ...household, ...tools, ...materials, ...boxes };
export type ItemName = keyof typeof items;

export const itemID = (name: ItemName): number => items[name][0];

/** Items and how many of each. */
export type Pack = Partial<Record<ItemName, number>>;
export const countsOf = <Count>(pack: Partial<Record<ItemName, Count>>) => Object.entries(pack) as [ItemName, Count][];

/** A pack as the messages carry it. */
export const stacks = (pack: Pack) => countsOf(pack).map(([name, count]) => ({ id: itemID(name), count }));

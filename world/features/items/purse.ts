import type { Deed } from '../../../content/config/deeds.ts';
import { itemConfig } from '../../../content/config/item.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { outfits } from '../../../content/config/outfits.ts';
import type { Gain } from '../../../content/proto/answers.ts';
import { Code } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { addMerit } from '../home/career.ts';
import { addActivity } from '../home/diligence.ts';
import { addHero } from '../heroes/heroes.ts';
import { addOutfit } from './wardrobe.ts';
import { addWife, wives } from '../household/wives.ts';

export interface Stack {
  readonly id: number;
  readonly count: number;
}

/** The item numbers of the four resources, by their names in messages. */
export const resources = {
  gold: itemID('元宝'),
  coin: itemID('银两'),
  soldier: itemID('士兵'),
  grain: itemID('粮草'),
} as const;
export type Resource = keyof typeof resources;
const resourceIDs = new Set<number>(Object.values(resources));

/** How many a player has of every item. An item that was used up stays here with 0, so that the client is told. */
export const owned = kept('owned', (): Record<number, number> => ({
  [resources.gold]: 100,
  [resources.coin]: 2000,
  [resources.soldier]: 1000,
  [resources.grain]: 1000,
}));
export const count = (player: Player, id: number): number => owned(player)[id] ?? 0;

const shortages: Readonly<Record<number, Code>> = {
  [resources.gold]: Code.GOLD_NO_ENOUGH,
  [resources.coin]: Code.COIN_NO_ENOUGH,
  [resources.soldier]: Code.SOLDIER_NO_ENOUGH,
  [resources.grain]: Code.GRAIN_NO_ENOUGH,
};
const spendings: Readonly<Record<number, Deed>> = {
  [resources.gold]: 'goldSpent',
  [resources.coin]: 'coinSpent',
  [resources.soldier]: 'soldiersSpent',
  [resources.grain]: 'grainSpent',
  [itemID('精力丹')]: 'energyPill',
  [itemID('活力丹')]: 'vigourPill',
  [itemID('体力丹')]: 'staminaPill',
};

/** Takes an item away without counting it as spent, because the player may get it back. Refuses if he has too few. */
export function withhold(player: Player, { id, count: price }: Stack): void {
  const left = count(player, id) - price;
  if (left < 0) refuse(shortages[id] ?? Code.ITEM_NO_ENOUGH);
  owned(player)[id] = left;
}

/** Counts an item as spent, for tasks and activities. After `withhold` this comes when the player can't get it back any more. */
export function countSpent(player: Player, { id, count: price }: Stack): void {
  const spending = spendings[id];
  if (spending && price) did(player, spending, price);
}

/** Takes items away, or refuses the request. */
export function pay(player: Player, ...stacks: readonly Stack[]): void {
  for (const stack of stacks) {
    withhold(player, stack);
    countSpent(player, stack);
  }
}

/** How many of each item a player has used. */
export const used = kept('itemsUsed', (): Record<number, number> => ({}));

/** Takes items away because they are used for their own effect, and counts them as used. */
export function useUp(player: Player, stack: Stack): void {
  pay(player, stack);
  used(player)[stack.id] = (used(player)[stack.id] ?? 0) + stack.count;
}

/** What a letter that calls a wife brings if she has already come. */
const present: Stack = { id: itemID('亲密香囊'), count: 2 };
function callWife(player: Player, id: number): Stack | void {
  if (id in wives(player)) return present;
  addWife(player, id);
}

/**
 * Items that have an effect when they come, and aren't put into the bag. A function may return another item to be given instead.
 */
const arrivals: Readonly<Record<number, (player: Player, count: number) => Stack | void>> = {
  [itemID('政绩')]: addMerit,
  [itemID('活跃度')]: addActivity,
  [itemID('名士名帖')]: (player) => addHero(player, 1019),
  [itemID('佳人信笺')]: (player) => callWife(player, 2025),
  ...Object.fromEntries(outfits.map(({ id }) => [id, (player: Player, terms: number) => addOutfit(player, id, terms)])),
};

/** Gives items to a player, and returns them in the form that answers use. */
export function receive(player: Player, ...stacks: readonly Stack[]): Gain[] {
  return stacks.flatMap(({ id, count: gain }) => {
    const arrive = arrivals[id];
    const instead = arrive?.(player, gain);
    if (instead) return receive(player, instead);
    if (!arrive) owned(player)[id] = count(player, id) + gain;
    return { id, c: gain };
  });
}

/**
 * The items in a player's bag. Those that were removed from the tables are left out, because they have no name and no picture.
 */
export const bag = (player: Player): Stack[] =>
  Object.entries(owned(player))
    .map(([id, count]) => ({ id: Number(id), count }))
    .filter(({ id }) => itemConfig[id] && !resourceIDs.has(id));

export const purseFeature: Feature = {
  records: {
    resource: (player) => ({
      gold: count(player, resources.gold),
      coin: count(player, resources.coin),
      soldier: count(player, resources.soldier),
      grain: count(player, resources.grain),
    }),
  },
};

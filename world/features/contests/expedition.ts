import { dropChance } from '../../../content/config/expeditions.ts';
import { itemConfig } from '../../../content/config/item.ts';
import type { HeroValue, WifeValue } from '../../../content/config/itemUse.ts';
import { Code } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { improve } from '../heroes/heroes.ts';
import { count, pay, receive, type Stack } from '../items/purse.ts';

/** What trade and crusade have in common: steps that are won by paying for them, and prizes by chance. */

/** An item, or a gain such as experience for the hero or wife whose number is in `values`. */
export interface Prize extends Stack {
  readonly values?: readonly string[];
}

/** Pays for a step. A player who has too little loses all of it, and the fight; `share` is the part of the cost that he paid. */
export function stake(player: Player, id: number, cost: number) {
  const spent = Math.min(count(player, id), cost);
  pay(player, { id, count: spent });
  return { win: spent === cost, spent, share: spent / cost };
}

/** Several steps that are won at once. The item `id` pays for them. */
export interface Run {
  readonly id: number;
  readonly from: number;
  readonly last: number;
  readonly costOf: (step: number) => number;
}

/** The first step of the run whose prices the player was last told, by the item that pays for it. */
const told = kept('runsTold', (): Record<number, number> => ({}));

/** The costs of a run of one step, of two steps, and so on, as far as the player can pay. */
function costsOf(player: Player, { id, from, last, costOf }: Run): number[] {
  const sums: number[] = [];
  for (let step = from; step <= last; step++) {
    const sum = (sums.at(-1) ?? 0) + costOf(step);
    if (sum > count(player, id)) break;
    sums.push(sum);
  }
  return sums;
}

export function offerRun(player: Player, run: Run): number[] {
  told(player)[run.id] = run.from;
  return costsOf(player, run);
}

/** Takes the price of all steps up to one, or refuses, also if the steps have begun anew at midnight since it was told. */
export function payRun(player: Player, run: Run, upTo: number | null, shortage: Code) {
  const steps = (upTo ?? 0) - run.from + 1;
  if (steps < 1 || told(player)[run.id] !== run.from) refuse(Code.ID_MISMATCH);
  const cost = costsOf(player, run)[steps - 1] ?? refuse(shortage);
  pay(player, { id: run.id, count: cost });
  return { steps, cost };
}

/** Decides by chance which prizes the player gets. Gives them, and returns them added up. */
export function drawPrizes(player: Player, prizes: readonly Prize[]): Prize[] {
  const drawn = new Map<string, Prize>();
  for (const prize of prizes.filter(() => Math.random() < dropChance)) {
    const [owner] = prize.values ?? [];
    if (owner) improve(player, Number(owner), itemConfig[prize.id]!.name as HeroValue | WifeValue, prize.count);
    else receive(player, prize);
    const key = `${prize.id} ${owner}`;
    drawn.set(key, { ...prize, count: prize.count + (drawn.get(key)?.count ?? 0) });
  }
  return [...drawn.values()];
}

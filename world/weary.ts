import { huntHours } from '../content/config/dungeonRules.ts';
import { isWithin, opening } from './calendar.ts';
import { keptToday } from './facts.ts';
import type { Player } from './Player.ts';

/** Fights in which each hero can strike once a day. Requests to use a battle order contain these names. */
export const duels = ['stage', 'dungeon', 'union_dungeon'] as const;
export type Duel = (typeof duels)[number];

/** Heroes who have struck today. */
const weary = keptToday('weary', (): Partial<Record<Duel | 'hunt', number[]>> => ({}));

/** The dungeon has two rounds a day. In the second one, against the king, all heroes can strike again. */
const round = ({ now }: Player, duel: Duel) => (duel === 'dungeon' && isWithin(opening(huntHours, now), now) ? 'hunt' : duel);

export const canStrike = (player: Player, duel: Duel, hero: number): boolean =>
  !weary(player)[round(player, duel)]?.includes(hero);

export function hasStruck(player: Player, duel: Duel, hero: number): void {
  (weary(player)[round(player, duel)] ??= []).push(hero);
}

/** Lets heroes strike again: only one after a battle order, all of them against a new opponent. */
export function restHeroes(player: Player, duel: Duel, only?: number): void {
  weary(player)[round(player, duel)] = only ? (weary(player)[round(player, duel)] ?? []).filter((hero) => hero !== only) : [];
}

export const fightStatus = (player: Player, duel: Duel, hero: number) => {
  const canFight = canStrike(player, duel, hero);
  return { canFight, canRecover: !canFight };
};

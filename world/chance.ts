import { Chance } from '../content/art/kit/chance.ts';
import type { Span } from './calendar.ts';

/** A whole number from 0 up to, but not including, `count`. */
export const below = (count: number): number => Math.floor(Math.random() * count);

export const oneOf = <T>(from: readonly T[]): T => from[below(from.length)]!;

export const shuffled = <T>(all: readonly T[], random = Math.random): T[] =>
  all
    .map((one) => ({ one, place: random() }))
    .toSorted((a, b) => a.place - b.place)
    .map(({ one }) => one);

/** Random numbers that are always the same for the same seeds, so that what is drawn needn't be saved. */
export const chanceOf = (...seeds: readonly (string | number)[]): Chance => new Chance(seeds.join(' '));

export interface Occasion {
  readonly time: number;
  /** Decides everything about this occasion. */
  readonly chance: Chance;
}

/** After a long time only so many of the latest occasions count. */
const MOST_OCCASIONS = 200;

/**
 * The times of something that happens about once in `every` seconds, after `from` and up to `until`. They are the same whether
 * one asks each second or once for a whole night.
 */
export function occasions(seed: string, every: number, { from, until }: Span): Occasion[] {
  const last = Math.floor(until / every);
  const first = Math.max(Math.floor(from / every), last - MOST_OCCASIONS + 1);
  return Array.from({ length: last - first + 1 }, (_, index) => {
    const chance = chanceOf(seed, first + index);
    return { time: Math.floor((first + index + chance.next()) * every), chance };
  }).filter(({ time }) => from < time && time <= until);
}

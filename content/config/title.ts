import { outfits } from './outfits.ts';

/** An honour that a robe grants to whoever wears it. */
export interface Title {
  id: number;
  name: string;
  item_id: number;
  /** Emperors and kings stand in the palace. */
  in_palace: boolean;
}

/** The titles by rank, the highest first. The academy's bonuses are in the same order. */
export const titleRanks: readonly (readonly number[])[] = [
  [1, 2],
  [3, 4, 5, 6, 7, 8, 9, 10, 17, 19],
  [11, 12, 13, 14],
  [15, 16, 18, 20],
];

const inPalace = new Set(titleRanks.slice(0, 2).flat());

export const titles: Readonly<Record<number, Title>> = Object.fromEntries(
  outfits.flatMap(({ id, title, honour }) =>
    title ? [[title, { id: title, name: honour, item_id: id, in_palace: inPalace.has(title) }]] : [],
  ),
);

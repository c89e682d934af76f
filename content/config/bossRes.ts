import { chapterBosses } from './chapterBosses.ts';

/** The picture that shows a boss, by boss. Prisoners are bosses too. */
export const bossPictures: Readonly<Record<number, number>> = Object.fromEntries(
  chapterBosses.map(({ id, picture }) => [id, picture]),
);

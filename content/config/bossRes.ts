import { chapterBosses } from './chapterBosses.ts';

/** The number of the picture for each boss. It is also used for prisoners, because they are bosses. */
export const bossPictures: Readonly<Record<number, number>> = Object.fromEntries(
  chapterBosses.map(({ id, picture }) => [id, picture]),
);

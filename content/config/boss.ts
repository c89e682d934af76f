import { chapterBosses } from './chapterBosses.ts';

export const bosses: Readonly<Record<number, { name: string }>> = Object.fromEntries(
  chapterBosses.map(({ id, name }) => [id, { name }]),
);

import { chapterBosses } from './chapterBosses.ts';

/** A boss whom the player can take prisoner. */
export interface Prisoner {
  name: string;
  /** Post and rank, or null for the last prisoner, whose post nobody knows. */
  title: string | null;
  boss_id: number;
}

/** The id of the last prisoner. He can be punished without end, so neither his own name nor his health shows. */
export const limitless = 3009;

export const prisoners: Readonly<Record<number, Prisoner>> = Object.fromEntries(
  chapterBosses.flatMap(({ name, prisoner }) =>
    prisoner
      ? [[prisoner.id, { name: prisoner.id === limitless ? '无限死刑犯' : name, title: prisoner.post, boss_id: prisoner.boss }]]
      : [],
  ),
);

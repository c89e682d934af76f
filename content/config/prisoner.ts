import { chapterBosses } from './chapterBosses.ts';

/** A boss who was led away in chains. */
export interface Prisoner {
  name: string;
  /** Post and rank; nobody knows the last one's. */
  title: string | null;
  boss_id: number;
}

/** Can be punished without end, so he has neither name nor health left to lose. */
export const limitless = 3009;

export const prisoners: Readonly<Record<number, Prisoner>> = Object.fromEntries(
  chapterBosses.flatMap(({ name, prisoner }) =>
    prisoner
      ? [[prisoner.id, { name: prisoner.id === limitless ? '无限死刑犯' : name, title: prisoner.post, boss_id: prisoner.boss }]]
      : [],
  ),
);

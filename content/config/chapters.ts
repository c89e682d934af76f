import { bandits } from './chapters/01bandits.ts';
import { cleanTown } from './chapters/02cleanTown.ts';
import { saltMarsh } from './chapters/03saltMarsh.ts';
import { canal } from './chapters/04canal.ts';
import { silkCity } from './chapters/05silkCity.ts';
import { copperHills } from './chapters/06copperHills.ts';
import { eastSea } from './chapters/07eastSea.ts';
import { westernRebels } from './chapters/08westernRebels.ts';
import { courtTrial } from './chapters/09courtTrial.ts';
import { coldIron } from './chapters/10coldIron.ts';
import { steppe } from './chapters/11steppe.ts';
import { quicksand } from './chapters/12quicksand.ts';
import { roadHome } from './chapters/13roadHome.ts';
import { vermilionSteps } from './chapters/14vermilionSteps.ts';
import type { Act, Chapter, Line } from './chapters/stage.ts';
import { type Scenery, sceneryIn } from './lands.ts';
import { numbered } from './numbered.ts';

const acts: readonly Act[] = [
  bandits,
  cleanTown,
  saltMarsh,
  canal,
  silkCity,
  copperHills,
  eastSea,
  westernRebels,
  courtTrial,
  coldIron,
  steppe,
  quicksand,
  roadHome,
  vermilionSteps,
];

const told = acts.flatMap(({ lands, enemies, chapters }) =>
  chapters.map((chapter, i) => ({ ...chapter, enemies, scenery: sceneryIn(lands[i % lands.length]!, i, chapter.air) })),
);

/** The number of chapters. The table below has some more rows, with titles from an epilogue, for old rankings that still name them. */
export const lastChapter = told.length;

const epilogue = ['工钱结清', '骡子封侯', '莽山客栈', '海外来信', '再任九品'];

export const chapters: Record<number, { title: string } & Partial<Scenery>> = numbered([
  ...told.map(({ title, scenery }) => ({ title, ...scenery })),
  ...epilogue.map((title) => ({ title })),
]);

/** The id of the enemy's leader in a fight. Chapters, sections and fights are counted from 1. */
export function enemyOf(chapter: number, section: number, fight: number): number {
  const { enemies } = told[chapter - 1]!;
  return enemies[(section + fight - 2) % enemies.length]!;
}

function texts(id: number, { title, content, sections }: Chapter) {
  return { [id]: { title, content, sections: numbered(sections.map(([title]) => ({ title }))) } };
}

/** The dialogues of a chapter. Its boss has the chapter's id, which is filled in here for lines that don't name a boss. */
function asides(id: number, { sections, boss, extra }: Chapter) {
  const cast = (lines: readonly Line[]) =>
    lines.map((line) => (line.type === 'boss' && line.type_id === 0 ? { ...line, type_id: id } : line));
  return {
    [id]: {
      sections: numbered(sections.map(([, ...lines]) => cast(lines))),
      boss: cast(boss),
      ...(extra && { extra: cast(extra) }),
    },
  };
}

/** Two files for each chapter: its texts, and what is said before the fights. */
export const chapterFiles: readonly (readonly [path: string, file: unknown])[] = told.flatMap((chapter, index) => {
  const id = index + 1;
  return [
    [`zhs/config/chapter_${id}.json`, texts(id, chapter)],
    [`zhs/config/chapter_aside_${id}.json`, asides(id, chapter)],
  ] as const;
});

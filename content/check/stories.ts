import type { Report } from './report.ts';
import { isRegistered } from './resources.ts';
import { table, type Section, type StoryPage } from './tables.ts';
import { checkTyped } from './texts.ts';

const files = [
  'zhs/story/pre_start_story.json',
  'zhs/story/start_story_1.json',
  'zhs/story/girl_chongxin_story.json',
  'zhs/story/end_start_story.json',
  'zhs/story/girl_show_story.json',
  'zhs/story/girl_start_story.json',
] as const;

/** The tables with the speakers of each type. Only the player's mother speaks without being in one. */
const speakers = {
  hero: 'zhs/config/hero.json',
  girl: 'zhs/config/girl.json',
  npc: 'zhs/config/npc.json',
  boss: 'zhs/config/boss.json',
  heros: 'zhs/config/hero.json',
} as const;
const mother = 10001;

function checkSection(report: Report, file: string, place: string, section: Section): void {
  const { type, id, pieces = [], inner_npc, inner_girl } = section;
  if (type in speakers) {
    const people = table(speakers[type as keyof typeof speakers]);
    for (const one of [id ?? 0].flat()) {
      if (people && !people[one] && one !== mother) report(file, place, `there is no ${type} ${one}`);
    }
  } else if (!['', 'role', 'font'].includes(type)) report(file, place, `there is no section of type ${type}`);
  if (inner_npc && table('zhs/config/npc.json')?.[inner_npc] === undefined)
    report(file, place, `there is no figure ${inner_npc}`);
  if (inner_girl && table('zhs/config/girl.json')?.[inner_girl] === undefined)
    report(file, place, `there is no wife ${inner_girl}`);
  for (const piece of pieces) {
    const [names, girls] = [piece.split('_any_').length - 1, piece.split('_girl_').length - 1];
    if (names > 1 || girls > 1) report(file, place, 'only the first place of a piece gets a name');
    if (names && type !== 'hero' && !inner_npc) report(file, place, '"_any_" needs inner_npc');
    if (girls && !inner_girl) report(file, place, '"_girl_" needs inner_girl');
  }
}

const stories = (): (readonly [file: string, pages: readonly StoryPage[]])[] => [
  ...files.map((file) => [file, table(file) ?? []] as const),
  ...Object.entries(table('zhs/story/guide_story.json') ?? {}).map(
    ([name, pages]) => [`zhs/story/guide_story.json ${name}`, pages] as const,
  ),
];

export function checkStories(report: Report): void {
  for (const [file, pages] of stories()) {
    checkTyped(report, file, pages);
    pages.forEach(({ sections }, page) =>
      sections.forEach((section, i) => checkSection(report, file, `page ${page + 1} section ${i + 1}`, section)),
    );
  }
}

export function checkStoryPictures(report: Report): void {
  const shown = new Map(
    stories().flatMap(([file, pages]) =>
      pages.flatMap(({ bg, sections }) => [bg, ...sections.map(({ endBg }) => endBg)].map((picture) => [picture, file] as const)),
    ),
  );
  for (const [picture, file] of shown) if (picture && !isRegistered(picture)) report(file, picture, 'has no file');
}

import { expectRows, range, type Report } from './report.ts';
import { table, type Line } from './tables.ts';

/** Every chapter up to this one must have its files. In the table of chapters some more follow, which have only a title. */
export const lastChapter = 140;
const epilogue = 5;
const speakers = {
  npc: 'zhs/config/npc.json',
  girl: 'zhs/config/girl.json',
  hero: 'zhs/config/hero.json',
  boss: 'zhs/config/boss.json',
} as const;

function checkLines(report: Report, file: string, place: string, lines: readonly Line[]): void {
  lines.forEach(({ type, type_id }, i) => {
    const where = `${place} line ${i + 1}`;
    if (type === 'script' || type === 'player') {
      if (type_id !== 0) report(file, where, `a line of type ${type} has the type_id 0`);
    } else if (!(type in speakers)) report(file, where, `the client drops a line of type ${type}`);
    else {
      const people = table(speakers[type as keyof typeof speakers]);
      if (people && (!people[type_id] || type_id === 0)) report(file, where, `there is no ${type} ${type_id}`);
    }
  });
}

export function checkCampaign(report: Report): void {
  const titles = table('zhs/config/chapters.json');
  if (titles) expectRows(report, 'zhs/config/chapters.json', titles, range(1, lastChapter + epilogue));
  const sections = range(1, 5);
  for (let id = 1; id <= lastChapter; id++) {
    const file = `zhs/config/chapter_${id}.json` as const;
    const chapter = table(file);
    if (chapter) {
      expectRows(report, file, chapter, [String(id)]);
      const { title, sections: own = {} } = chapter[id] ?? {};
      if (titles && title !== titles[id]?.title) report(file, 'title', `must be ${titles[id]?.title}, as chapters.json says`);
      expectRows(report, file, own, sections);
    }
    const playFile = `zhs/config/chapter_aside_${id}.json` as const;
    const play = table(playFile);
    if (play) {
      expectRows(report, playFile, play, [String(id)]);
      const { sections: own = {}, boss = [], extra = [] } = play[id] ?? {};
      expectRows(report, playFile, own, sections);
      for (const [section, lines] of Object.entries(own)) checkLines(report, playFile, `section ${section}`, lines);
      checkLines(report, playFile, 'boss', boss);
      checkLines(report, playFile, 'extra', extra);
      if (extra.length && id !== 1) report(playFile, 'extra', 'only chapter 1 has it');
    }
  }

  const pictures = table('def/config/bossRes_config.json');
  const bosses = table('zhs/config/boss.json');
  const prisoners = table('zhs/config/prisoner.json');
  if (pictures) {
    const file = 'def/config/bossRes_config.json';
    for (const id of Object.keys(bosses ?? {})) if (!pictures[id]) report(file, id, 'is missing: this boss has no picture');
    for (const [id, { boss_id }] of Object.entries(prisoners ?? {}))
      if (!pictures[boss_id]) report(file, boss_id, `is missing: prisoner ${id} has no picture`);
  }
  if (prisoners) {
    const file = 'zhs/config/prisoner.json';
    expectRows(report, file, prisoners, range(3000, 3009));
    for (const [id, { title }] of Object.entries(prisoners))
      if ((title === null) !== (id === '3009')) report(file, `${id}.title`, 'only 3009 has none');
  }
  const enemies = table('zhs/config/enemy.json');
  if (enemies) {
    expectRows(report, 'zhs/config/enemy.json', enemies, range(1, 42));
    for (const [id, { dialogs }] of Object.entries(enemies))
      if (dialogs.length !== 2) report('zhs/config/enemy.json', `${id}.dialogs`, 'must be two');
  }
  const figures = table('zhs/config/npc.json');
  for (const id of figures ? [1, 2, 5, 6, 10, 16, 17, 18, 19, 21, 22, 23] : [])
    if (!figures![id]) report('zhs/config/npc.json', id, 'is missing');
  const dungeon = table('zhs/config/dungeon.json');
  if (dungeon) {
    expectRows(report, 'zhs/config/dungeon.json', dungeon, ['warlord', 'mongo']);
    expectRows(report, 'zhs/config/dungeon.json', dungeon.mongo, ['name', ...range(1, 20)]);
  }
}

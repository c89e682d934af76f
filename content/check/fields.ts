import { files } from '../files.ts';
import type { Report } from './report.ts';
import { table, type TableFile } from './tables.ts';

const under = (start: string, fields: string) => fields.split(' ').map((field) => `${start}.${field}`);
const named = ['*.name'];
const pages = (start: string) => [`${start}*.sections.*.pieces.*`];

/** The fields that the client reads, by the file's name. None of them may be absent or empty. A "*" stands for every row. */
const read: Readonly<Record<string, readonly string[]>> = {
  item: under('*', 'name desc usage quality'),
  title: under('*', 'id name item_id in_palace'),
  level: ['*.title'],
  miracle: under('*', 'name desc param'),
  rule_config: ['*.message.*'],
  affair: under('*', 'desc bad_option good_option'),
  mainTask: under('*', 'title desc'),
  dailyTask: ['*.title'],
  achievement: ['*.desc'],
  hero: ['*.yamen_dialogs.*'],
  heroStatus: under('*', 'name hero_max_level book_max_level reward_book_exp'),
  book: named,
  halo: named,
  hero_group: named,
  girl: under('*', 'name desc hero_id dialogs.* unlock.type unlock.value skills.*.name'),
  place: [...named, ...under('*.npcs.*', 'name title desc dialog girl_id')],
  npc: named,
  chapters: ['*.title'],
  chapter_N: under('*', 'title content sections.*.title'),
  chapter_aside_N: [...under('*.sections.*.*', 'type type_id dialog'), ...under('*.boss.*', 'type type_id dialog')],
  boss: named,
  enemy: under('*', 'name dialogs.* troops'),
  prisoner: under('*', 'name boss_id'),
  dungeon: ['warlord.name', 'mongo.name', ...Array.from({ length: 20 }, (_, i) => `mongo.${i + 1}.name`)],
  trade_place: named,
  unionCopy: named,
  unionDailyConstruction: under('*', 'title cost_item_id cost_item_num effect.union_exp effect.union_wealth effect.contribution'),
  activity: [...under('*.*', 'name event'), ...['charge', 'rank', 'union_rank', 'store'].map((type) => `${type}.*.desc`)],
  pre_start_story: pages(''),
  start_story_N: pages(''),
  girl_chongxin_story: pages(''),
  end_start_story: pages(''),
  girl_show_story: pages(''),
  girl_start_story: pages(''),
  guide_story: ['steward', 'guest', 'level', 'girl'].flatMap((lesson) => pages(`${lesson}.`)),
  text_config: ['*.text'],
};

const isEmpty = (value: unknown) => value === '' || (typeof value === 'object' && !Object.keys(value!).length);

/** Follows a path into a value, and yields each place where something is missing or empty, with the reason. */
function* holes(value: unknown, [step, ...rest]: readonly string[], place: string): Generator<readonly [string, string]> {
  if (value === undefined || value === null) yield [place, 'is missing'];
  else if (isEmpty(value)) yield [place, 'is empty'];
  else if (step) {
    const rows = value as Readonly<Record<string, unknown>>;
    for (const key of step === '*' ? Object.keys(rows) : [step]) yield* holes(rows[key], rest, place ? `${place}.${key}` : key);
  }
}

export function checkFields(report: Report): void {
  for (const file of files.keys()) {
    const ways = read[file.replace(/.*\/|\.json$/g, '').replace(/\d+$/, 'N')] ?? [];
    const value = table(file as TableFile);
    for (const [place, reason] of new Map(ways.flatMap((way) => [...holes(value, way.split('.'), '')])))
      report(file, place || 'the file', reason);
  }
}

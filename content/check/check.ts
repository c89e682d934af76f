import { files } from '../files.ts';
import { checkCampaign, lastChapter } from './campaign.ts';
import { checkFields } from './fields.ts';
import { checkSigns } from './fonts.ts';
import { checkHome } from './home.ts';
import { checkItems, checkRanks } from './items.ts';
import { checkPeople } from './people.ts';
import { range, type Report } from './report.ts';
import { checkKeys, checkNeeds } from './resources.ts';
import { checkStories, checkStoryPictures } from './stories.ts';
import { checkTexts } from './texts.ts';

const tables =
  'text_config item title level miracle rule_config affair mainTask dailyTask achievement hero heroStatus book halo hero_group girl ' +
  'place npc chapters boss enemy prisoner dungeon trade_place unionCopy unionDailyConstruction activity';
const chapters = range(1, lastChapter).flatMap((id) => [`chapter_${id}`, `chapter_aside_${id}`]);
const stories = ['pre_start', 'start', 'girl_chongxin', 'end_start', 'guide', 'girl_show', 'girl_start'];
const sparks = ['Ball', 'ChongXing', 'FlowerRed', 'FlowerYellow', 'Light', 'GreenLight', 'GreenStar', 'PinkLight', 'PinkStar'];

/** Every data file that the client reads. */
const needed = [
  ...[...tables.split(' '), ...chapters].map((name) => `zhs/config/${name}.json`),
  'def/config/vip.json',
  'def/config/bossRes_config.json',
  ...stories.map((name) => `zhs/story/${name}_story${name === 'start' ? '_1' : ''}.json`),
  ...sparks.map((name) => `def/particles/${name}Particle.part`),
  'def/particles/LightParticle1.part',
];

function collect(...checks: readonly ((report: Report) => void)[]): string[] {
  const found: string[] = [];
  for (const check of checks) check((file, place, reason) => found.push(`${file}: ${place} ${reason}`));
  return found;
}

/** Lists the faults in the files that exist. Each line names the file, the place in it and the reason. */
export function faults(): string[] {
  const holes = collect(checkFields);
  // The other checks expect that no field is missing.
  if (holes.length) return holes;
  return collect(checkItems, checkRanks, checkHome, checkPeople, checkCampaign, checkTexts, checkStories, checkSigns, checkKeys);
}

/** Lists what is still missing: data files, and the pictures and sounds that tables and code ask for. */
export function gaps(): string[] {
  const series = new Map<string, number>();
  for (const file of needed) {
    const name = file.replace(/chapter(_aside)?_\d+/, 'chapter$1_*');
    if (!files.has(file)) series.set(name, (series.get(name) ?? 0) + 1);
  }
  return [
    ...[...series].map(([name, count]) => (count > 1 ? `${name}: ${count} are missing` : `${name}: is missing`)),
    ...collect(checkNeeds, checkStoryPictures),
  ];
}

import { hasSign, type Face } from '../art/kit/lettering.ts';
import { files } from '../files.ts';
import { servedSigns } from '../fonts/fonts.ts';
import type { Report } from './report.ts';
import { table, type TableFile } from './tables.ts';

function* textsIn(value: unknown, place = ''): Generator<readonly [place: string, text: string]> {
  if (typeof value === 'string') yield [place, value];
  else if (value && typeof value === 'object')
    for (const [key, inner] of Object.entries(value)) yield* textsIn(inner, place ? `${place}.${key}` : key);
}

/** Texts that show in a brush font. Such fonts have fewer characters than the serif. */
const brushed: Readonly<Record<string, readonly [places: RegExp, face: Face]>> = {
  'zhs/config/hero.json': [/^\d+\.name$/, 'brush'],
  'zhs/config/girl.json': [/^\d+\.name$/, 'brush'],
  'zhs/config/trade_place.json': [/name$/, 'brush'],
  'zhs/config/activity.json': [/^time.*event$/, 'brush'],
  'zhs/config/text_config.json': [/^次日清晨AAA/, 'running'],
  'zhs/story/pre_start_story.json': [/pieces/, 'running'],
};

/** Reports characters that the game's fonts lack. The device would show them in another font, or as a box. */
export function checkSigns(report: Report): void {
  for (const file of files.keys()) {
    const [places, face] = brushed[file] ?? [];
    for (const [place, text] of textsIn(table(file as TableFile))) {
      for (const sign of new Set(text.replaceAll('\n', ''))) {
        if (!servedSigns.has(sign)) report(file, place, `holds "${sign}", which no web font has: run \`npm run fonts\``);
        else if (face && places!.test(place) && !hasSign(face, sign))
          report(file, place, `holds "${sign}", which the ${face} face lacks`);
      }
    }
  }
}

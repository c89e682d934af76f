import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { letters } from '../art/kit/lettering.ts';
import { files } from '../files.ts';

/**
 * Writes down which signs the game uses, most frequent first, so that fonts can be cut accordingly. Run `npm run fonts` now and
 * then: a common sign that isn't listed still shows, it only comes in a larger file. A rare one in a table `npm run check:content`
 * finds.
 */
const counts = new Map<string, number>();
function count(text: string, weight: number): void {
  for (const sign of new Set(text.match(/[^\s\u0020-\u007e]/gu))) counts.set(sign, (counts.get(sign) ?? 0) + weight);
}

/** Labels and buttons are on the screen all the time, tales pass by. */
const [seenOften, seenOnce] = [20, 1];

// The world writes notices, letters and the others' talk.
for (const [folder, weight] of Object.entries({ src: seenOften, world: seenOften / 4 })) {
  const source = new URL(`../../${folder}/`, import.meta.url);
  for (const file of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.ts')) continue;
    for (const [, text = ''] of readFileSync(new URL(file, source), 'utf8').matchAll(/'([^'\n]*)'/g)) count(text, weight);
  }
}

function countIn(value: unknown): void {
  if (typeof value === 'string') count(value, seenOnce);
  else if (typeof value === 'function') countIn(value());
  else if (value && typeof value === 'object') Object.entries(value).forEach((entry) => entry.forEach(countIn));
}
for (const value of files.values()) countIn(value);

const signs = [...counts].toSorted(([a, m], [b, n]) => n - m || (a < b ? -1 : 1)).map(([sign]) => sign);
// Fails on a sign that the face of body texts lacks: many devices would show a box.
letters(signs.join(''), 0, 0, 10, { face: 'book' });
// A line for each, so that two people's changes merge.
writeFileSync(new URL('signs.txt', import.meta.url), `${signs.join('\n')}\n`);
console.log(`${signs.length} signs: ${signs.slice(0, 60).join('')}...`);

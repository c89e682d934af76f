import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { letters } from '../art/kit/lettering.ts';
import { files } from '../files.ts';

/**
 * Writes the list of characters that the game uses, most frequent first, by which the fonts are cut. Run `npm run fonts` now and then.
 * A common character that isn't listed still shows, but comes in a larger file. A rare one may be missing in the fonts:
 * `npm run check:content` finds those in tables.
 */
const counts = new Map<string, number>();
function count(text: string, weight: number): void {
  for (const sign of new Set(text.match(/[^\s\u0020-\u007e]/gu))) counts.set(sign, (counts.get(sign) ?? 0) + weight);
}

/** How much a text counts. Labels and buttons are often on the screen, but stories show only once. */
const [seenOften, seenOnce] = [20, 1];

// The world's code holds notices, letters and what simulated players say.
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
// Throws an error if the font for body texts lacks a character, because many devices would show a box for it.
letters(signs.join(''), 0, 0, 10, { face: 'book' });
// One character on each line, so that the changes of two people can be merged.
writeFileSync(new URL('signs.txt', import.meta.url), `${signs.join('\n')}\n`);
console.log(`${signs.length} signs: ${signs.slice(0, 60).join('')}...`);

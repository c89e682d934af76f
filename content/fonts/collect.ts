import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { files } from '../files.ts';

/**
 * Counts the signs of the game's short texts (buttons, captions, names, titles) and writes them down, most frequent first. Run
 * `npm run fonts` now and then: a sign that isn't listed still shows, it only loads later.
 */
const short = 12;
const wanted = /[^\s\u0020-\u007e]/gu;

const counts = new Map<string, number>();
function count(text: string): void {
  for (const sign of new Set(text.match(wanted))) counts.set(sign, (counts.get(sign) ?? 0) + 1);
}

function countIn(value: unknown): void {
  if (typeof value === 'string' && value.length <= short) count(value);
  else if (typeof value === 'function') countIn(value());
  else if (value && typeof value === 'object') Object.entries(value).forEach((entry) => entry.forEach(countIn));
}

const source = new URL('../../src/', import.meta.url).pathname;
for (const file of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
  if (!file.endsWith('.ts')) continue;
  for (const [, text = ''] of readFileSync(source + file, 'utf8').matchAll(/'([^'\n]*)'/g)) countIn(text);
}
for (const value of files.values()) countIn(value);

const signs = [...counts].sort(([a, m], [b, n]) => n - m || (a < b ? -1 : 1)).map(([sign]) => sign);
writeFileSync(new URL('signs.txt', import.meta.url), signs.join(''));
console.log(`${signs.length} signs, first ${signs.slice(0, 60).join('')}`);

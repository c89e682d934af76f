import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Lists the pages whose view isn't built yet, with the tutorial's steps on them, by reading which classes the sources have. */
const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((path) => path.endsWith('.ts'));
const classes = new Set(
  sources.flatMap((path) => [...readFileSync(join('src', path), 'utf8').matchAll(/export class (\w+)/g)].map(([, name]) => name)),
);

const rows = readFileSync('src/app/pages.ts', 'utf8').matchAll(/^ {2}(\w+): (?:page|overlay|dialog)(?:<.*>)?\('(\w+)'/gm);
const missing = [...rows].filter(([, , view]) => !classes.has(view));
const steps = [...readFileSync('src/home/guide/steps.ts', 'utf8').matchAll(/step: step\.(\w+),\s+view: '(\w+)'/g)];
for (const [, key, view] of missing) {
  const skipped = steps.filter((step) => step[2] === view).map(([, step]) => step);
  console.log(`${view}  (SHOW_${key})${skipped.length ? `  skipped in the tutorial: ${skipped.join(', ')}` : ''}`);
}
console.log(missing.length ? `${missing.length} pages are missing.` : 'Every page is built.');

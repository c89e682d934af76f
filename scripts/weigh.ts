import { readdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** The compressed size of a built client's scripts in kilobytes: of all, and of those that its first screen needs. */
export function weigh(folder: string): { readonly all: number; readonly first: number } {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  // The page also names the scripts of later parts, but only these tags make the browser load one at once.
  const asked = (page.match(/<script.*?>|<link rel="modulepreload".*?>/g) ?? []).join('');
  const weights = readdirSync(`${folder}/assets`)
    .filter((file) => file.endsWith('.js') && !file.startsWith('bench'))
    .map((file) => ({ isFirst: asked.includes(file), size: gzipSync(readFileSync(`${folder}/assets/${file}`)).length / 1024 }));
  const sum = (files: typeof weights): number => files.reduce((total, { size }) => total + size, 0);
  return { all: sum(weights), first: sum(weights.filter(({ isFirst }) => isFirst)) };
}

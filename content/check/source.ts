import { readdirSync, readFileSync } from 'node:fs';

const folder = new URL('../../src/', import.meta.url);
const commentOrText = /\/\*[\s\S]*?\*\/|\/\/.*|(['"`])((?:\\[\s\S]|(?!\1)[^\\])*)\1/g;

/** All texts in the client's code, each with its file. Values in templates are replaced by "*". */
export const sourceTexts: ReadonlyMap<string, string> = (() => {
  const found = new Map<string, string>();
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.ts')) continue;
    for (const [, , text] of readFileSync(new URL(file, folder), 'utf8').matchAll(commentOrText)) {
      if (text) found.set(text.replaceAll('\\n', '\n').replaceAll(/\$\{[^}]*\}/g, '*'), `src/${file}`);
    }
  }
  return found;
})();

import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { pages } from '../../src/app/pages.ts';
import { installViews, viewClass } from '../../src/app/views.ts';
import { firstViews } from '../../src/firstViews.ts';
import { Dialog } from '../../src/kit/index.ts';

installViews(firstViews);
await import('../../src/gameViews.ts');

const written = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !/^(layouts|gallery)/.test(file))
  .flatMap((file) => Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(/^export class (\w+)/gm), ([, name]) => name));

test('every row has one view, which is known by its own name and is of the kind that its row says', () => {
  const wrong = Object.values(pages).filter(({ view, kind }) => {
    const [type, times] = [viewClass(view), written.filter((name) => name === view).length];
    return times !== 1 || type?.name !== view || type.prototype instanceof Dialog !== (kind === 'dialog');
  });
  expect(wrong.map(({ view }) => view)).toEqual([]);
});

import { readdirSync, readFileSync } from 'node:fs';
import { dirname, sep } from 'node:path';
import { expect, test } from 'vitest';
import { pages } from '../../src/app/pages.ts';
import { installViews, viewClass } from '../../src/app/views.ts';
import { firstViews } from '../../src/firstViews.ts';
import { Dialog } from '../../src/kit/index.ts';

installViews(firstViews);
await import('../../src/gameViews.ts');

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll(sep, '/'))
  .filter((file) => file.endsWith('.ts') && !/^(layouts|gallery)/.test(file))
  .map((file) => [file, readFileSync(`src/${file}`, 'utf8')] as const);
const written = sources.flatMap(([, text]) => Array.from(text.matchAll(/^export class (\w+)/gm), ([, name]) => name));

test('every row has one view, which is known by its own name and is of the kind that its row says', () => {
  const wrong = Object.values(pages).filter(({ view, kind }) => {
    const [type, times] = [viewClass(view), written.filter((name) => name === view).length];
    return times !== 1 || type?.name !== view || type.prototype instanceof Dialog !== (kind === 'dialog');
  });
  expect(wrong.map(({ view }) => view)).toEqual([]);
});

test('no hook of a view is misspelt: the container calls it, or the view itself', () => {
  const isCalled = (name: string): boolean => sources.some(([, text]) => new RegExp(`\\.${name}(\\?\\.)?\\(`).test(text));
  const hooks = Object.values(pages).flatMap(({ view }) =>
    Object.getOwnPropertyNames(viewClass(view)!.prototype).filter((name) => /^on[A-Z]/.test(name)),
  );
  expect([...new Set(hooks)].filter((name) => !isCalled(name))).toEqual([]);
});

test('the layout of a view is found in one guess', () => {
  const astray = sources.flatMap(([file, text]) =>
    Array.from(text.matchAll(/^(?:export )?class \w+.* extends (\w+)/gm), ([, layout]) => {
      const folder = new RegExp(`\\b${layout}\\b.* from '[./]+/layouts/(.*)/`).exec(text)?.[1] ?? 'shared';
      return folder === 'shared' || `${dirname(file)}/`.startsWith(`${folder}/`) ? [] : `${file}: ${folder}`;
    }).flat(),
  );
  expect(astray).toEqual([]);
});

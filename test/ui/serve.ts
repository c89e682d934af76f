import { inject, vi } from 'vitest';
import type { ResourceList } from '../../content/resources.ts';
import { initResources, loadGroup } from '../../src/app/resources.ts';

type Size = readonly [width: number, height: number];

const ownPictures = (JSON.parse(inject('served')['res.zhs.json']!) as ResourceList).resources.filter(({ size }) => size);

/** Stands in for the content host: tables by their key, pictures beside the game's own by their file name, and groups that hold nothing. */
export async function serve(
  tables: Readonly<Record<string, object>>,
  pictures: Readonly<Record<string, Size>> = {},
  groups: readonly string[] = [],
): Promise<void> {
  const resources = [
    ...ownPictures,
    ...Object.keys(tables).map((name) => ({ name, type: 'json', url: `${name}.json` })),
    ...Object.entries(pictures).map(([name, size]) => ({ name: `${name}_png`, type: 'image', url: `${name}.png`, size })),
  ];
  const files: Readonly<Record<string, object>> = {
    'res.zhs': {
      groups: [{ name: 'tables', keys: Object.keys(tables).join(',') }, ...groups.map((name) => ({ name, keys: '' }))],
      resources,
      fonts: [],
    },
    ...tables,
  };
  vi.stubGlobal('fetch', (url: string) => Promise.resolve(Response.json(files[/([^/]+)\.json$/.exec(url)![1]!])));
  await initResources('');
  await loadGroup('tables');
}

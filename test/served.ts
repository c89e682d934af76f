import { tsImport } from 'tsx/esm/api';
import type { TestProject } from 'vitest/node';
import type { ResourceList } from '../content/resources.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** What the content host serves as text, by path. */
    served: Record<string, string>;
  }
}

/** Runs once before all tests: the recipes take seconds to load, and tests need only the list of their pictures. */
export async function setup(project: TestProject): Promise<void> {
  // As the scripts load it: the runner of this file takes the font reader's package for another kind of module.
  const { find } = (await tsImport('../content/host.ts', import.meta.url)) as typeof import('../content/host.ts');
  const { groups, resources } = JSON.parse(find('res.zhs.json') as string) as ResourceList;
  // A window that draws nothing would wait for its fonts for ever; and packs hold pictures, which aren't painted for it.
  const unpacked = resources.filter(({ type }) => type !== 'font').map(({ pack: _pack, ...resource }) => resource);
  const served: Record<string, string> = {
    'res.zhs.json': JSON.stringify({ groups, resources: unpacked, fonts: [] }),
  };
  for (const { type, url } of resources) {
    const found = type === 'image' || type === 'sound' ? undefined : find(url);
    if (typeof found === 'string') served[url] = found;
  }
  project.provide('served', served);
}

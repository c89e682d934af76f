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
  // `tsImport` loads the file as the scripts do. With a plain `import` the test runner takes the font reader's package for the
  // wrong kind of module.
  const { find } = (await tsImport('../content/host.ts', import.meta.url)) as typeof import('../content/host.ts');
  const { groups, resources } = JSON.parse(find('res.zhs.json') as string) as ResourceList;
  // Without fonts, because the tests' window draws nothing and would wait for them for ever. Without packs, because they hold
  // pictures, and those aren't painted for tests.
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

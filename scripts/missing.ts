import { createServer } from 'vite';
import { builtinEnvironments } from 'vitest/runtime';

/** Lists the pages that open nothing yet, with the tutorial's steps on them. It asks the client itself, in a window that isn't shown. */
const window = await builtinEnvironments['happy-dom'].setup(globalThis, {});
const vite = await createServer({ logLevel: 'error', server: { middlewareMode: true, ws: false, watch: null } });
const load = <Module>(path: string): Promise<Module> => vite.ssrLoadModule(path) as Promise<Module>;

const { installViews, viewClass } = await load<typeof import('../src/app/views.ts')>('/src/app/views.ts');
const { firstViews } = await load<typeof import('../src/firstViews.ts')>('/src/firstViews.ts');
const { pages } = await load<typeof import('../src/app/pages.ts')>('/src/app/pages.ts');
const { steps } = await load<typeof import('../src/home/guide/steps.ts')>('/src/home/guide/steps.ts');
installViews(firstViews);
await load('/src/gameViews.ts');
await vite.close();
await window.teardown(globalThis);

const lines = Object.entries(pages).flatMap(([key, { view }]) => {
  if (viewClass(view)) return [];
  const skipped = steps.filter((each) => each.view === view).map(({ step }) => step.name);
  return `${view}  (SHOW_${key})${skipped.length ? `  skipped in the tutorial: ${skipped.join(', ')}` : ''}`;
});

// Whoever reads only the beginning has had enough.
process.stdout.on('error', (cause: NodeJS.ErrnoException) => {
  if (cause.code !== 'EPIPE') throw cause;
});
console.log([...lines, lines.length ? `${lines.length} pages are missing.` : 'Every page is built.'].join('\n'));

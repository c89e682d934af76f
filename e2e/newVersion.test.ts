import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { afterAll, beforeAll, test } from 'vitest';
import { builtPages } from '../scripts/pages.ts';
import type { Handler } from '../world/host/http.ts';
import { comeBack, playedWorld, tap } from './game.ts';

/** Serves a later build of the game, which differs in one line of code. */
let next: Handler;
let folder: string;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'court-'));
  const change = {
    name: 'change',
    transform: (code: string, id: string) =>
      id.endsWith('/src/main.ts') ? `${code};console.info('The next version')` : undefined,
  };
  await build({ logLevel: 'warn', build: { outDir: folder, emptyOutDir: true }, plugins: [change] });
  next = await builtPages(folder);
});
afterAll(() => rm(folder, { recursive: true, maxRetries: 5 }));

let hasMovedOn = false;
const world = playedWorld((pages) => (request, response, goOn) => {
  hasMovedOn ||= /(opening|game)Views/.test(request.url!);
  return (hasMovedOn ? next : pages)(request, response, goOn);
});

test('a newcomer whose host moves on to other code while he still lacks parts of it begins anew unasked, and comes home', async () => {
  const page = await world.visit();
  const isAnew = page.waitForEvent('load', { timeout: 60_000 });
  await tap(page, '进入丹墀');
  await isAnew;
  await world.enterOffice(page);
  await comeBack(page);
  await page.context().close();
});

import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContextOptions, Locator, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { builtPages } from '../scripts/pages.ts';
import { startWorld } from '../world/start.ts';
import { openAt, phone } from './browser.ts';

export function tapAnywhere(page: Page): Promise<void> {
  const { width, height } = page.viewportSize()!;
  return page.mouse.click(width / 2, height / 3);
}

/** Takes a new player to where he chooses who to be: gives the field for his name. */
export async function readPrologue(page: Page): Promise<Locator> {
  const name = page.getByRole('textbox', { name: '昵称' });
  while (!(await name.isVisible())) await tapAnywhere(page);
  return name;
}

/** Opens a world of its own for the journeys of a file, with the built game in it. Each `visit` is another player's browser. */
export function playedWorld() {
  let folder: string;
  let world: Awaited<ReturnType<typeof startWorld>>;
  beforeAll(async () => {
    folder = await mkdtemp(join(tmpdir(), 'court-'));
    world = await startWorld({ file: join(folder, 'world.json'), pages: await builtPages('dist/client') });
  });
  afterAll(async () => {
    await world.stop();
    await rm(folder, { recursive: true });
  });
  return {
    visit: (device: BrowserContextOptions = phone): Promise<Page> => openAt(world.address, device),
    /** Asks one of the tools that only this machine may use: grant an item, set a rank, move the clock. */
    tool: async (path: string, body: object): Promise<unknown> => {
      const answer = await fetch(`${world.address}/tools/${path}`, { method: 'POST', body: JSON.stringify(body) });
      if (!answer.ok) throw new Error(`The tool ${path} answered ${answer.status}: ${await answer.text()}`);
      return answer.json();
    },
  };
}

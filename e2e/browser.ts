import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { type ViteDevServer, createServer } from 'vite';
import { afterAll, afterEach, expect } from 'vitest';
import { openBrowser } from '../scripts/findBrowser.ts';

export const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 3,
  hasTouch: true,
  isMobile: true,
};
export const desktop: BrowserContextOptions = { viewport: { width: 1440, height: 900 } };

let server: ViteDevServer | undefined;
let browser: Browser | undefined;
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** Errors that no page has caught. Any left at the end of a test fail it. */
const faults: string[] = [];
/** Returns the errors that have happened so far and forgets them, for a test that expects some. */
export const takeFaults = (): string[] => faults.splice(0);
afterEach(() => expect(takeFaults()).toEqual([]));

/** The address of a page that is served from the sources, such as "gallery.html". The server starts when first needed. */
async function address(page: string): Promise<string> {
  if (!server) {
    // Pages must not reload when somebody edits the sources during a test.
    server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
    await server.listen();
  }
  return new URL(page, server.resolvedUrls!.local[0]).href;
}

export const open = async (page: string, device = phone): Promise<Page> => openAt(await address(page), device);

/** Opens an address in a browser context of its own. */
export async function openAt(url: string, device = phone, prepare?: (page: Page) => Promise<unknown>): Promise<Page> {
  browser ??= await openBrowser();
  const opened = await (await browser.newContext(device)).newPage();
  opened.setDefaultTimeout(30_000);
  opened.on('pageerror', (error) => faults.push(error.stack || error.message));
  await prepare?.(opened);
  // The first page waits until the server has compiled all its sources.
  await opened.goto(url, { timeout: 180_000 });
  return opened;
}

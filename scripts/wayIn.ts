import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { button, moveIn } from './moveIn.ts';

export interface Visit {
  readonly ms: number;
  /** What was downloaded, without what came from the browser's cache. */
  readonly bytes: number;
  readonly requests: number;
}

export interface Line {
  readonly mbits: number;
  readonly latency: number;
  /** How many times slower the processor is. */
  readonly cpu: number;
}
const phone: Line = { mbits: 9, latency: 60, cpu: 4 };

/** Slows a page's line and processor down, and counts what it downloads. */
export async function slowDown(page: Page, { mbits, latency, cpu } = phone): Promise<{ bytes: number; requests: number }> {
  const tab = await page.context().newCDPSession(page);
  const fetched = { bytes: 0, requests: 0 };
  await tab.send('Network.enable');
  const throughput = (mbits * 1e6) / 8;
  await tab.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  await tab.send('Emulation.setCPUThrottlingRate', { rate: cpu });
  tab.on('Network.loadingFinished', ({ encodedDataLength }) => {
    fetched.bytes += encodedDataLength;
    if (encodedDataLength) fetched.requests++;
  });
  return fetched;
}

const isPlayable = (): number | false =>
  !!document.querySelector('button[aria-label="进入丹墀"]')?.checkVisibility() && performance.now();

/** Opens the game and measures until the server list has come and the player can enter. */
export async function visit(context: BrowserContext, address: string): Promise<Visit> {
  const page = await context.newPage();
  const fetched = await slowDown(page);
  // The page itself checks each frame and logs the time. Asking it from here would slow its start by a tenth of a second.
  await page.addInitScript(`(function look() {
    const ms = (${isPlayable.toString()})();
    if (ms) console.info('playable after', ms);
    else requestAnimationFrame(look);
  })()`);
  const said = page.waitForEvent('console', { predicate: (line) => line.text().startsWith('playable'), timeout: 120_000 });
  await page.goto(address, { waitUntil: 'commit' });
  const ms = Number((await said).text().split(' ').at(-1));
  const measured = { ms, ...fetched };
  // Gives the browser the time to store what it has downloaded, as it has during a real visit.
  await page.waitForTimeout(3000);
  await page.close();
  return measured;
}

/** Taps a button and returns the milliseconds until the page that it opens has been drawn in the mansion's place. */
const timeOpening = async (name: string): Promise<number> => {
  const door = Array.from(document.querySelectorAll('button')).findLast((el) => el.ariaLabel === name && el.checkVisibility())!;
  const start = performance.now();
  door.click();
  while (door.isConnected) {
    if (performance.now() - start > 30_000) throw new Error(`${name} opens nothing`);
    await new Promise(requestAnimationFrame);
  }
  await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  return performance.now() - start;
};

const doors = ['管家', '门客', '道具', '任务', '成就', '商城', '福利'];

async function openEach(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (const door of doors) {
    times.push(await page.evaluate(timeOpening, door));
    // The way out is at the same spot on all pages, and the game ignores the second of two quick taps on one spot.
    await page.waitForTimeout(500);
    await button(page, '关闭').click();
    await button(page, '出府').waitFor();
  }
  return times;
}

/** Plays somebody with an empty browser who stays at home for five seconds and then opens every page of the menu, twice. */
export async function openings(context: BrowserContext, address: string): Promise<{ first: number[]; again: number[] }> {
  const page = await context.newPage();
  await moveIn(page, address);
  await page.goto('about:blank');
  await (await context.newCDPSession(page)).send('Network.clearBrowserCache');
  await slowDown(page);
  await page.goto(address);
  await button(page, '进入丹墀').click();
  await button(page, '关闭').click();
  await page.waitForTimeout(5000);
  return { first: await openEach(page), again: await openEach(page) };
}

/** All files of the project: those that git tracks and new ones that it doesn't ignore, without deleted ones. */
const ownFiles = (): string[] =>
  execFileSync('git', ['ls-files', '--cached', '--others', '--exclude-standard'], { encoding: 'utf8' })
    .trim()
    .split('\n')
    .filter((file) => existsSync(file));

/** Runs `npm start` in a fresh copy of the project, without any built files, and measures until the player can enter. */
export async function freshStart(context: BrowserContext): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), 'fresh-'));
  for (const file of ownFiles()) cpSync(file, join(folder, file));
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const page = await context.newPage();
  const start = performance.now();
  const game = spawn(process.execPath, ['--import', 'tsx', 'scripts/start.ts'], {
    cwd: folder,
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const closed = once(game, 'close');
  try {
    const address = await new Promise<string>((found, fail) => {
      game.stdout.on('data', (line: Buffer) => /http:\S+/.exec(String(line))?.map(found));
      void closed.then(() => fail(new Error('The game has not started')));
    });
    await page.goto(address);
    await page.waitForFunction(isPlayable, undefined, { timeout: 120_000 });
    return performance.now() - start;
  } finally {
    game.kill();
    await closed;
    rmSync(folder, { recursive: true, maxRetries: 5 });
  }
}

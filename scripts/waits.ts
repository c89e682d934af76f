import { createWriteStream, mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { startWorld } from '../world/host/start.ts';
import { openBrowser } from './findBrowser.ts';
import { findWay, type Spot } from './findWay.ts';
import { button, enrich, moveIn } from './moveIn.ts';
import { builtPages } from './pages.ts';
import { type Line, slowDown } from './wayIn.ts';

/**
 * Prints each wait that a player with an empty browser has on a weak line. `npm run waits` measures all players and lines, `npm run
 * waits newcomer b` one of them. out/waits gets a picture of each wait and a list of when each file came. Run nothing else meanwhile:
 * a busy processor makes the waits longer.
 */
const lines: Readonly<Record<string, Line>> = {
  a: { mbits: 1.5, latency: 200, cpu: 6 },
  b: { mbits: 0.4, latency: 400, cpu: 1 },
};
const phone = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 2, hasTouch: true, isMobile: true };
/** Between two taps; the shortest wait that is printed; how long a newcomer plays; the longest time that anything may load. */
const [tapMs, shortestMs, visitMs, patienceMs] = [1100, 300, 120_000, 120_000];
const door = '进入丹墀';

/** Runs in the page. Logs how long the player sees the busy overlay, or a scene whose background or speaker is missing. */
function watch({ door, shortestMs }: { door: string; shortestMs: number }): void {
  performance.setResourceTimingBufferSize(10_000);
  const isSeen = (el: Element | null): boolean => !!el?.checkVisibility({ opacityProperty: true });
  const isSeenNamed = (name: string): boolean => [...document.querySelectorAll(`[data-name=${name}]`)].some(isSeen);
  const hasCome = (url: string): boolean =>
    url.startsWith('data:') ||
    performance.getEntriesByName(url).some((file) => (file as PerformanceResourceTiming).responseStatus === 200);

  /** The pictures that are large enough to be a scene's background or a person. */
  const largePictures = () =>
    [...(document.getElementsByClassName('box') as HTMLCollectionOf<HTMLElement>)].flatMap((el) => {
      const { left, top, right, bottom } = el.getBoundingClientRect();
      const width = Math.min(right, innerWidth) - Math.max(left, 0);
      const height = Math.min(bottom, innerHeight) - Math.max(top, 0);
      if (width <= 0 || height <= 0 || width * height < innerWidth * innerHeight * 0.04) return [];
      const url = /url\("(.+?)"\)/.exec(el.style.backgroundImage + el.style.borderImage)?.[1];
      // A picture that is still transparent is meant to fade in later: nobody waits for it.
      if (!url || el.style.opacity === '0' || !isSeen(el.parentElement)) return [];
      return [{ left, top, right, bottom, url, isScene: width * height > innerWidth * innerHeight * 0.1 }];
    });

  let tapped: Element | null = null;
  let after = 'the first page';
  addEventListener(
    'pointerdown',
    ({ target }) => {
      // While the way into the game is still loading, further taps count as the same wait.
      if (after === door && tapped?.isConnected) return;
      tapped = (target as Element).closest('button');
      after = tapped?.ariaLabel || tapped?.textContent || 'the scene';
    },
    true,
  );

  function missing(): string {
    if (after === door && tapped?.isConnected) return 'the first page still';
    if (document.querySelector('[data-name=loading]')) return 'the busy overlay';
    if (isSeenNamed('speaker') && !isSeenNamed('figure')) return 'nobody speaking';
    const pictures = largePictures();
    const late = pictures.find(({ url, isScene }) => isScene && !hasCome(url));
    if (late) return `no ${late.url.split('/').at(-1)}`;
    const there = pictures.filter(({ url }) => hasCome(url));
    const spots = Array.from({ length: 60 }, (_, i) => [((i % 6) + 0.5) / 6, (Math.floor(i / 6) + 0.5) / 10] as const);
    const bare = spots.filter(([x, y]) => {
      const [left, top] = [x * innerWidth, y * innerHeight];
      return !there.some((one) => one.left <= left && left <= one.right && one.top <= top && top <= one.bottom);
    });
    return bare.length > spots.length / 2 ? 'no ground' : '';
  }

  let wait: { after: string; sees: string; start: number; isLong: boolean } | undefined;
  setInterval(() => {
    const [sees, now] = [missing(), performance.now()];
    if (sees) wait ??= { after, sees, start: now, isLong: false };
    if (!wait) return;
    const ms = now - wait.start;
    if (sees && !wait.isLong && ms > 1000) {
      wait.isLong = true;
      console.info('waits');
    }
    if (sees) return;
    if (ms >= shortestMs) console.info(`waited ${(ms / 1000).toFixed(1).padStart(5)} s after ${wait.after}: ${wait.sees}`);
    wait = undefined;
  }, 100);
}

function tellWaits(page: Page, name: string): void {
  let count = 0;
  page.on('console', (line) => {
    const text = line.text();
    if (text === 'waits') page.screenshot({ path: `out/waits/${name}-${++count}.png`, scale: 'css' }).catch(() => {});
    if (text.startsWith('waited')) console.log(text.replace('waited', ' '));
  });
  const files = createWriteStream(`out/waits/${name}.txt`);
  const start = Date.now();
  page.on('requestfinished', async (request) => {
    const end = (Date.now() - start) / 1000;
    const sizes = await request.sizes().catch(() => undefined);
    const took = request.timing().responseEnd / 1000;
    const kilobytes = Math.round((sizes?.responseBodySize ?? 0) / 1000);
    files.write(`${(end - took).toFixed(1)} to ${end.toFixed(1)} s, ${kilobytes} KB ${request.url().split('/').at(-1)}\n`);
  });
}

const tap = ({ mouse }: Page, { x, y }: Spot): Promise<void> => mouse.click(x, y);

/** Plays a newcomer: taps through the stories, follows the tutorial's finger, and then looks around. */
async function newcomer(page: Page): Promise<void> {
  const { width, height } = phone.viewport;
  for (const end = Date.now() + visitMs; Date.now() < end;) {
    const next = page.waitForTimeout(tapMs);
    const isReading = await button(page, '跳过').isVisible();
    await tap(page, (!isReading && (await page.evaluate(findWay))) || { x: width / 2, y: height * 0.4 });
    await next;
  }
}

/** The middle of a button, or `undefined` while something covers it. */
function findDoor(name: string): Spot | undefined {
  const found = [...document.querySelectorAll('button')].findLast((el) => el.ariaLabel === name && el.checkVisibility());
  found?.scrollIntoView({ inline: 'center' });
  const { x = 0, y = 0, width = 0, height = 0 } = found?.getBoundingClientRect() ?? {};
  const middle = { x: x + width / 2, y: y + height / 2 };
  return found?.contains(document.elementFromPoint(middle.x, middle.y)) ? middle : undefined;
}

const doors = ['福利', '商城', '管家', '出府', '关卡', '联盟', '酒楼', '寻访', '通商', '衙门', '翰林院', '皇宫'];

/** Opens page after page for the first time, and leaves each as soon as it shows. */
async function grandee(page: Page): Promise<void> {
  for (const name of [door, ...doors]) {
    for (let isOpen = false; !isOpen;) {
      const next = page.waitForTimeout(tapMs);
      const found = await page.evaluate(findDoor, name);
      const way = found ?? (await page.evaluate(findWay));
      if (way) await tap(page, way);
      isOpen = !!found;
      await next;
      await page.locator('[data-name=loading]').waitFor({ state: 'hidden', timeout: patienceMs });
    }
  }
}

const players = { newcomer, grandee };
const wished = process.argv.slice(2);
const chosen = <Value>(all: Readonly<Record<string, Value>>): [string, Value][] => {
  const entries = Object.entries(all);
  const some = entries.filter(([name]) => wished.includes(name));
  return some.length ? some : entries;
};

const folder = `dist/waits/${wished.join('-')}`;
mkdirSync('out/waits', { recursive: true });
await build({ logLevel: 'warn', build: { outDir: folder } });
const pages = await builtPages(folder);
// The world begins at eight in the evening, when nearly everything is open.
const skip = (new Date().setHours(24 + 20, 0, 0, 0) - Date.now()) / 1000;
const browser = await openBrowser();
for (const [name, play] of chosen(players)) {
  for (const [line, speed] of chosen(lines)) {
    const { mbits, latency, cpu } = speed;
    console.log(`${name} at ${mbits} Mbit/s, ${latency} ms, processor ${cpu} times slower`);
    const world = await startWorld({ file: `${folder}/${name}-${line}.json`, pages, skip });
    const context = await browser.newContext(phone);
    const page = await context.newPage();
    if (play === grandee) {
      await moveIn(page, world.address);
      await enrich(world.address);
      await page.goto('about:blank');
      await (await context.newCDPSession(page)).send('Network.clearBrowserCache');
    }
    // tsx compiles functions with calls of a helper `__name`, which doesn't exist in the page.
    await page.addInitScript(`globalThis.__name = (it) => it; (${watch.toString()})(${JSON.stringify({ door, shortestMs })})`);
    tellWaits(page, `${name}-${line}`);
    await slowDown(page, speed);
    await page.goto(world.address, { timeout: patienceMs });
    await button(page, door).waitFor({ timeout: patienceMs });
    await play(page);
    await context.close();
    await world.stop();
  }
}
await browser.close();

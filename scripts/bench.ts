import type { Page } from 'playwright-core';
import { build } from 'vite';
import { startWorld } from '../world/host/start.ts';
import { openBrowser } from './findBrowser.ts';
import { expeditionFrames, type Frames } from './expeditionFrames.ts';
import { firstScreen } from './firstScreen.ts';
import { homeFrames } from './homeFrames.ts';
import { builtPages } from './pages.ts';
import { quietPages } from './quiet.ts';
import { freshStart, openings, type Visit, visit } from './wayIn.ts';
import { weigh } from './weigh.ts';

/** Measures the built client in a phone's window, each value as the median of several runs. */
const folder = 'dist/bench';
const phone = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 3, hasTouch: true, isMobile: true };

const sorted = (values: readonly number[]): number[] => values.toSorted((a, b) => a - b);
const median = (values: readonly number[]): number => sorted(values)[Math.floor(values.length / 2)]!;
const slow = (values: readonly number[]): number => sorted(values)[Math.floor(values.length * 0.95)]!;
const ms = (value: number): string => `${value.toFixed(1)} ms`;
const frames = (values: readonly number[]): string => `${ms(median(values))}, slowest twentieth ${ms(slow(values))}`;
const withScript = ({ gaps, scriptMs, threadMs }: Frames): string =>
  `${frames(gaps)}; thread ${ms(threadMs)}, script ${ms(scriptMs)}`;
const way = (all: readonly Visit[]): string => {
  const [time, bytes, requests] = (['ms', 'bytes', 'requests'] as const).map((what) => median(all.map((one) => one[what])));
  return `${ms(time!)}, ${(bytes! / 1e6).toFixed(2)} MB, ${requests} requests`;
};
const span = (runs: readonly (readonly number[])[]): string => {
  const pages = runs[0]!.map((_, page) => median(runs.map((run) => run[page]!)));
  return `${ms(Math.min(...pages))} to ${ms(Math.max(...pages))}`;
};

/** Measuring takes minutes, so each figure is printed as soon as it is known. */
const tell = (what: string, figures: string): void => console.log(what.padEnd(32), figures);

await build({ logLevel: 'warn', build: { outDir: folder, rollupOptions: { input: ['index.html', 'bench.html'] } } });
const world = await startWorld({ file: `${folder}/world.json`, pages: await builtPages(folder) });
const browser = await openBrowser();

/** Each run has a browser context of its own with an empty store. An extra first run warms host and browser up and isn't counted. */
async function eachRun<Value>(measure: (page: Page) => Promise<Value>, runs = 7): Promise<Value[]> {
  const values: Value[] = [];
  for (let run = 0; run <= runs; run++) {
    const context = await browser.newContext(phone);
    values.push(await measure(await context.newPage()));
    await context.close();
  }
  return values.slice(1);
}

/** Prints the figures of one topic. If they fail, as they may on a busy machine, that is printed and the next topic follows. */
async function chapter(title: string, measure: () => Promise<void>): Promise<void> {
  if (title) console.log(title);
  await measure().catch((cause: unknown) => {
    console.error('  no more figures of these:', cause);
    process.exitCode = 1;
  });
  // A measurement that has failed may still be running in its page.
  for (const context of browser.contexts()) await context.close();
}

const weight = weigh(folder);
tell('JavaScript before first screen', `${weight.first.toFixed(0)} KB gzipped`);
tell('JavaScript in all', `${weight.all.toFixed(0)} KB gzipped`);

await chapter('', async () => {
  const fresh = await eachRun((page) => freshStart(page.context()), 3);
  tell('fresh clone until playable', ms(median(fresh)));
});
await chapter('', async () => {
  const starts = await eachRun((page) => firstScreen(page, world.address));
  tell('first screen', `${ms(median(starts))}, from ${ms(Math.min(...starts))} to ${ms(Math.max(...starts))}`);
});

await chapter('on a phone (9 Mbit/s, 60 ms, a processor 4 times slower)', async () => {
  const visits = await eachRun(
    async (page) => [await visit(page.context(), world.address), await visit(page.context(), world.address)] as const,
    3,
  );
  tell('  first visit until playable', way(visits.map(([first]) => first)));
  tell('  any later visit', way(visits.map(([, later]) => later)));
  const opened = await eachRun((page) => openings(page.context(), world.address), 3);
  tell('  first opening of a page', span(opened.map(({ first }) => first)));
  tell('  a page opened before', span(opened.map(({ again }) => again)));
});

await chapter('a second of a page that nobody touches', async () => {
  for await (const [page, { styles, layouts, threadMs }] of quietPages(browser, world.address, phone))
    tell(`  ${page}`, `${styles.toFixed(0)} styles and ${layouts.toFixed(0)} layouts calculated, thread ${ms(threadMs)}`);
});

await chapter('drawing', async () => {
  const measured = await eachRun(async (page) => {
    await page.goto(`${world.address}/bench.html`);
    await page.waitForFunction(() => window.measures);
    return page.evaluate(async () => ({
      page: await window.measures!.page(),
      scrolling: await window.measures!.scrolling(),
      sprites: await window.measures!.sprites(),
    }));
  });
  tell('  page with 200 rows', ms(median(measured.map((run) => run.page))));
  tell('  frame while it scrolls', frames(measured.flatMap((run) => run.scrolling)));
  tell('  frame with 100 moving sprites', frames(measured.flatMap((run) => run.sprites)));
});
for (const [size, device] of [
  ['on a phone', phone],
  ['at 1080 x 1920', { viewport: { width: 1080, height: 1920 } }],
] as const)
  await chapter(`frames ${size}`, async () => {
    const { mansion, map } = await homeFrames(browser, world.address, device);
    tell('  while the mansion scrolls', frames(mansion));
    tell('  while the map scrolls', frames(map));
  });

await chapter('frames with a processor 4 times slower', async () => {
  const { sailing, replay } = await expeditionFrames(browser, world.address, phone);
  tell('  while the boat sails', withScript(sailing));
  tell('  while 96 soldiers fight', withScript(replay));
});

await browser.close();
await world.stop();

import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { button, enter, moveIn, toolsAt } from './moveIn.ts';

export interface Frames {
  /** Milliseconds from each frame to the next. */
  readonly gaps: readonly number[];
  /** Processor time of an average frame: that of the page's code, and that of its whole thread. Other load changes these little. */
  readonly scriptMs: number;
  readonly threadMs: number;
}

const slowdown = 4;

/** Measures the frames of a movement. Code in the page drives it, so `requestAnimationFrame` sees each of its frames. */
async function watch(page: Page, ms: number): Promise<Frames> {
  const tab = await page.context().newCDPSession(page);
  const spent = async (): Promise<number[]> => {
    const { metrics } = await tab.send('Performance.getMetrics');
    return ['ScriptDuration', 'TaskDuration'].map((key) => 1000 * metrics.find(({ name }) => name === key)!.value);
  };
  await tab.send('Performance.enable', { timeDomain: 'threadTicks' });
  await tab.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const before = await spent();
  const times = await page.evaluate(async (ms) => {
    const times: number[] = [];
    while ((times.at(-1) ?? 0) - (times[0] ?? 0) < ms) times.push(await new Promise<number>(requestAnimationFrame));
    return times;
  }, ms);
  const [scriptMs = 0, threadMs = 0] = (await spent()).map((after, i) => (after - before[i]!) / times.length);
  await tab.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return { gaps: times.slice(1).map((time, i) => time - times[i]!), scriptMs, threadMs };
}

/** Waits until the client has finished fetching ahead, as it does in a visit's first minute: that would disturb the measurement. */
async function untilFetched(page: Page): Promise<void> {
  const isBusy = (): Promise<unknown> => page.waitForEvent('request', { timeout: 3000 }).catch(() => undefined);
  while (await isBusy());
}

/** Frame times while the boat sails onto a new sheet of the map, and while two full armies fight. */
export async function expeditionFrames(browser: Browser, address: string, device: BrowserContextOptions) {
  const context = await browser.newContext(device);
  const [page, tool] = [await context.newPage(), toolsAt(address)];
  await moveIn(page, address, 10);
  await untilFetched(page);
  await tool('march', { chapter: 81 });
  // From this wave on the strongest enemy leads 48 figures.
  await tool('venture', { place: 10, wave: 240 });
  for (const id of [19901, 19902]) await tool('give', { id, count: 1e12 });
  await button(page, '出府').click();

  await enter(page, '通商');
  await page.getByRole('button', { name: /^10\./ }).click();
  await button(page, '进行通商').click();
  await page.getByText('成功通商').waitFor();
  await page.locator('.locked', { has: page.getByText('成功通商') }).waitFor({ state: 'hidden' });
  await page.mouse.click(100, 100);
  const sailing = await watch(page, 3500);
  await button(page, '退出').click();

  await enter(page, '讨伐');
  await page.getByText('第240波').waitFor();
  await button(page, '讨伐').click();
  await page.getByRole('dialog').getByRole('button', { name: '关闭', disabled: true }).waitFor();
  const replay = await watch(page, 2500);
  await context.close();
  return { sailing, replay };
}

import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { button, enter, moveIn } from './moveIn.ts';

/** What a page costs in one second while nobody touches it. */
interface Quiet {
  readonly styles: number;
  readonly layouts: number;
  /** Milliseconds for which the page's own thread is busy. */
  readonly threadMs: number;
}

/** A page is watched only after this time, when everything that opens, loads or is built ahead has finished. */
const [settledMs, watchedMs] = [10_000, 5000];

async function rest(page: Page): Promise<Quiet> {
  const tab = await page.context().newCDPSession(page);
  await tab.send('Performance.enable', { timeDomain: 'threadTicks' });
  const spent = async (): Promise<number[]> => {
    const { metrics } = await tab.send('Performance.getMetrics');
    return ['RecalcStyleCount', 'LayoutCount', 'TaskDuration'].map((key) => metrics.find(({ name }) => name === key)!.value);
  };
  await page.waitForTimeout(settledMs);
  const before = await spent();
  await page.waitForTimeout(watchedMs);
  const [styles = 0, layouts = 0, thread = 0] = (await spent()).map((after, i) => (1000 * (after - before[i]!)) / watchedMs);
  await tab.detach();
  return { styles, layouts, threadMs: 1000 * thread };
}

/** Opens page after page and measures each at rest. The mansion is measured again at the end, after all others have been open. */
export async function* quietPages(browser: Browser, address: string, device: BrowserContextOptions) {
  const context = await browser.newContext(device);
  const page = await context.newPage();
  await moveIn(page, address, 10);
  yield ['the mansion', await rest(page)] as const;
  for (const door of ['商城', '福利']) {
    await button(page, door).click();
    yield [door, await rest(page)] as const;
    await button(page, '关闭').click();
  }
  await button(page, '出府').click();
  yield ['the capital', await rest(page)] as const;
  for (const door of ['关卡', '通商']) {
    await enter(page, door);
    yield [door, await rest(page)] as const;
    await page
      .getByRole('button', { name: /^(退出|关闭)$/ })
      .last()
      .click();
  }
  await button(page, '回府').click();
  yield ['the mansion after all that', await rest(page)] as const;
  await context.close();
}

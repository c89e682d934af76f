import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { items } from '../content/config/items/all.ts';
import { phone } from './browser.ts';
import { comeBack, enter, playedWorld, tap } from './game.ts';

const world = playedWorld();

/** Waits until all lists that scroll up and down stand still. Reports each as "whole", or where it lacks at least one visible row. */
const readLists = async (): Promise<string[]> => {
  const lists = (): Element[] =>
    Array.from(document.querySelectorAll('.scroll:not(.sideways)')).filter(
      (list) => list.checkVisibility() && list.scrollHeight > list.clientHeight + 4,
    );
  const places = (): string =>
    lists()
      .map(({ scrollTop }) => scrollTop)
      .join();
  let last = places();
  for (let still = 0; still < 5; still++) {
    await new Promise(requestAnimationFrame);
    if (places() !== last) [still, last] = [0, places()];
  }
  return lists().map((list) => {
    const { top, bottom } = list.getBoundingClientRect();
    const rows = Array.from(list.querySelectorAll(':scope > .content > .box'), (row) => row.getBoundingClientRect());
    let end = top;
    for (const row of rows.filter(({ height }) => height).toSorted((a, b) => a.top - b.top))
      if (row.top - end <= row.height) end = Math.max(end, row.bottom);
    const highest = Math.max(...rows.map(({ height }) => height));
    return bottom - end > highest ? `at ${list.scrollTop} nothing from ${end} to ${bottom}` : 'whole';
  });
};

/** Scrolls all lists far down. They are still moving when this returns. */
const flickLists = async (): Promise<void> => {
  for (const list of document.querySelectorAll('.scroll:not(.sideways)')) {
    list.scrollTop = 2000;
    list.scrollTo({ top: 1e5, behavior: 'smooth' });
  }
  await new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
};

/** Waits until the page's only scrolling list shows all its rows. */
const showsRows = (page: Page, when: string): Promise<void> =>
  vi.waitFor(async () => expect([when, ...(await page.evaluate(readLists))]).toEqual([when, 'whole']), { timeout: 30_000 });

/** Goes through the page's tabs twice, then closes and reopens the page, and always leaves while the list is still moving. */
async function leaveLists(page: Page, door: string, ...tabs: readonly string[]): Promise<void> {
  await tap(page, door);
  await showsRows(page, door);
  for (const tab of [...tabs, ...tabs]) {
    await page.evaluate(flickLists);
    await tap(page, tab);
    await showsRows(page, `${door}, ${tab}`);
  }
  await page.evaluate(flickLists);
  await tap(page, /^(关闭|退出)$/);
  await tap(page, door);
  await showsRows(page, `${door}, opened again`);
  await tap(page, /^(关闭|退出)$/);
}

test('lists show their rows however they were left', async () => {
  // In a small window all these lists have to scroll.
  const page = await world.enroll({ ...phone, viewport: { width: 375, height: 600 } });
  await world.tool('rank', { rank: 12 });
  for (const [id] of Object.values(items)) await world.tool('give', { id, count: 5 });
  await comeBack(page);
  await leaveLists(page, '任务');
  await leaveLists(page, '成就');
  await leaveLists(page, '商城', '优惠礼包', '单品限购');
  await leaveLists(page, '道具', '合成', '时装', '道具');
  await tap(page, '出府');
  await enter(page, '排行');
  await leaveLists(page, '本服排行', '关卡榜', '亲密榜', '势力榜');
});

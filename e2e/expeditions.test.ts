import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { comeBack, enter, playedWorld, sees, tap, tapAnywhere } from './game.ts';

const world = playedWorld();
const [silver, soldiers] = [19901, 19902];
/** With so much silver, or so many soldiers, even untrained heroes win the fiftieth step. */
const plenty = 1e14;

const place = (page: Page, id: number) => page.getByRole('button', { name: new RegExp(`^${id}\\.`) });

/** Waits for a result and taps it away. */
async function accept(page: Page, text: string | RegExp): Promise<void> {
  await sees(page, text);
  // At first the result takes no taps, so that a double tap doesn't close it.
  await page.locator('.locked', { has: page.getByText(text) }).waitFor({ state: 'hidden' });
  await tapAnywhere(page);
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}

/** Takes three steps at once. */
async function sweep(page: Page, name: string): Promise<void> {
  await tap(page, `一键${name}`);
  for (let i = 0; i < 2; i++) await tap(page, '+');
  await tap(page, page.getByRole('dialog').getByRole('button', { name, exact: true }));
}

async function seeRanking(page: Page, title: string): Promise<void> {
  await tap(page, '排行榜');
  await sees(page, title);
  await tap(page, '关闭');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}

test('a grown official trades and crusades, loses and wins, and begins anew the next day', async () => {
  const page = await world.enroll();
  await world.tool('rank', { rank: 10 });
  await world.tool('march', { chapter: 81 });
  await world.tool('venture', { place: 50, wave: 50 });
  await comeBack(page);
  await tap(page, '出府');

  await enter(page, '通商');
  await tap(page, place(page, 50));
  await tap(page, '进行通商');
  await accept(page, '再接再厉');
  await world.tool('give', { id: silver, count: plenty });
  // When the ranking is there, the silver is too: both come over one connection, in order.
  await seeRanking(page, '通商榜');
  await tap(page, place(page, 50));
  await tap(page, '进行通商');
  await accept(page, /^成功通商 50\./);
  await place(page, 51).waitFor();
  expect(await place(page, 50).count()).toBe(0);
  await sweep(page, '通商');
  await accept(page, '3个国家');
  await place(page, 54).waitFor();
  await tap(page, '退出');

  await enter(page, '讨伐');
  await sees(page, '第50波');
  await tap(page, '讨伐');
  await accept(page, '再接再厉');
  await world.tool('give', { id: soldiers, count: plenty });
  await seeRanking(page, '讨伐榜');
  await tap(page, '讨伐');
  await accept(page, '成功讨伐第50波');
  await sweep(page, '讨伐');
  await accept(page, '成功一键讨伐3波');
  await sees(page, '第54波');
  await tap(page, '关闭');

  await enter(page, '通商');
  await place(page, 54).waitFor();
  await world.tool('wait', { seconds: 86_400 });
  await sees(page, '1.朝鲜');
  await tap(page, '退出');
  await enter(page, '讨伐');
  await sees(page, '第1波');
});

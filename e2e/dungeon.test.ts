import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { creditGoods, huntRewards } from '../content/config/dungeonRules.ts';
import { phone } from './browser.ts';
import { button, comeBack, enter, playedWorld, tap, tapAnywhere } from './game.ts';

const world = playedWorld();

/** A time zone in which it is noon, because the first blow after midnight on the device's clock is refused. */
function whereItIsNoon(): string {
  const behind = new Date().getUTCHours() - 12;
  return `Etc/GMT${behind < 0 ? '' : '+'}${behind}`;
}

/** Waits for a result and taps it away. */
async function readResult(page: Page, words: RegExp): Promise<void> {
  await page.getByText(words).waitFor();
  await tapAnywhere(page);
  await page.getByText(words).waitFor({ state: 'detached' });
}

test('a day in the dungeon: from the wait through a wave and the king to the reward, the rankings and a purchase', async () => {
  const page = await world.enroll({ ...phone, timezoneId: whereItIsNoon() });
  await world.tool('drill', { force: 1e9 });
  await comeBack(page);
  await tap(page, '出府');
  await enter(page, '副本');
  await page.getByText('预计来袭时间').waitFor();

  await world.waitHours(2);
  await tap(page, '进入副本');
  await tap(page, page.getByText(/^战斗力/));
  await tap(page, '派遣');
  await tap(page, '出战');
  await readResult(page, /^击败【第\d+波/);
  await page.getByText('没有门客可以出战').waitFor();
  await tap(page, '退出');

  await world.waitHours(7);
  await page.getByText('突厥王已抵达战场').waitFor();
  await tap(page, '进入副本');
  await page.getByText(/^战斗力/).waitFor();
  await tap(page, '出战');
  await readResult(page, /^对【突厥王】造成了/);
  await readResult(page, /获得第1名$/);
  await tap(page, '伤害排行');
  await page.getByText('前100名玩家可获得排名奖励').waitFor();
  for (const name of ['关闭', '退出', '排行榜', '击杀榜']) await tap(page, name);
  await page.getByText(/^上次击杀者: [^无]/).waitFor();
  for (const name of ['关闭', '积分兑换']) await tap(page, name);
  const purse = page.getByText('大人目前可用积分');
  const credits = Number((await purse.textContent())!.replace(/\D/g, ''));
  expect(credits).toBeGreaterThan(huntRewards[0]!.points);
  await tap(page, button(page, '兑换').first());
  await page.getByText(`大人目前可用积分: ${credits - creditGoods[0]!.price}`).waitFor();
  await tap(page, '关闭');

  await world.waitHours(24);
  await page.getByText('突厥王已抵达战场').waitFor();
  await tap(page, '进入副本');
  await page.getByText(/^血量值: [1-9]/).waitFor();
});

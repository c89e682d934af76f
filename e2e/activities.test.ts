import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { itemID } from '../content/config/items/all.ts';
import { comeBack, goHome, playedWorld, tap, tapAnywhere, tapTwice } from './game.ts';

const DAY = 86_400;
const world = playedWorld();

const read = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor();
/** The first of all buttons of this name that lies free. */
const any = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('a store event is played from its shop to its rank reward, and what its credit buys recruits a hero', async () => {
  const page = await world.enroll();
  await comeBack(page);
  await world.tool('give', { id: itemID('银两'), count: 10_000 });
  await world.tool('give', { id: itemID('高头大马'), count: 1 });
  await world.tool('wait', { seconds: DAY });

  await tap(page, '抓壮丁');
  await tap(page, '活动商店');
  await tap(page, any(page, '购买'));
  await read(page, '限购数:19');
  await tap(page, '仓库');
  await tap(page, '选择');
  await tapTwice(page, '使用');
  await read(page, '活动积分+300');
  await tapAnywhere(page);
  await read(page, '累计获得活动分数300');
  await tap(page, '退出');

  await tap(page, '积分兑换');
  const tokens = page.getByText('招贤榜', { exact: true }).locator('../..').getByRole('button', { name: '兑换' });
  await tokens.evaluate((button) => button.scrollIntoView({ block: 'center' }));
  // One exchange is made at a time, however quick the finger.
  while (!(await page.getByText('活动积分: 0').isVisible())) await tap(page, tokens);
  await tap(page, '关闭');

  await world.tool('wait', { seconds: 2 * DAY });
  await tap(page, '排行奖励');
  await tap(page, any(page, '领取奖励').and(page.locator('[aria-disabled=false]')));
  await any(page, '领取奖励').waitFor({ state: 'hidden' });
  await goHome(page);

  await tap(page, '招贤');
  await tap(page, any(page, /^招募/));
  await tap(page, '确定');
  // Through his story and his splash.
  while (!(await page.getByText('Lv:1').isVisible())) await tapAnywhere(page);
  await goHome(page);

  await world.tool('wait', { seconds: DAY });
  await any(page, '抓壮丁').waitFor({ state: 'detached' });
  await any(page, '剿土匪').waitFor();
});

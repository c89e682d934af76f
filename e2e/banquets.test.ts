import { expect, test } from 'vitest';
import { stacks } from '../content/config/items/all.ts';
import { button, comeBack, enter, playedWorld, tap, tapAnywhere, tapTwice } from './game.ts';

const world = playedWorld();

test('from a seat at a stranger’s table through the own banquet to what its credit buys', async () => {
  const page = await world.enroll();
  // After ten days enough simulated players have the rank for banquets.
  await world.waitHours(10 * 24);
  await world.tool('rank', { rank: 5 });
  for (const stack of stacks({ 元宝: 2000, 家宴食材: 1, 家宴佐料: 1 })) await world.tool('give', stack);
  await comeBack(page);
  await tap(page, '出府');
  await enter(page, '酒楼');

  // The second banquet in the list is old enough that no other guests come, and still lasts for some time.
  await tap(page, page.getByRole('button', { name: /的[家官]宴$/ }).nth(1));
  await button(page, '入座')
    .first()
    .evaluate((seat) => seat.scrollIntoView({ block: 'center' }));
  await tap(page, button(page, '入座').first());
  // The host's thanks disappear by themselves, so the page starts to watch for them before the tap.
  const thanks = page.waitForFunction(() => document.body.textContent.includes('多谢大人来捧场'));
  await Promise.all([thanks, tapTwice(page, button(page, '赴宴').first())]);
  await tap(page, '关闭');
  await page.getByText('2/3', { exact: true }).waitFor();

  await tap(page, '点击举办宴会');
  await tap(page, button(page, '举办').first());
  const note = page.getByText(/已准备就绪/);
  await note.waitFor();
  while (await note.isVisible()) await tapAnywhere(page);
  await tap(page, '关闭');

  await world.waitHours(2);
  await tap(page, '点击进入我的宴会');
  await page.getByText(/^大人离线期间/).waitFor();
  await tap(page, page.getByRole('dialog').getByRole('button', { name: '关闭' }));
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await tap(page, '关闭');

  await world.waitHours(1);
  await tap(page, '点击进入我的宴会');
  await page.getByText('恭喜大人成功举办【家宴】').waitFor();
  await tap(page, '确定');

  await tap(page, '积分兑换');
  const purse = page.getByText(/^宴会积分: \d+$/);
  const credit = Number((await purse.textContent())!.replace(/\D/g, ''));
  const prices = (await page.getByText(/^\d+积分$/).allTextContents()).map((price) => parseInt(price));
  const cheapest = Math.min(...prices);
  expect(credit).toBeGreaterThanOrEqual(200);
  await button(page, '兑换').nth(prices.indexOf(cheapest)).scrollIntoViewIfNeeded();
  await tap(page, button(page, '兑换').nth(prices.indexOf(cheapest)));
  await page.getByText(`宴会积分: ${credit - cheapest}`, { exact: true }).waitFor();
});

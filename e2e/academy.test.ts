import { test, vi } from 'vitest';
import { stacks } from '../content/config/items/all.ts';
import { comeBack, playedWorld, tap, tapAnywhere, tapIfFree, tapTwice } from './game.ts';

const world = playedWorld();
const hours = (count: number) => world.tool('wait', { seconds: count * 3600 });

test('from a protected seat through the own group to a level of the great book and a duel', async () => {
  const page = await world.enroll();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const groups = page.getByRole('button', { name: /倒计时/ });
  await world.tool('rank', { rank: 7 });
  for (const stack of stacks({ 翰林令牌: 1, 黄马褂: 1 })) await world.tool('give', stack);
  await comeBack(page);
  await tap(page, '出府');
  await button('翰林院').scrollIntoViewIfNeeded();
  await tap(page, '翰林院');

  // The youngest group has a free seat for most of an hour, though somebody else may be quicker to the first.
  await groups.last().scrollIntoViewIfNeeded();
  await tap(page, groups.last());
  await vi.waitFor(
    async () => {
      await tapIfFree(page, button('入席'));
      await button('保护').waitFor({ timeout: 2000 });
    },
    { timeout: 60_000 },
  );
  await tap(page, '保护');
  await tap(page, '确定');
  await button('保护').waitFor({ state: 'hidden' });
  // Thrown out after the protection or not, the study is over by then, and so is any wait.
  await hours(4);
  await tap(page, '确定');

  await tap(page, '创建队伍');
  await tapTwice(page, '创建');
  await page.getByText('x120%').waitFor();
  await tapAnywhere(page);
  await hours(3);
  await page.getByText(/^共学习180分钟，获得\s2160/).waitFor();
  await tap(page, '确定');

  await tap(page, '翰林全书');
  await tapTwice(page, '升级');
  await page.getByText('升级所需: 1000翰林经验').waitFor();
  await tap(page, page.getByRole('dialog').getByRole('button', { name: '关闭' }));

  // All seats of a group may be protected.
  for (let row = 0; !(await button('打压').count()); row++) {
    if (row) await tap(page, '关闭');
    await groups.nth(row).scrollIntoViewIfNeeded();
    await tap(page, groups.nth(row));
    await page.getByText(/^每分钟 \d+/).waitFor();
  }
  await tap(page, button('打压').first());
  const verdict = page.getByText(/^(恭喜大人打压成功|打压失败)$/);
  await verdict.waitFor();
  await tapAnywhere(page);
  await verdict.waitFor({ state: 'detached' });
  await page
    .getByText(/逼迫离席|呵斥离开/)
    .last()
    .waitFor();
});

import { test } from 'vitest';
import { academyBooks } from '../content/config/academy.ts';
import { stacks } from '../content/config/items/all.ts';
import { button, comeBack, enter, playedWorld, tap, tapAnywhere, tapTwice } from './game.ts';

const world = playedWorld();

test('from a protected seat through the own group to a level of the great book and a duel', async () => {
  const page = await world.enroll();
  // After ten days simulated players have the rank for the academy too.
  await world.waitHours(10 * 24);
  const groups = page.getByRole('button', { name: /倒计时/ });
  await world.tool('rank', { rank: 7 });
  for (const stack of stacks({ 翰林令牌: 1, 黄马褂: 1 })) await world.tool('give', stack);
  await comeBack(page);
  await tap(page, '出府');
  await enter(page, '翰林院');

  // Between the 40th and the 45th minute of a group there is a free seat that no simulated player takes: 139 minutes are left then.
  const [h, m, s] = /(\d\d):(\d\d):(\d\d)/
    .exec((await groups.last().textContent())!)!
    .slice(1)
    .map(Number);
  await world.tool('wait', { seconds: h! * 3600 + m! * 60 + s! - 139 * 60 });
  const quiet = groups.filter({ hasText: /02:1\d:\d\d/ });
  await quiet.scrollIntoViewIfNeeded();
  await tap(page, quiet);
  await tap(page, '入席');
  await tap(page, '保护');
  await tap(page, '确定');
  await button(page, '保护').waitFor({ state: 'hidden' });
  // After four hours the study is over, even if somebody has thrown the player out, and so is the waiting time before the next one.
  await world.waitHours(4);
  await tap(page, '确定');

  await tap(page, '创建队伍');
  await tapTwice(page, '创建');
  await page.getByText('x120%').first().waitFor();
  await tapAnywhere(page);
  await world.waitHours(3);
  await page.getByText(/^共学习180分钟，获得\s[1-9]/).waitFor();
  await tap(page, '确定');

  await tap(page, '翰林全书');
  await tapTwice(page, '升级');
  await page.getByText(`升级所需: ${academyBooks[1]!.needExp}翰林经验`).waitFor();
  await tap(page, page.getByRole('dialog').getByRole('button', { name: '关闭' }));

  // In some groups all seats are protected, so this looks for one where a seat can be attacked.
  for (let row = 0; !(await button(page, '打压').count()); row++) {
    if (row) await tap(page, '关闭');
    await groups.nth(row).scrollIntoViewIfNeeded();
    await tap(page, groups.nth(row));
    await page.getByText(/^每分钟 \d+/).waitFor();
  }
  await tap(page, button(page, '打压').first());
  const verdict = page.getByText(/^(恭喜大人打压成功|打压失败)$/);
  await verdict.waitFor();
  await tapAnywhere(page);
  await verdict.waitFor({ state: 'detached' });
  await page
    .getByText(/逼迫离席|呵斥离开/)
    .last()
    .waitFor();
});

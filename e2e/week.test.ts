import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { comeBack, goHome, playedWorld, tap, tapTwice } from './game.ts';

const world = playedWorld();
const day = 86_400;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function greet(page: Page): Promise<void> {
  await tap(page, '出府');
  await tap(page, '皇宫');
  await tapTwice(page, '请安');
  await button(page, '请安').waitFor({ state: 'hidden' });
  await goHome(page);
}

async function runShops(page: Page): Promise<void> {
  await tap(page, '管家');
  const run = button(page, /^(经营|恢复)$/).first();
  while ((await run.textContent()) === '经营') await tapTwice(page, run);
  await goHome(page);
}

/** Presses a button as long as it is there; each time something else is told. */
async function pressAll(page: Page, name: string | RegExp, told: RegExp): Promise<void> {
  const text = page.getByText(told).last();
  while (await button(page, name).isVisible()) {
    const before = await text.textContent();
    // Once only: what then stands in the same place may lead elsewhere.
    await tap(page, name);
    await expect.poll(() => text.textContent()).not.toBe(before);
  }
  await goHome(page);
}

async function settleAffairs(page: Page): Promise<void> {
  await tap(page, '师爷');
  await button(page, /^2\./).waitFor();
  await pressAll(page, /^2\./, /^政务事件/);
}

async function followMainLine(page: Page): Promise<void> {
  // Once a week sharing the game takes the place of the main task.
  await tap(page, page.getByText(/^(\d+\.|分享)/).first());
  await page.getByRole('dialog').getByText('主线任务').waitFor();
  await pressAll(page, '领取', /^\d+\.【/);
}

async function claimTasks(page: Page): Promise<void> {
  await tap(page, '任务');
  const offers = page.getByRole('button', { name: '领取', exact: true, disabled: false });
  for (let left = await offers.count(); left; left = await offers.count()) {
    await tapTwice(page, offers.first());
    await expect.poll(() => offers.count()).toBeLessThan(left);
  }
  await goHome(page);
}

async function rise(page: Page): Promise<void> {
  await tap(page, '玩家信息');
  await tap(page, '升官');
  const merit = await page
    .getByText(/^政绩\D+\d+\/\d+$/)
    .last()
    .textContent();
  const [held = 0, needed = 0] = merit!.match(/\d+/g)!.map(Number);
  if (held >= needed) {
    await tapTwice(page, '升官');
    await button(page, '升官').last().waitFor({ state: 'hidden' });
  }
  await goHome(page);
}

/** Opens pages from the home screen and reads them, but for the times, which go on by themselves, and what is still rising. */
async function readAll(page: Page): Promise<Record<string, string[]>> {
  const told: Record<string, string[]> = {};
  for (const name of ['玩家信息', '任务', '成就', '道具']) {
    await tap(page, name);
    await button(page, '关闭').waitFor();
    const texts = await page.locator('.label:visible').allTextContents();
    told[name] = texts.filter((text) => !/\d\d:\d\d|^\+/.test(text));
    await goHome(page);
  }
  return told;
}

/** To the list of servers and back in, without a new start of the client. */
async function logInAnew(page: Page): Promise<void> {
  for (const name of ['出府', '设置', '切换区服', '确定', '进入丹墀']) await tap(page, name);
  await button(page, '进入丹墀').waitFor({ state: 'detached' });
  await goHome(page);
}

test('a week at court: whatever the player has done, every page tells what the world has kept', async () => {
  const page = await world.enroll();
  await comeBack(page);
  for (const daysAway of [0, 1, 1, 4]) {
    await world.tool('wait', { seconds: daysAway * day });
    for (const duty of [greet, runShops, settleAffairs, followMainLine, claimTasks, rise]) await duty(page);
  }
  const told = await readAll(page);
  expect(told['玩家信息']).not.toContain('官职: 从九品');
  await logInAnew(page);
  expect(await readAll(page)).toEqual(told);
});

import type { Locator, Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { button, comeBack, goHome, playedWorld, tap, tapIfFree, tapTwice } from './game.ts';

const world = playedWorld();
const day = 86_400;

async function greet(page: Page): Promise<void> {
  await tap(page, '出府');
  await tap(page, '皇宫');
  await tapTwice(page, '请安');
  await button(page, '请安').waitFor({ state: 'hidden' });
  await goHome(page);
}

/** Taps these buttons as fast as possible, until none is left. */
const tapAway = (page: Page, offers: Locator): Promise<void> =>
  vi.waitFor(
    async () => {
      if (!(await offers.count())) return;
      await tapIfFree(page, offers);
      throw new Error(`The page still offers ${String(offers)}`);
    },
    { timeout: 120_000 },
  );

async function runEstate(page: Page): Promise<void> {
  await tap(page, '管家');
  await page.getByText('经营资产').waitFor();
  // After the last run a further tap opens a dialog that offers a levy token: it is closed again.
  await tapAway(page, button(page, '经营').or(page.getByRole('dialog').getByRole('button', { name: '关闭' })));
  await goHome(page);
}

async function settleAffairs(page: Page): Promise<void> {
  await tap(page, '师爷');
  await button(page, /^2\./).waitFor();
  await tapAway(page, button(page, /^2\./));
  await goHome(page);
}

async function followMainLine(page: Page): Promise<void> {
  await tap(page, page.getByText(/^\d+\./).first());
  const title = page.getByRole('dialog').getByText(/^\d+\.【/);
  // He taps once for each task, because the next task's button stands at the same place and may lead to another page.
  await title.waitFor();
  while (await button(page, '领取').isVisible()) {
    const task = await title.textContent();
    await tap(page, '领取');
    await page.getByRole('dialog').getByText(task!).waitFor({ state: 'detached' });
  }
  await goHome(page);
}

async function claimTasks(page: Page): Promise<void> {
  await tap(page, '任务');
  await page.getByText('今日活跃度').waitFor();
  await tapAway(page, page.getByRole('button', { name: '领取', exact: true, disabled: false }));
  await goHome(page);
}

async function openChest(page: Page): Promise<void> {
  await tap(page, '任务');
  // The first tap opens the chest. The second one only shows what it could have held.
  for (let i = 0; i < 2; i++) await tap(page, page.getByText('20活跃', { exact: true }));
  await page.getByText('奖励预览').waitFor();
}

async function claimAchievement(page: Page): Promise<void> {
  await tap(page, '成就');
  await tap(page, /^经营商产次数/);
  await button(page, '领取').waitFor();
  await tapAway(page, button(page, '领取'));
}

async function takeMail(page: Page): Promise<void> {
  for (const name of ['出府', '书信']) await tap(page, name);
  await tap(page, button(page, /^恭贺升任/).first());
  await tap(page, '领取');
  await button(page, '领取').waitFor({ state: 'hidden' });
}

async function redeem(page: Page): Promise<void> {
  for (const name of ['出府', '设置', '兑换码']) await tap(page, name);
  await page.getByRole('textbox').fill('DANCHI666');
  // The second tap waits until the account service has answered the first.
  for (let i = 0; i < 2; i++) await tap(page, '兑换');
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

/** Opens pages from the home screen and returns their texts, without toasts and without times, which change by themselves. */
async function read(page: Page, ...names: string[]): Promise<Record<string, string[]>> {
  const told: Record<string, string[]> = {};
  for (const name of names) {
    await tap(page, name);
    await button(page, '关闭').waitFor();
    const texts = await page.locator('.label:not([role=status] *):visible').allTextContents();
    // Items that have come since the login lie last in the bag. After a new login they don't, so only the sorted numbers are compared.
    told[name] =
      name === '道具' ? texts.filter((text) => /^\d/.test(text)).sort() : texts.filter((text) => !/\d\d:\d\d|^\+/.test(text));
    await goHome(page);
  }
  return told;
}
const readAll = (page: Page) => read(page, '玩家信息', '任务', '成就', '道具');
const readFortune = (page: Page) => read(page, '玩家信息', '道具');

/** Goes to the list of servers and logs in again, without reloading the page. */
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
    for (const duty of [greet, runEstate, settleAffairs, followMainLine, claimTasks, rise]) await duty(page);
  }
  await world.tool('wait', { seconds: day / 4 });
  for (const duty of [runEstate, claimTasks]) await duty(page);
  let fortune = await readFortune(page);
  for (const take of [openChest, claimAchievement, takeMail, redeem]) {
    const before = fortune;
    await take(page);
    await goHome(page);
    expect((fortune = await readFortune(page)), take.name).not.toEqual(before);
  }
  const told = await readAll(page);
  // What affairs bring is partly luck, so only the first promotion is certain.
  expect(told['玩家信息']).toContainEqual(expect.stringMatching(/^官职: (正九|从八)品$/));
  await logInAnew(page);
  expect(await readAll(page)).toEqual(told);
});

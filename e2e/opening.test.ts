import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { Chance } from '../content/art/kit/chance.ts';
import { Guide } from '../content/proto/messages.ts';
import { desktop } from './browser.ts';
import { findWay } from '../scripts/findWay.ts';
import { comeBack, goHome, playedWorld, readPrologue, tapAnywhere } from './game.ts';

const { HANDLE_ASSET, UPGRADE_HERO, STAGE } = Guide.Type;
const world = playedWorld();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click({ timeout: 60_000 });

/** Runs in the page and notes the buttons that are pressed while the tutorial's finger shows. */
function watchFinger(): string[] {
  const pressed: string[] = [];
  addEventListener('pointerdown', ({ target }) => {
    const button = (target as Element).closest('button');
    const isLed = document.querySelector('[data-name=finger]')?.checkVisibility();
    if (button && isLed) pressed.push(button.ariaLabel || button.textContent);
  });
  return pressed;
}

test('a newcomer reads his way into office, and however hasty he is, the finger leads him to his main task', async () => {
  const page = await world.visit();
  await press(page, '进入丹墀');
  await readPrologue(page);
  await press(page, '创建角色');
  await page.getByText('皇榜我替你看过了。你中了，只是得从后头往前数。').waitFor({ timeout: 60_000 });
  await press(page, '跳过');
  await page.getByText('点击任意处前往...').waitFor();
  await tapAnywhere(page);
  await page.getByText('回来啦？头一日当官，威风不威风？').waitFor();
  await press(page, '跳过');
  const morning = page.getByText('大人早！', { exact: false });
  while (!(await morning.isVisible())) await tapAnywhere(page);
  await press(page, '跳过');

  // From here on he taps without any pause, and leaves every page that he can leave.
  const pressed = await page.evaluateHandle(watchFinger);
  const task = page.getByRole('dialog').getByText('主线任务', { exact: true });
  while (!(await task.isVisible())) {
    const spot = await page.evaluate(findWay);
    if (!spot) throw new Error(`The finger is gone after ${(await pressed.jsonValue()).join(', ')}`);
    await page.mouse.click(spot.x, spot.y);
  }
  const lessons = ['管家 经营 关闭', '门客 康来 升级 关闭', '出府 关卡 出战 府邸', '1.养精蓄锐'];
  // Repeated presses of one button count once.
  const led = (await pressed.jsonValue()).filter((name, i, all) => name !== all[i - 1]);
  expect(led.join(' ')).toBe(lessons.join(' '));
});

/** `NEWCOMERS=3 TAPS=2000 SEED=x` plays more newcomers, with more taps each, and with other luck. */
const { NEWCOMERS = '1', TAPS = '250', SEED = 'newcomer' } = process.env;
const seeds = Array.from({ length: Number(NEWCOMERS) }, (_, i) => `${SEED} ${i}`);
const wildTaps = Number(TAPS);
/** The time that is planned for one tap. On a slow machine, where taps take longer, there are fewer of them. */
const tapMs = 400;
const timeout = 600_000 + tapMs * wildTaps;

async function tapWildly(page: Page, chance: Chance, taps: number): Promise<void> {
  // The game's stage stands in the middle of the wide window.
  const [left, width, height] = [467, 506, 900];
  const end = Date.now() + tapMs * taps;
  for (let tap = 0; tap < taps && Date.now() < end; tap++) {
    const spot = chance.next() < 0.35 ? await page.evaluate(findWay) : undefined;
    await page.mouse.click(spot?.x ?? left + width * chance.next(), spot?.y ?? height * chance.next());
    const luck = chance.next();
    if (luck < 0.015) await page.reload();
    else if (luck < 0.04) await world.tool('drop');
    else if (luck < 0.2) await page.waitForTimeout(300 * chance.next());
  }
}

test.each(seeds)('however wildly %s taps, through reloads and lost connections, he ends up free', { timeout }, async (seed) => {
  const chance = new Chance(seed);
  const page = await world.visit(desktop);
  onTestFinished(() => page.close());
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error.stack)));
  page.on('console', (line) => {
    if (line.type() === 'error' && !line.text().includes('webserver close')) errors.push(line.text());
  });
  await press(page, '进入丹墀');
  const name = await readPrologue(page);
  await press(page, '创建角色');
  await name.waitFor({ state: 'detached' });

  await tapWildly(page, chance, 20);
  await page.reload();
  await tapWildly(page, chance, wildTaps * 0.6 - 20);
  await goHome(page, errors);
  // Lessons that a lost connection has cut short are taught again after the next login.
  await comeBack(page);
  expect(await world.tool('lessons')).toEqual(expect.arrayContaining([HANDLE_ASSET, UPGRADE_HERO, STAGE]));

  // With these, the lessons about wives, prison and visits begin.
  await world.tool('rank', { rank: 5 });
  await world.tool('march', { chapter: 3 });
  await tapWildly(page, chance, wildTaps * 0.4);
  await goHome(page, errors);
  expect(errors).toEqual([]);
});

import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { Chance } from '../content/art/kit/chance.ts';
import { desktop } from './browser.ts';
import { findWay, goHome, playedWorld, readPrologue, tap, tapAnywhere } from './game.ts';

const world = playedWorld();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click({ timeout: 60_000 });

test('a newcomer reads his way into office and follows the finger home to his main task', async () => {
  const page = await world.visit();
  await press(page, '进入丹墀');
  await readPrologue(page);
  await press(page, '创建角色');
  await page.getByText('皇榜我替你看过了。好消息，你中了。').waitFor({ timeout: 60_000 });
  await press(page, '跳过');
  await page.getByText('点击任意处前往...').waitFor();
  await tapAnywhere(page);
  await page.getByText('回来啦？头一日当官，威风不威风？').waitFor();
  await press(page, '跳过');
  const morning = page.getByText('大人早！', { exact: false });
  while (!(await morning.isVisible())) await tapAnywhere(page);
  await press(page, '跳过');
  await page.locator('[data-name=finger]').waitFor();
  await goHome(page);
  await tap(page, page.getByText(/^(\d+\.|分享)/).first());
  await page.getByRole('dialog').getByText('主线任务').waitFor();
});

test('however wildly a newcomer taps, through reloads and lost connections, the way home stays open', async () => {
  const chance = new Chance('newcomer');
  const page = await world.visit(desktop);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error.stack)));
  page.on('console', (line) => {
    if (line.type() === 'error' && !line.text().includes('webserver close')) errors.push(line.text());
  });
  // The stage in the middle of a wide window.
  const [left, width, height] = [467, 506, 900];
  for (let round = 0; round < 6; round++) {
    for (let tap = 0; tap < 40; tap++) {
      const spot = chance.next() < 0.3 ? await page.evaluate(findWay) : undefined;
      await page.mouse.click(spot?.x ?? left + width * chance.next(), spot?.y ?? height * chance.next());
    }
    if (round % 2) await page.reload();
    else if (round) await world.tool('drop', {});
    await page.waitForTimeout(500 * chance.next());
  }
  await goHome(page, errors);
  expect(errors).toEqual([]);
});

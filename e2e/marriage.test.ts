import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { Guide } from '../content/proto/messages.ts';
import { findWay } from '../scripts/findWay.ts';
import { button, comeBack, playedWorld, sees, tap, tapAnywhere, tapAt, tapTwice } from './game.ts';

const world = playedWorld();

/** Chooses to pay in gold and confirms the price. */
async function pay(page: Page): Promise<void> {
  await tap(page, button(page, '确定').first());
  await button(page, '取消').waitFor();
  await tapTwice(page, '确定');
}

async function celebrate(page: Page): Promise<void> {
  const title = page.getByLabel('喜结连理');
  await title.waitFor();
  await vi.waitFor(
    async () => {
      // Below this spot is the top bar of the hall, where a tap too many does nothing.
      if (await title.isVisible()) await page.mouse.click(195, 70);
      expect(await title.isVisible()).toBe(false);
    },
    { timeout: 60_000, interval: 300 },
  );
}

async function followFinger(page: Page): Promise<void> {
  const finger = page.locator('[data-name=finger]');
  await finger.waitFor();
  await tapAt(page, (await page.evaluate(findWay))!);
}

test('a child is examined, the matchmaker explains her trade, and two weddings follow: one proposed, one accepted', async () => {
  const page = await world.enroll();
  await world.tool('give', { id: 19900, count: 1000 });
  await world.tool('child');
  await world.tool('learn', { but: Guide.Type.MATCHMAKER });
  await comeBack(page);
  await tap(page, '子嗣');
  await tapTwice(page, '科举');
  await sees(page, /^总属性/);
  while (await page.getByText(/^总属性/).isVisible()) await tapAnywhere(page);

  await tap(page, '关闭');
  await sees(page, '解锁新功能');
  await followFinger(page);
  await sees(page, '少爷小姐都长大成人');
  await tap(page, '提亲');
  await sees(page, '招亲嘛');
  await tap(page, '招亲');
  await sees(page, '这里都是全服');
  await tapAnywhere(page);
  await sees(page, '不妨点击提亲');
  await tap(page, '提亲');
  for (let step = 0; step < 3; step++) {
    await sees(page, '认得亲家的');
    // The game ignores the second of two quick taps, so each explanation needs a pause.
    await page.waitForTimeout(400);
    await tapAnywhere(page);
  }
  await sees(page, '恭喜老爷');
  await celebrate(page);
  expect(await world.tool('lessons')).toContain(Guide.Type.MATCHMAKER);

  await tap(page, '提亲');
  await button(page, '招亲').waitFor();
  await tap(page, '提亲');
  await tap(page, '全服提亲');
  await pay(page);
  await sees(page, '正向全服招亲中');
  // The first proposal of a player is always accepted.
  await world.waitHours(1);
  await celebrate(page);

  await world.tool('child', { sex: 2, degree: 5 });
  await tap(page, '提亲');
  await tap(page, '招亲');
  await tap(page, button(page, '联姻'));
  await pay(page);
  await celebrate(page);

  await tap(page, '已婚子嗣');
  await sees(page, '孩儿夫妇前来向父亲大人请安！');
  // There is one for each couple's row, and one in the bar above the chosen couple.
  expect(await page.getByText(/^亲家/).filter({ visible: true }).count()).toBe(3);
});

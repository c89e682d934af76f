import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { heroOffers, racePrizes, storeCreditGoods, storeHours, storeTools } from '../content/config/activityPrizes.ts';
import { itemID } from '../content/config/items/all.ts';
import { DAY, HOUR } from '../world/calendar.ts';
import { button, comeBack, goHome, playedWorld, tap, tapAnywhere, tapTwice } from './game.ts';

/** The hour at which the world of every journey begins. */
const MORNING = 8;
const world = playedWorld();

const read = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor();

/** In an event's last hour ranks hardly change, so a player who has this rank then will win a prize. */
const safeRank = 0.7 * racePrizes.at(-1)!.to;
const best = storeTools[2]!.at(-1)!;
const offer = heroOffers[1]!;
const price = Object.values(offer.prices)[0]!;
const token = storeCreditGoods.find(({ item }) => item === offer.token)!;

test('a store event is played from its shop to its rank reward, and what its credit buys recruits a hero', async () => {
  const page = await world.enroll();
  await comeBack(page);
  await world.tool('give', { id: itemID('银两'), count: storeTools[2]![0]!.price });
  await world.tool('give', { id: itemID(best.item), count: 50 });
  await world.tool('wait', { seconds: 2 * DAY + (storeHours[2]![1] - 1 - MORNING) * HOUR });

  await tap(page, '抓壮丁');
  await tap(page, '活动商店');
  await tap(page, button(page, '购买'));
  await read(page, `限购数:${storeTools[2]![0]!.limit - 1}`);
  await tap(page, '仓库');
  await tap(page, '选择');
  const ownRank = async () =>
    parseInt(
      await page
        .getByText(/^\d+\+?\./)
        .last()
        .innerText(),
    );
  let credit = 0;
  do {
    await tapTwice(page, '使用');
    await read(page, `活动积分+${best.score}`);
    await tapAnywhere(page);
    await button(page, '使用').waitFor();
    credit += best.score;
    expect(
      await page
        .getByText(/^累计获得活动分数/)
        .last()
        .innerText(),
    ).toBe(`累计获得活动分数${credit}`);
  } while (credit < price * token.credit || (await ownRank()) > safeRank);
  await tap(page, '退出');

  await tap(page, '积分兑换');
  const tokens = page.getByText(token.item, { exact: true }).locator('../..').getByRole('button', { name: '兑换' });
  await tokens.evaluate((el) => el.scrollIntoView({ block: 'center' }));
  const left = async () => Number((await page.getByText(/^活动积分: /).innerText()).replace(/\D/g, ''));
  // Each tap exchanges one token, so the loop runs until all are there.
  while ((await left()) > credit - price * token.credit) await tap(page, tokens);
  await tap(page, '关闭');

  await world.tool('wait', { seconds: 2 * HOUR });
  await tap(page, '排行奖励');
  await tap(page, button(page, '领取奖励').and(page.locator('[aria-disabled=false]')));
  await button(page, '领取奖励').waitFor({ state: 'hidden' });
  await goHome(page);

  await tap(page, '招贤');
  await tap(page, button(page, /^招募/));
  await tap(page, '确定');
  // The new hero's story and his splash screen come first.
  while (!(await page.getByText('Lv:1').isVisible())) await tapAnywhere(page);
  await goHome(page);

  await world.tool('wait', { seconds: 2 * DAY });
  await button(page, '抓壮丁').waitFor({ state: 'detached' });
  await button(page, '剿土匪').waitFor();
});

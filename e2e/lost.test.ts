import type { Page } from 'playwright-core';
import { beforeAll, test } from 'vitest';
import { comeBack, goHome, playedWorld, reads, tap } from './game.ts';

const world = playedWorld();

/** Returns a function after whose call the next request still reaches the world, but its answers don't come back: the line breaks. */
async function frailLine(page: Page): Promise<() => void> {
  let isFrail = false;
  await page.routeWebSocket(/./, (line) => {
    const server = line.connectToServer();
    // The line breaks only with the request, so pushes that come before it still arrive.
    let isBroken = false;
    line.onMessage((request) => {
      isBroken ||= isFrail;
      isFrail = false;
      server.send(request);
    });
    server.onMessage((answer) => {
      if (!isBroken) return line.send(answer);
      void server.close();
      void line.close();
    });
  });
  return () => (isFrail = true);
}

let page: Page;
let loseAnswers: () => void;
beforeAll(async () => {
  page = await world.enroll();
  loseAnswers = await frailLine(page);
  await comeBack(page);
});
const business = () => page.getByRole('button', { name: '经营', exact: true }).first();

test('what was asked for happens once, however often the answers get lost', async () => {
  await tap(page, '管家');
  loseAnswers();
  await tap(page, business());
  await reads(page, /^经营商产\D+4\/5$/);
  await reads(page, '2208');
  await tap(page, business());
  await reads(page, /^经营商产\D+3\/5$/);
  await reads(page, '2416');
  await tap(page, '关闭');

  await tap(page, '出府');
  await tap(page, '皇宫');
  loseAnswers();
  await tap(page, '请安');
  await page.getByRole('button', { name: '请安' }).waitFor({ state: 'hidden' });
  await tap(page, '退出');
  await reads(page, '110');

  await tap(page, '书信');
  await tap(page, /^家书/);
  await page.getByRole('button', { name: '领取' }).waitFor();
  loseAnswers();
  await tap(page, '领取');
  await page.getByRole('button', { name: '领取' }).waitFor({ state: 'hidden' });
  await goHome(page);

  // The bag holds the presents of the first day's greeting and of the letter from home.
  await tap(page, '道具');
  await reads(page, /数量\D+4/);
  loseAnswers();
  await tap(page, '使用');
  await reads(page, /数量\D+3/);
  await goHome(page);
  await reads(page, '7416');
});

test('pictures and signs that a broken line has kept away come when it is back', async () => {
  const other = await world.enroll();
  const files = [/item_icon/, /book-4\./];
  let isBroken = true;
  for (const file of files) await other.route(file, (route) => (isBroken ? route.abort() : route.continue()));
  const failures = files.map((file) => other.waitForEvent('requestfailed', (request) => file.test(request.url())));
  await comeBack(other);
  await tap(other, '道具');
  await Promise.all(failures);
  const arrivals = files.map((file) => other.waitForResponse((answer) => file.test(answer.url()) && answer.ok()));
  isBroken = false;
  await Promise.all(arrivals);
  await other.waitForFunction(() => {
    // A picture that has failed before is shown as a data URL and not by its address.
    const icons = Array.from(document.querySelectorAll('[style*=item_icon], [style*="data:image"]'));
    return icons.length > 0 && icons.every((icon) => !getComputedStyle(icon).filter.includes('opacity'));
  });
  await other.context().close();
});

test('the world may stop: nothing is lost, and the player goes on where he was', async () => {
  await tap(page, '管家');
  const retry = page.getByRole('dialog').getByText('网络出了点小问题，是否重试');
  const noticed = page.waitForEvent('console', (line) => line.text().includes('webserver close'));
  await world.stopUntil(async () => {
    await noticed;
    await retry.waitFor();
  });
  const record = page.waitForEvent('console', (line) => line.text().endsWith('resp msg id: 13'));
  await tap(page, '确定');
  await record;
  await reads(page, '7416');
  await tap(page, business());
  await reads(page, '7624');
  await comeBack(page);
  await reads(page, '7624');
});

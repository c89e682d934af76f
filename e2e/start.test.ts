import { expect, test } from 'vitest';
import { visit } from '../scripts/wayIn.ts';
import { desktop, openAt, phone } from './browser.ts';
import { playedWorld } from './game.ts';

const world = playedWorld();
const question = '网络出了点小问题，是否重试';

test.each([
  ['the program', /index-[^/]+\.js/],
  ['the resource list', /res\.zhs\.v\d+\.json/],
  ['a picture of the first page', /bg_game\.jpg/],
  ['a font', /brush-1\.woff2/],
  ['a table of the group "basic", packed or by itself', /basic\.pack|item\.json/],
  ['the code of the later pages', /gameViews-[^/]+\.js/],
])('without %s the start says so, and goes on when the player tries again', async (_, file) => {
  let isMissing = true;
  const page = await world.visit(desktop, (blank) =>
    blank.route(file, (route) => (isMissing ? route.fulfill({ status: 404 }) : route.continue())),
  );
  const start = page.getByRole('button', { name: '进入丹墀' });
  await page.getByText(question).waitFor({ timeout: 120_000 });
  expect(await start.count()).toBe(0);

  isMissing = false;
  // As often as he is asked: what was still on its way may fail once more.
  const retry = page.getByRole('button', { name: '重试' });
  while (!(await start.isVisible())) await retry.click({ timeout: 1000 }).catch(() => {});
  await start.click();
  await start.waitFor({ state: 'detached', timeout: 120_000 });
  await page.context().close();
});

test('the first visit needs under 3 MB in 120 requests, and the next one fetches next to nothing', async () => {
  const context = (await openAt('about:blank', phone)).context();
  const [first, later] = [await visit(context, world.address()), await visit(context, world.address())];
  expect(first.bytes).toBeLessThan(3e6);
  expect(first.requests).toBeLessThan(120);
  expect(later.requests).toBeLessThanOrEqual(15);
  await context.close();
});

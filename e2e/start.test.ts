import type { Route } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { visit } from '../scripts/wayIn.ts';
import { desktop, openAt, phone, takeFaults } from './browser.ts';
import { button, comeBack, playedWorld, readPrologue, tap, tapAnywhere } from './game.ts';

const world = playedWorld();
const question = '网络出了点小问题，是否重试';

test.each([
  ['the program', /index-[^/]+\.js/],
  ['the resource list', /res\.zhs\.v\d+\.json/],
  ['a picture of the first page', /bg_game\.jpg/],
  ['a table of the group "basic", packed or by itself', /basic-1\.pack|item\.json/],
  ['the code of the first story', /openingViews-[^/]+\.js/, 'goes in'],
  ['the first scene', /chronicle\.png/, 'goes in'],
])('without %s the start says so, and goes on when the player tries again', async (_, file, when = 'arrives') => {
  let isMissing = true;
  const page = await world.visit(desktop, (blank) =>
    blank.route(file, (route) => (isMissing ? route.fulfill({ status: 404 }) : route.continue())),
  );
  const start = button(page, '进入丹墀');
  if (when === 'goes in') await start.click({ timeout: 120_000 });
  await page.getByText(question).waitFor({ timeout: 120_000 });
  expect(await start.isVisible()).toBe(false);

  isMissing = false;
  // He may be asked several times, because files that were already under way fail as well.
  const wayOn = button(page, '重试').or(start);
  const name = page.getByRole('textbox', { name: '昵称' });
  while (!(await name.isVisible())) await wayOn.click({ timeout: 300 }).catch(() => tapAnywhere(page));
  await page.context().close();
});

test.each([
  ['fails', (route: Route) => route.abort()],
  ['never ends', () => {}],
])('a program that %s once is asked for again by a new page, and nobody hears of it', async (_, fail) => {
  let asked = 0;
  const page = await world.visit(desktop, (blank) =>
    blank.route(/index-[^/]+\.js/, (route) => (asked++ ? route.continue() : fail(route))),
  );
  await button(page, '进入丹墀').waitFor({ timeout: 120_000 });
  expect(asked).toBe(2);
  await page.context().close();
});

test('a page whose host has moved on to other versions of its files makes way for a new one', async () => {
  let maps = 0;
  const page = await world.visit(desktop, async (blank) => {
    await blank.route(/manifest/, async (route) => {
      const response = await route.fetch();
      const body = await response.text();
      await route.fulfill({ response, body: maps++ ? body.replaceAll(/"[0-9a-f]{10}"/g, '"ffffffffff"') : body });
    });
    await blank.route(/\/(?!f{10})[0-9a-f]{10}\//, (route) => route.fulfill({ status: 404 }));
  });
  await button(page, '进入丹墀').click({ timeout: 120_000 });
  await page.context().close();
});

test('whoever plays on while his host moves on to other versions hears why pictures are missing', async () => {
  const page = await world.enroll();
  await comeBack(page);
  await page.route(/manifest/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll(/"[0-9a-f]{10}"/g, '"ffffffffff"') });
  });
  // The route begins only now, when everything that the mansion shows has been loaded.
  await page.route(/item_icon/, (route) => route.fulfill({ status: 404 }));
  await tap(page, '道具');
  await page.getByText('游戏已更新，请重新进入').waitFor();
  await page.context().close();
});

test('a browser that lacks what is newest in the language plays; one that is too old is told so', async () => {
  const without = (...names: string[]) =>
    world.visit(desktop, (blank) =>
      blank.addInitScript((lacking) => {
        for (const name of lacking) Reflect.deleteProperty(Array.prototype, name);
      }, names),
    );
  const older = await without('toSorted', 'toReversed', 'toSpliced', 'with');
  await button(older, '进入丹墀').click({ timeout: 120_000 });
  await readPrologue(older);
  await older.context().close();
  const oldest = await without('flatMap');
  await oldest.getByText('游戏没能启动，请更新浏览器后重试').waitFor();
  expect(await button(oldest, '重试').isVisible()).toBe(true);
  expect(takeFaults()).not.toEqual([]);
  await oldest.context().close();
});

test('scripts that a wallet or another app brings along may fail: the game starts, and nothing covers it', async () => {
  let goOn = (): void => {};
  const isBusy = new Promise<void>((end) => (goOn = end));
  const page = await world.visit(desktop, (blank) => blank.route(/text_config/, (route) => isBusy.then(() => route.continue())));
  await page.evaluate(async () => {
    const haveFailed = ['error', 'unhandledrejection'].map((kind) => new Promise((end) => addEventListener(kind, end)));
    void Promise.reject(new Error('The wallet is locked'));
    setTimeout(() => {
      throw new Error('The wallet is lost');
    });
    await Promise.all(haveFailed);
  });
  expect(await page.locator('#steps').innerText()).toBe('');

  const reload = vi.fn();
  page.on('framenavigated', reload);
  await page.evaluate(async () => {
    const script = document.createElement('script');
    const isMissing = new Promise((end) => script.addEventListener('error', end));
    document.head.append(Object.assign(script, { type: 'module', src: 'wallet.js' }));
    await isMissing;
  });
  goOn();
  await button(page, '进入丹墀').waitFor({ timeout: 120_000 });
  expect(reload).not.toHaveBeenCalled();
  expect(takeFaults()).toHaveLength(2);
  await page.context().close();
});

test('a browser that keeps nothing, as in a portal that forbids it, says so, and lets the player in all the same', async () => {
  const page = await world.visit(desktop, (blank) =>
    blank.addInitScript(() => {
      const forbid = () => {
        throw new DOMException('Access is denied for this document.', 'SecurityError');
      };
      Object.defineProperty(window, 'localStorage', { get: forbid });
    }),
  );
  await page.getByText('此浏览器不能保存数据').waitFor({ timeout: 120_000 });
  await button(page, '确定').click();
  await button(page, '进入丹墀').click({ timeout: 120_000 });
  await readPrologue(page);
  await button(page, '创建角色').click();
  await button(page, '跳过').waitFor({ timeout: 60_000 });
  await page.context().close();
});

test('a portal may open the game in a hidden frame, and squeeze it away for a while', async () => {
  const page = await world.visit(phone);
  await page.setContent(`<iframe hidden height="844" src="${world.address()}"></iframe>`, { timeout: 120_000 });
  for (const width of [390, 0, 390]) {
    await page.locator('iframe').evaluate((frame, px) => Object.assign(frame, { hidden: false, width: px }), width);
    await page.waitForTimeout(300);
  }
  await page.frameLocator('iframe').getByRole('button', { name: '进入丹墀', exact: true }).click({ timeout: 120_000 });
  await page.context().close();
});

test('the first visit needs under 1.2 MB in 40 requests, and the next one fetches next to nothing', async () => {
  const context = (await openAt('about:blank', phone)).context();
  const [first, later] = [await visit(context, world.address()), await visit(context, world.address())];
  expect(first.bytes).toBeLessThan(1.2e6);
  expect(first.requests).toBeLessThan(40);
  expect(later.requests).toBeLessThanOrEqual(15);
  await context.close();
});

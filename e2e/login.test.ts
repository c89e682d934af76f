import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, phone } from './browser.ts';
import { button, comeBack, goHome, playedWorld, readPrologue, tap } from './game.ts';

const world = playedWorld();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click({ timeout: 60_000 });

test('a new player chooses a server and a role, and finds the way back with one tap', async () => {
  const page = await world.visit();
  await press(page, '丹墀');
  await page.getByText('莽山', { exact: true }).click();
  await press(page, '进入丹墀');
  await page.getByText('莽山正在修路').waitFor();
  await press(page, '确定');
  await press(page, '莽山');
  await page.getByText('清平府', { exact: true }).click();
  await press(page, '进入丹墀');

  const name = await readPrologue(page);
  await press(page, '女');
  await press(page, '随机昵称');
  await name.fill('!!!');
  await press(page, '创建角色');
  await page.getByText('昵称含有非法字符').waitFor();
  await name.fill('沈小满');
  await press(page, '创建角色');
  await name.waitFor({ state: 'detached' });

  await page.reload();
  await press(page, '清平府');
  // The server's name stands three times: on the page below, as the server played last, and in the list.
  await page.getByText('清平府', { exact: true }).nth(2).waitFor();
  await press(page, '关闭');
  await press(page, '进入丹墀');
  await page.getByRole('button', { name: '进入丹墀' }).waitFor({ state: 'detached' });
  expect(await name.count()).toBe(0);
  expect(await world.tool('rank', { rank: 1 })).toBeDefined();

  const other = await world.visit(desktop);
  await press(other, '进入丹墀');
  await (await readPrologue(other)).fill('沈小满');
  await press(other, '创建角色');
  await other.getByText('昵称已存在').waitFor();
});

test('two tabs that open together on a first visit are one player', async () => {
  const players: (string | null)[] = [];
  const first = await world.visit(phone, async (page) => {
    page.context().on('request', (request) => {
      if (request.url().endsWith('/v1/user')) players.push(new URLSearchParams(request.postData()!).get('token'));
    });
    // Each tab finds no player at its first look, as if both had looked before either could store one.
    await page.context().addInitScript(() => {
      const { getItem } = Storage.prototype;
      Storage.prototype.getItem = function (key) {
        if (key !== 'localPlayer') return getItem.call(this, key);
        Storage.prototype.getItem = getItem;
        return null;
      };
    });
  });
  const second = await first.context().newPage();
  await second.goto(first.url());
  await button(second, '进入丹墀').waitFor({ timeout: 120_000 });
  expect([players.length, players[1]]).toEqual([2, players[0]]);

  for (const tab of [first, second]) await tap(tab, '进入丹墀');
  for (const tab of [first, second]) await readPrologue(tab);
  for (const tab of [first, second]) await tap(tab, '创建角色');
  await button(second, '跳过').waitFor();
  await first.context().close();
});

test('whoever deletes what the browser has kept of the game while he plays finds his role at the next visit', async () => {
  const page = await world.enroll();
  const role = (tab: Page) => tab.evaluate(() => localStorage.getItem('localPlayer'));
  const before = await role(page);
  const browser = await page.context().newCDPSession(page);
  await browser.send('Storage.clearDataForOrigin', { origin: world.address(), storageTypes: 'all' });
  const later = await page.context().newPage();
  await page.close();
  await later.goto(world.address());
  await comeBack(later);
  expect(await role(later)).toBe(before);
});

test('a second window sends the first away, whose player can come back and send that one away in turn', async () => {
  const first = await world.enroll();
  await comeBack(first);
  const second = await first.context().newPage();
  await second.goto(first.url());
  await comeBack(second);

  const sentAway = (page: Page) => page.getByText('大人的账号已在其他地方登录').waitFor();
  await sentAway(first);
  await tap(first, '确定');
  await tap(first, '进入丹墀');
  await sentAway(second);
  await goHome(first);
});

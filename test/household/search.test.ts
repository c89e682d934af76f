import { beforeEach, expect, test, vi } from 'vitest';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { Action, Response, VisitResult } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, pages as entries } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import type { HouseUI } from '../../src/household/search/HouseUI.ts';
import { SearchUI } from '../../src/household/search/SearchUI.ts';
import { SearchCommand } from '../../src/household/SearchCommand.ts';
import { stage } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { sendStatus } from '../net/court.ts';
import { line } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { button, later, press, shows, tap, view } from '../screen.ts';

let game: Played;
let pages: AppContainer;
const give = (name: ItemName, count: number): void => game.give(itemID(name), count);
const isOpen = (entry: object): boolean => !!pages.view(entry as PageEntry)?.parent;
const touchResult = (): void => pages.view(entries.SEARCH_INFO as PageEntry)!.touch();
/** Waits until the player has reached the place and its page opens. */
async function walk(): Promise<void> {
  for (let step = 0; step < 50 && !isOpen(entries.SEARCH_INFO); step++) await later(50);
}

beforeEach(async () => {
  game = await played();
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  pages = view(AppContainer);
  sendNotification(SceneCommand.SHOW_SEARCH);
  await later(0);
});

test('a visit leads to a place, and its outcome can be left when all of it has been told', async () => {
  expect([shows('体力: 3/3'), shows('*VIP2解锁一键寻访')]).toEqual([true, true]);
  tap('随机寻访');
  tap('随机寻访');
  await walk();
  expect([isOpen(entries.SEARCH_INFO), shows('体力: 2/3'), shows('士兵-149')]).toEqual([true, true, true]);
  await later(1700);
  touchResult();
  expect(isOpen(entries.SEARCH_INFO)).toBe(true);
  await later(1300);
  touchResult();
  expect(isOpen(entries.SEARCH_INFO)).toBe(false);
});

test('whoever leaves on his way hears of that visit when he is back, and of the next one at the end of its own way', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.05);
  tap('随机寻访');
  await later(200);
  sendNotification(SceneCommand.CLOSE_SEARCH);
  await later(100);
  sendNotification(SceneCommand.SHOW_SEARCH);
  await later(100);
  expect([isOpen(entries.SEARCH_INFO), shows('西市空无一人')]).toEqual([true, true]);
  await later(350);
  touchResult();

  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const start = performance.now();
  tap('随机寻访');
  await walk();
  expect([shows('西市空无一人'), shows('士兵-149')]).toEqual([false, true]);
  expect(performance.now() - start).toBeGreaterThan(900);
});

test('the player goes to where he is sent, also when that comes after the answer', async () => {
  game.way.isDeaf = true;
  tap('随机寻访');
  sendStatus(Action.VISIT);
  await later(400);
  line().push(Response.VISIT_RESULT, 'VisitResult', { type: VisitResult.Type.EMPTY, placeID: 6 });
  await later(400);
  expect([isOpen(entries.SEARCH_INFO), view(SearchUI).panel.locked]).toEqual([false, true]);
  await walk();
  expect(isOpen(entries.SEARCH_INFO)).toBe(true);
});

test('a wife who comes along is greeted once the visit has been told', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.2);
  tap('随机寻访');
  await walk();
  await later(1700);
  expect(isOpen(entries.WIVES_UNLOCK)).toBe(false);
  touchResult();
  expect([isOpen(entries.SEARCH_INFO), isOpen(entries.WIVES_UNLOCK)]).toEqual([false, true]);
  sendNotification(SceneCommand.CLOSE_WIVES_UNLOCK);
  await later(400);

  // At an empty place no wife is announced, and the page can be closed as soon as a double tap would be over.
  vi.spyOn(Math, 'random').mockReturnValue(0.05);
  tap('随机寻访');
  await walk();
  expect(shows('西市空无一人')).toBe(true);
  await later(350);
  touchResult();
  expect([isOpen(entries.SEARCH_INFO), isOpen(entries.WIVES_UNLOCK)]).toEqual([false, false]);
});

test('without stamina the player sees when it returns, also after he was away, or takes a pill', async () => {
  for (let time = 0; time < 3; time++) {
    tap('随机寻访');
    await walk();
    await later(3000);
    touchResult();
    await later(400);
  }
  const wait = () =>
    stage.el.textContent
      .match(/体力: 00:(\d\d):(\d\d)/)!
      .slice(1)
      .map(Number);
  const seconds = () => wait()[0]! * 60 + wait()[1]!;
  const before = seconds();
  sendNotification(SceneCommand.CLOSE_SEARCH);
  await later(60_000);
  sendNotification(SceneCommand.SHOW_SEARCH);
  expect(before - seconds()).toBeGreaterThanOrEqual(60);
  expect(before - seconds()).toBeLessThanOrEqual(61);
  tap('恢复体力');
  expect(shows('体力丹不足')).toBe(true);
  give('体力丹', 1);
  tap('恢复体力');
  await later();
  tap('确定');
  await later();
  expect([shows('体力: 3/3'), shows('随机寻访')]).toEqual([true, true]);
});

test('with one key all visits are told at once, and the page is free again whatever they brought', async () => {
  game.happen(() => [1, 2, 3, 4, 5, 6].forEach((pack) => paid(game.player, pack)));
  give('体力丹', 1);
  press('一键寻访');
  tap('一键寻访', -1);
  await later(300);
  expect(shows('士兵-149')).toBe(true);
  const map = (pages.view(entries.SEARCH as PageEntry) as SearchUI).panel;
  expect(map.locked).toBe(true);
  await later(1300);
  expect(map.locked).toBe(false);
  sendNotification(SearchCommand.ONE_KEY_VISIT_RESULT_RESP, { visits: [] });
  sendNotification(SearchCommand.ONE_KEY_VISIT_STATUS, { code: 10000, action: 182, desc: '' });
  await later(0);
  expect(map.locked).toBe(false);
});

test('a visit that is refused, or whose answer gets lost, leaves the page as usable as before', async () => {
  sendNotification(SearchCommand.SEARCH_AUTO_DISASTER_RELIEF, { luck: 90, useCoin: false, useGrain: true });
  tap('随机寻访');
  await later(400);
  expect(shows('寻访失败，粮食不足，自动赈灾失败')).toBe(true);
  game.way.isSlow = true;
  tap('随机寻访');
  await game.lose();
  await later();
  sendNotification(SearchCommand.SEARCH_AUTO_DISASTER_RELIEF, { luck: 0, useCoin: false, useGrain: false });
  tap('随机寻访');
  await walk();
  expect(isOpen(entries.SEARCH_INFO)).toBe(true);
  sendNotification(SearchCommand.SEARCH_DATA_RESP, { luck: 1 } as never);
  tap('随机寻访');
  expect(shows('运势不足')).toBe(true);

  // With the automatic relief a visit is possible in spite of too little luck, because the server raises it first.
  sendNotification(SearchCommand.SEARCH_AUTO_DISASTER_RELIEF, { luck: 60, useCoin: true, useGrain: false });
  sendNotification(SearchCommand.SEARCH_DATA_RESP, { luck: 1 } as never);
  tap('随机寻访');
  await walk();
  expect(isOpen(entries.SEARCH_INFO)).toBe(true);
});

test('luck is raised for silver, grain and gold; the setting is sent by the player alone', async () => {
  press('赈灾');
  await later();
  expect([shows('当前运势: 60'), shows('运势设置: 60')]).toEqual([true, true]);
  tap('赈灾', -1);
  await later(400);
  expect([shows('当前运势: 62'), shows('+2')]).toEqual([true, true]);
  tap('赈灾', -1);
  expect(shows('粮食不足')).toBe(true);

  press('-');
  press('-');
  await later(1000);
  const setting = () => (game.player.facts['visits'] as { automatic: object }).automatic;
  expect(setting()).toMatchObject({ luck: 58 });
  press('+');
  tap('自动粮食赈灾: ');
  expect(setting()).toEqual({ luck: 59, useCoin: false, useGrain: true });
  expect(button('自动粮食赈灾').el.ariaChecked).toBe('true');

  // The setting is sent even if the player closes the dialog at once.
  await later(400);
  press('-');
  sendNotification(SceneCommand.CLOSE_ADD_LUCK);
  await later();
  press('赈灾');
  await later();
  expect([setting(), shows('运势设置: 58')]).toEqual([{ luck: 58, useCoin: false, useGrain: true }, true]);

  // A status without a push is enough to change the setting.
  game.way.isDeaf = true;
  tap('自动粮食赈灾: ');
  sendStatus(Action.AUTO_DISASTER_RELIEF);
  await later(400);
  game.way.isDeaf = false;
  sendNotification(SearchCommand.SEARCH_DATA_RESP, { luck: 62 } as never);
  await later(0);
  expect(button('自动粮食赈灾').el.ariaChecked).toBe('false');

  tap('转运');
  await later();
  tap('确定');
  await later(700);
  expect([shows('当前运势: 72'), shows('+10')]).toEqual([true, true]);
  await later(3000);
  // The text names only the luck that could still be added.
  game.happen((player) => ((player.facts['visits'] as { luck: { left: number } }).luck.left = 95));
  tap('转运');
  await later();
  tap('确定');
  await later(700);
  expect([shows('当前运势: 100'), shows('+5'), shows('+10')]).toEqual([true, true, false]);
  sendNotification(SearchCommand.SEARCH_DATA_RESP, { luck: 95 } as never);
  tap('赈灾', -1);
  expect(shows('运势大于90无法赈灾')).toBe(true);
  sendNotification(SearchCommand.SEARCH_DATA_RESP, { luck: 100 } as never);
  tap('转运');
  expect(shows('运势已满')).toBe(true);
});

test('a place tells who is there and how its women are won', async () => {
  sendNotification(SceneCommand.SHOW_HOUSE, { id: 2 });
  await later();
  const people = pages.view(entries.HOUSE as PageEntry) as HouseUI;
  const rows = people.houseInfoList.cells.map(({ nameLab, unlockLab }) => [nameLab.text, unlockLab.text]);
  expect(rows).toEqual([
    ['乔酥酥', '解锁条件: 寻访'],
    ['单双喜', ''],
    ['冯牵云', '解锁条件: 寻访'],
  ]);
});

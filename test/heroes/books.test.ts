import { beforeEach, expect, test, vi } from 'vitest';
import { books } from '../../content/config/book.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Action } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestUpdateDialog } from '../../src/heroes/books/GuestUpdateDialog.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { GuestProxy } from '../../src/heroes/GuestProxy.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { type Played, played } from '../played.ts';
import { sent } from '../net/Line.ts';
import { later, press, shows, tap, view } from '../screen.ts';

let game: Played;
const heroID = 1000;
const [scroll, tome] = [itemID('武力强化卷轴'), itemID('二星书籍宝典')];
const become = (change: object): void => void game.world.happen(() => Object.assign(heroes(game.player)[heroID]!, change));

beforeEach(async () => {
  game = await played();
  sendNotification(GuestCommand.SELECTED_INFO, heroID);
  sendNotification(GuestCommand.SELECTED_BOOK, books['短棍九式'].id);
});
async function open(): Promise<void> {
  sendNotification(SceneCommand.SHOW_GUEST_UPDATE_DIALOG);
  await later();
}
const level = (): number => [3, 2, 1].find((each) => shows(`《短棍九式》  Lv${each}`))!;

test('what a book takes is checked before it is asked for', async () => {
  await open();
  for (const [row, shortage] of ['道具不足', '书籍经验不足', '道具不足'].entries()) {
    tap('升级', row);
    expect(shows(shortage)).toBe(true);
    await later(1100);
  }
  expect(sent(Action.UPGRADE_BOOK)).toBe(0);
  game.give(tome);
  become({ bookExp: 200 });
  expect(['二星书籍宝典 （1/1）', '书籍经验: 200/200'].map(shows)).toEqual([true, true]);
});

test('a success is celebrated before the book shows its new level', async () => {
  game.give(tome, 2);
  await open();
  tap('升级', 2);
  tap('升级', 2);
  expect([sent(Action.UPGRADE_BOOK), level()]).toEqual([1, 1]);
  await later(810);
  expect([level(), shows('二星书籍宝典 （1/1）')]).toEqual([2, true]);
  tap('升级', 2);
  expect(sent(Action.UPGRADE_BOOK)).toBe(2);
});

test('a failure rises, and then shows what it has cost', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  game.give(scroll);
  await open();
  tap('升级', 0);
  await later(790);
  expect(shows('武力强化卷轴 （1/1）')).toBe(true);
  await later(20);
  expect([shows('武力强化卷轴 （0/1）'), level()]).toEqual([true, 1]);
});

test('an answer that was lost with the connection leaves the dialog free', async () => {
  game.give(tome, 2);
  await open();
  game.way.isSlow = true;
  tap('升级', 2);
  await game.lose();
  await later();
  expect(level()).toBe(2);
  tap('升级', 2);
  expect(sent(Action.UPGRADE_BOOK)).toBe(2);
});

test('at the highest level of the rank nothing raises a book, and not every grade has a tome', async () => {
  await open();
  const { data } = retrieveProxy(GuestProxy);
  data!.statuses[0]!.bookMaxLevel = 1;
  Object.assign(data!.bookStarDatas[1]!, { upgradeBookID: 0, scrollUpgradeProb: 0.125 });
  sendNotification(GuestCommand.UPDATE_BOOK);
  expect(['升级', '升级效果: 武力资质 ', '二星书籍宝典 （0/1）', '当前效果: 武力资质 ', '升级概率: 12.5%'].map(shows)).toEqual([
    false,
    false,
    false,
    true,
    true,
  ]);
});

test('a late answer changes nothing about another book', async () => {
  game.give(tome);
  await open();
  game.way.isSlow = true;
  tap('升级', 2);
  press('关闭');
  await later();
  sendNotification(GuestCommand.SELECTED_BOOK, books['度量考'].id);
  await open();
  game.way.arrive();
  await later(100);
  expect(view(GuestUpdateDialog).effectBox.visible).toBe(false);
  expect(shows('《度量考》  Lv1')).toBe(true);
  await later();
  // The answer about the other book hasn't left the buttons locked for this one.
  expect(view(GuestUpdateDialog).contentBox.locked).toBe(false);
});

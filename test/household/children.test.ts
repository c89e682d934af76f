import { beforeEach, expect, test, vi } from 'vitest';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { Action, Response } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, pages as entries } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { ChildTakeExamUI } from '../../src/household/children/ChildTakeExamUI.ts';
import { ChildrenNameDialog } from '../../src/household/children/ChildrenNameDialog.ts';
import { ChildrenUI } from '../../src/household/children/ChildrenUI.ts';
import { ChildrenCommand } from '../../src/household/ChildrenCommand.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { children, maybeBear } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { pushLate } from '../net/court.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, view, views } from '../screen.ts';

let game: Played;
let pages: AppContainer;
const give = (name: ItemName, count: number): void => game.give(itemID(name), count);
const bear = (): void => game.happen(() => maybeBear(game.player, 2018, 1));
const noMiracles = (): unknown => vi.spyOn(Math, 'random').mockReturnValue(0.99);
const askForNews = (): void => sendNotification(ChildrenCommand.SHOW_CHILDREN_BORN);
const isNews = (): boolean => shows('老爷是否立即前往查看？');

beforeEach(async () => {
  game = await played();
  vi.spyOn(Math, 'random').mockReturnValue(0);
  game.happen(() => addWife(game.player, 2018));
  pages = view(AppContainer);
});

test('a birth is announced once, and the newborn is named, trained and recovers', async () => {
  askForNews();
  expect(isNews()).toBe(false);
  bear();
  askForNews();
  expect([isNews(), shows('资质: 憨厚')]).toEqual([true, true]);
  tap('否');
  askForNews();
  expect(isNews()).toBe(false);

  bear();
  askForNews();
  tap('是');
  await later(0);
  expect([shows('当前席位: 2/2'), shows('母亲: 秦照晚')]).toEqual([true, true]);
  tap('赐名');
  await later();
  await later();
  press('随机');
  tap('确定');
  await later(700);
  // The page has selected the newest child, not the first.
  expect(children(game.player).map(({ name }) => name)).toEqual(['', '婉清']);
  expect([shows('赐名成功'), shows('0/12')]).toEqual([true, true]);

  noMiracles();
  tap('培养');
  await later(1000);
  tap('培养');
  await later(160);
  // A player who is still tapping to train the child doesn't want to use a pill.
  tap('恢复');
  expect(shows('活力丹不足')).toBe(false);
  await later(1000);
  expect([shows('8/14'), shows('等级: 2/10')]).toEqual([true, true]);
  tap('恢复');
  expect(shows('活力丹不足')).toBe(true);
  give('活力丹', 1);
  tap('恢复');
  await later();
  tap('确定');
  await later();
  expect([shows('恢复成功'), shows('活力: 2/2')]).toEqual([true, true]);
});

test('an answer that was lost with the connection leaves the nursery as usable as before', async () => {
  bear();
  game.happen(() => void Object.assign(children(game.player)[0]!, { name: '长庚' }));
  sendNotification(SceneCommand.SHOW_CHILDREN);
  await later(0);
  noMiracles();
  game.way.isSlow = true;
  tap('培养');
  await game.lose();
  await later();
  expect(shows('10/12')).toBe(true);
  tap('培养');
  await later(0);
  expect(shows('8/14')).toBe(true);
});

test('whoever passes the examination leaves the nursery, and the next birth is news again', async () => {
  bear();
  askForNews();
  tap('否');
  game.happen(() => void Object.assign(children(game.player)[0]!, { name: '长庚', level: 10 }));
  sendNotification(SceneCommand.SHOW_CHILDREN);
  await later(0);
  tap('科举');
  await later(0);
  expect([shows('长庚'), shows('总属性: 20')]).toEqual([true, true]);
  await later(1000);
  (pages.view(entries.CHILD_TAKE_EXAM as PageEntry) as ChildTakeExamUI).blackView.touch();
  expect([shows('总属性: 20'), shows('当前席位: 0/2')]).toEqual([false, true]);
  askForNews();
  expect(isNews()).toBe(false);
  bear();
  askForNews();
  expect([isNews(), shows('当前席位: 1/2')]).toEqual([true, true]);
});

test('a birth that nobody has told of is no news any more once the child has passed its examination', async () => {
  bear();
  game.happen(() => void Object.assign(children(game.player)[0]!, { name: '长庚', level: 10 }));
  await enter(SceneCommand.SHOW_CHILDREN);
  tap('科举');
  await later(1500);
  view(ChildTakeExamUI).blackView.touch();
  askForNews();
  expect(isNews()).toBe(false);
});

test('an examination that is answered too late is told when the player is back in the nursery, and of whom it was', async () => {
  bear();
  bear();
  game.happen(() => children(game.player).forEach((child, i) => Object.assign(child, { name: ['长庚', '启明'][i], level: 10 })));
  await enter(SceneCommand.SHOW_CHILDREN);
  game.way.isSlow = true;
  tap('科举');
  await enter(SceneCommand.CLOSE_CHILDREN);
  game.way.arrive();
  game.way.isSlow = false;
  await later(400);
  expect(views(ChildTakeExamUI)).toEqual([]);

  await enter(SceneCommand.SHOW_CHILDREN, true);
  expect(view(ChildTakeExamUI).nameLab.text).toBe('长庚');
  await later();
  view(ChildTakeExamUI).blackView.touch();
  expect([views(ChildTakeExamUI).length, shows('启明'), shows('当前席位: 1/2')]).toEqual([0, true, true]);
});

test('names that come late take nothing from a player who writes his own', async () => {
  bear();
  sendNotification(SceneCommand.SHOW_CHILDREN);
  await later(0);
  game.way.isSlow = true;
  tap('赐名');
  await later();
  const { editName } = view(ChildrenNameDialog);
  editName.text = '长庚';
  editName.el.dispatchEvent(new InputEvent('input'));
  game.way.arrive();
  await later(400);
  expect(editName.text).toBe('长庚');
  press('随机');
  expect(editName.text).not.toBe('长庚');

  // A child is named only once, also on a slow connection.
  tap('确定');
  await later(400);
  tap('赐名');
  await later(400);
  expect([shows('确定'), sent(Action.SET_CHILD_NAME)]).toEqual([false, 1]);
  game.way.arrive();
  await later(0);
  expect([shows('赐名成功'), shows('培养')]).toEqual([true, true]);
});

test('names that come behind their answer fill the field all the same', async () => {
  bear();
  await enter(SceneCommand.SHOW_CHILDREN);
  pushLate(Response.RAND_CHILD_NAMES);
  tap('赐名');
  await later();
  expect(view(ChildrenNameDialog).editName.text).toBe('婉清');
});

test('a new level is celebrated also where the record comes behind the answer', async () => {
  bear();
  game.happen(() => void Object.assign(children(game.player)[0]!, { name: '长庚', exp: 10 }));
  await enter(SceneCommand.SHOW_CHILDREN);
  noMiracles();
  pushLate(Response.NURSERY);
  tap('培养');
  await later(100);
  expect(view(ChildrenUI).effectBox.visible).toBe(true);
});

test('also the child with the number 0 hears of its degree, and leaves', async () => {
  await enter(SceneCommand.SHOW_CHILDREN);
  line().push(Response.NURSERY, 'Nursery', { seats: 2, children: [{ id: 0, name: '长庚', status: 1 }] });
  await later(1000);
  view(ChildTakeExamUI).blackView.touch();
  await later();
  expect([views(ChildTakeExamUI), shows('当前席位: 0/2')]).toEqual([[], true]);
});

test('seats are built for gold', async () => {
  sendNotification(SceneCommand.SHOW_CHILDREN);
  await later(0);
  expect([shows('当前席位: 0/2'), shows('空闲')]).toEqual([true, true]);
  tap('点击扩建子嗣席位');
  await later();
  game.way.isSlow = true;
  tap('确定');
  await later();
  // The next seat has another price, so it can't be bought before the answer.
  tap('点击扩建子嗣席位');
  await later();
  expect(shows('确定')).toBe(false);
  game.way.arrive();
  await later(0);
  expect([shows('扩展席位成功'), shows('当前席位: 0/3')]).toEqual([true, true]);
});

import { beforeEach, expect, test } from 'vitest';
import { itemConfig } from '../../content/config/item.ts';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { usage, type Use, uses } from '../../content/config/itemUse.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AwardRandUI } from '../../src/items/bag/AwardRandUI.ts';
import { PropUI } from '../../src/items/bag/PropUI.ts';
import { PropCommand, PropUseType } from '../../src/items/PropCommand.ts';
import { PropProxy } from '../../src/items/PropProxy.ts';
import { nodeOf, stage, type TextInput } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { bag as stacksOf, count, pay } from '../../world/features/items/purse.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { enter, later, press, shows, tap, view } from '../screen.ts';
import { pushLate } from '../net/court.ts';
import { type Played, played } from '../played.ts';

let game: Played;
const give = (name: ItemName, amount = 1): void => game.give(itemID(name), amount);
const held = (name: ItemName): number => count(game.player, itemID(name));

beforeEach(async () => {
  game = await played();
  sendNotification(SceneCommand.SHOW_PROP);
  await later(0);
});

test('a few items are used one by one, of many the player chooses how many; the last one stays grey until the bag is opened anew', async () => {
  give('银票', 4);
  give('粮票', 5);
  press('银票');
  expect(['《银票》', '（数量: 4）'].map(shows)).toEqual([true, true]);
  for (const left of [3, 2, 1, 0]) {
    tap('使用');
    expect(shows(`（数量: ${left}）`)).toBe(true);
    await later(350);
  }
  tap('使用');
  expect([held('银票'), shows('银票不足')]).toEqual([0, true]);

  press('粮票');
  tap('使用');
  await later();
  expect(shows('数量: 1/5')).toBe(true);
  press('+');
  tap('确定');
  await later();
  expect([held('粮票'), shows('（数量: 3）')]).toEqual([3, true]);

  sendNotification(SceneCommand.CLOSE_PROP);
  sendNotification(SceneCommand.SHOW_PROP);
  expect([shows('《碎银袋》'), !!stage.el.querySelector('[aria-label="银票"]')]).toEqual([true, false]);
});

test('the bag leads each item to where it is used', async () => {
  give('亲密香囊');
  press('亲密香囊');
  tap('使用');
  expect([shows('请先解锁红颜'), held('亲密香囊')]).toEqual([true, 1]);
  game.world.happen(() => addWife(game.player, 2018));
  tap('使用');
  expect([shows('共使用1个亲密香囊'), shows('红颜亲密'), held('亲密香囊')]).toEqual([true, true, 0]);
  const { top } = view(AwardRandUI).list;
  await later(350);
  tap('共使用1个亲密香囊');
  await later(350);
  give('亲密香囊');
  press('亲密香囊');
  tap('使用');
  expect(view(AwardRandUI).list.top, 'the first time as ever').toBe(top);
  await later(350);
  tap('共使用1个亲密香囊');
  await later(350);
  const data = '[{"GirlID":2018,"Intimacy":5,"Charm":0}]';
  await enter(SceneCommand.SHOW_AWARD_RAND, { lastUseItemData: { itemID: itemID('亲密香囊'), count: 1 }, data });
  expect(['红颜亲密', '+5'].map(shows)).toEqual([true, true]);
  await later(350);
  tap('共使用1个亲密香囊');
  await later(350);

  give('改名卡');
  press('改名卡');
  tap('使用');
  expect(shows('修改昵称')).toBe(true);
  sendNotification(SceneCommand.CLOSE_CHANGE_NAME_DIALOG);
  await later();

  // The bag has no button for scrolls: they are used on the page of a hero.
  give('武力强化卷轴');
  press('武力强化卷轴');
  expect([shows('《武力强化卷轴》'), shows('使用')]).toEqual([true, false]);
});

test('whatever has a button in the bag does what it says there, and shows it', async () => {
  game.world.happen(() => addWife(game.player, 2018));
  const bag = retrieveProxy(PropProxy);
  for (const [name, does] of Object.entries(uses) as [ItemName, Use][]) {
    if (does.does === 'rename') continue;
    game.world.happen(() => pay(game.player, ...stacksOf(game.player)));
    give(name);
    sendNotification(SceneCommand.SHOW_PROP);
    expect([shows(`《${name}》`), shows('使用')], name).toEqual([true, usage(does) > 0]);
    if (!usage(does)) continue;
    tap('使用');
    if (usage(does) === PropUseType.USE_FOR_GUEST) tap('使用', 1);
    await later(100);
    const pages = stage.el.textContent.replaceAll(itemConfig[itemID(name)]!.desc, '');
    expect(pages, name).toMatch(/\+[1-9]/);
    expect(pages, name).not.toMatch(/undefined|null|NaN|失败/);
    expect(bag.getPropById(itemID(name)).count, name).toBe(0);
    sendNotification(SceneCommand.CLOSE_AWARD_RAND);
    sendNotification(SceneCommand.CLOSE_PROP_GUEST_SELECT_DIALOG);
    await later(4000);
  }
});

test('after a lost connection the button still uses the item that was chosen', async () => {
  // The login lists these items in another order than the one in which the player has got them.
  for (const name of ['粮票', '银票'] as const) give(name, 2);
  press('银票');
  await game.lose();
  tap('使用');
  expect([held('银票'), held('粮票')]).toEqual([1, 2]);

  await later(350);
  tap('使用');
  await game.lose();
  // The chosen item is used up and still shows, so that no other one has taken its place under the finger.
  expect([held('银票'), shows('《银票》')]).toEqual([0, true]);
});

test('what was used up long ago does not come back with a lost connection', async () => {
  give('粮票', 3);
  game.happen((player) => pay(player, { id: itemID('粮票'), count: 3 }));
  sendNotification(SceneCommand.CLOSE_PROP);
  sendNotification(SceneCommand.SHOW_PROP);
  expect(shows('0')).toBe(false);
  await game.lose();
  expect(shows('0')).toBe(false);
});

test('a renaming whose answer gets lost is told as done, and costs one card', async () => {
  give('改名卡', 2);
  await enter(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'prop' });
  (nodeOf(stage.el.querySelector('input'))! as TextInput).text = '苏东 ';
  game.way.isSlow = true;
  tap('确定');
  await game.lose();
  await later(100);
  expect(shows('改名成功！！')).toBe(true);
  await later(1500);
  expect([shows('修改昵称'), held('改名卡')]).toEqual([false, 1]);
});

test('after a merge the bag keeps its choice', async () => {
  for (const name of ['嘉奖令', '云锦'] as const) give(name, 12);
  for (const name of ['粮票', '银票'] as const) give(name, 2);
  tap('合成');
  await enter(SceneCommand.SHOW_PROP_MERGE_DIALOG, itemID('万民伞'));
  tap('合成', -1);
  await later(100);
  sendNotification(SceneCommand.CLOSE_PROP_MERGE_DIALOG);
  await later();
  tap('道具', -1);
  press('银票');
  await later(3000);
  tap('使用');
  expect([held('银票'), held('粮票')]).toEqual([1, 2]);
});

test('an item for heroes raises the one that was chosen, and the header counts down', async () => {
  give('武力丸', 2);
  press('武力丸');
  tap('使用');
  await later();
  const power = (): number => Number(/属性: (\d+)/.exec(stage.el.textContent)![1]);
  const before = power();
  expect(shows('武力丸x2')).toBe(true);
  tap('使用', 1);
  await later();
  expect([shows('武力丸x1'), power() - before, shows('武力+500')]).toEqual([true, 500, true]);
});

test('a robe of honour is put on and taken off; those of the palace speak, and those without a title only hang there', async () => {
  tap('时装');
  expect(['《昭文帝衮服》', '穿戴', '卸下', '设置宣言'].map(shows)).toEqual([true, false, false, false]);
  for (const robe of [10901, 10911, 10921]) game.give(robe);
  expect(['穿戴', '设置宣言', '719:59:59'].map(shows)).toEqual([true, true, false]);
  press('太师鹤服');
  expect(['穿戴', '设置宣言'].map(shows)).toEqual([true, false]);
  press('上元灯彩衣');
  expect(['《上元灯彩衣》', '穿戴', '卸下'].map(shows)).toEqual([true, false, false]);

  press('昭文帝衮服');
  pushLate();
  tap('穿戴');
  await later(20);
  expect(shows('成功换装[昭文帝]')).toBe(true);
  tap('成功换装[昭文帝]');
  expect(shows('成功换装[昭文帝]')).toBe(true);
  await later(1750);
  tap('成功换装[昭文帝]');
  expect([shows('成功换装[昭文帝]'), shows('卸下')]).toEqual([false, true]);

  tap('设置宣言');
  await later();
  const words = nodeOf(stage.el.querySelector('textarea'))! as TextInput;
  tap('确定');
  expect(shows('请输入宣言')).toBe(true);
  words.text = '早睡\n早起';
  tap('确定');
  await later(0);
  expect(shows('设置成功')).toBe(true);
  await later(1500);
  expect(shows('确定')).toBe(false);

  tap('卸下');
  await later(20);
  expect([shows('卸下服装成功'), shows('穿戴')]).toEqual([true, true]);

  const items = [{ id: itemID('银票'), count: 1, values: [] }];
  sendNotification(PropCommand.DATA_INIT, { items, compoundItems: [], clothItems: [] });
  expect(shows('暂无可使用道具'), 'where a server tells only of robes that the player has').toBe(true);
});

test('a recipe is merged as often as materials and limit allow, and the dialog goes on with what is left', async () => {
  tap('合成');
  for (const name of ['嘉奖令', '云锦'] as const) give(name, 12);
  sendNotification(SceneCommand.SHOW_PROP_MERGE_DIALOG, itemID('万民伞'));
  await later();
  expect(['合成上限: 3/3', '数量: 1/3', '12/3', '12/2'].map(shows)).toEqual([true, true, true, true]);
  for (const sign of ['-', '-']) press(sign);
  expect(shows('数量: 0/3')).toBe(true);
  const merge = (): void => tap('合成', -1);
  merge();
  expect(shows('合成数量不能为0')).toBe(true);
  for (const sign of ['+', '+']) press(sign);
  merge();
  merge();
  expect([held('万民伞'), shows('数量: 2/3')]).toEqual([2, true]);
  await later(200);
  expect(shows('+2')).toBe(true);
  merge();
  await later(1500);
  expect([held('万民伞'), ...['合成上限: 1/3', '数量: 1/1', '6/3'].map(shows)]).toEqual([2, true, true, true]);
  expect(view(PropUI).mergeTipImg.visible).toBe(true);
  merge();
  await later(1500);
  merge();
  expect([held('万民伞'), shows('已达合成上限')]).toEqual([3, true]);
  expect(view(PropUI).mergeTipImg.visible, 'with materials for one more').toBe(false);
});

test('a quantity of none stays when more materials come, and the first ones make it one', async () => {
  tap('合成');
  sendNotification(SceneCommand.SHOW_PROP_MERGE_DIALOG, itemID('万民伞'));
  await later();
  const bring = async (count: number): Promise<void> => {
    for (const name of ['嘉奖令', '云锦'] as const) give(name, count);
    await later();
  };
  expect(shows('数量: 0/0')).toBe(true);
  await bring(3);
  expect(shows('数量: 1/1')).toBe(true);
  press('-');
  await bring(3);
  expect(shows('数量: 0/2')).toBe(true);
});

test.each([
  ['while the player looks at it', false],
  ['while the connection is lost', true],
])('a recipe whose time runs out %s closes its dialog', async (_, isLost) => {
  sendNotification(SceneCommand.SHOW_PROP_MERGE_DIALOG, itemID('纸鸢'));
  await later();
  expect(['合成详情', '0/1', '数量: 0/0'].map(shows)).toEqual([true, true, true]);
  tap('合成', -1);
  expect(shows('材料不足')).toBe(true);
  game.way.isSlow = isLost;
  game.world.moveClock(7 * 86_400);
  game.world.tick();
  if (isLost) await game.lose();
  expect(shows('合成超时')).toBe(true);
  await later();
  expect(shows('合成详情')).toBe(false);
});

import { beforeEach, expect, test, vi } from 'vitest';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { Action } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, pages as entries } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import type { ChongXingUI } from '../../src/household/wives/ChongXingUI.ts';
import { WivesUI } from '../../src/household/wives/WivesUI.ts';
import type { WivesUnlockUI } from '../../src/household/wives/WivesUnlockUI.ts';
import { WivesCommand } from '../../src/household/WivesCommand.ts';
import { nodeOf } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { owned } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { addWife, improveWife, wives } from '../../world/features/household/wives.ts';
import { sendStatus } from '../net/court.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, view } from '../screen.ts';

let game: Played;
let pages: AppContainer;
const give = (name: ItemName, count: number): void => game.give(itemID(name), count);
const evening = () => pages.view(entries.CHONGXING as PageEntry) as ChongXingUI | undefined;
const isSeen = (row: Element): boolean => nodeOf(row)!.isShown && nodeOf(row)!.alpha > 0.9;

beforeEach(async () => {
  game = await played();
  // Prevents miracles and births.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  game.happen(() => addWife(game.player, 2018));
  pages = view(AppContainer);
  sendNotification(SceneCommand.SHOW_WIVES);
  await later(0);
});

test('a summoned wife comes, and her evening ends with a tap as soon as its gains are told', async () => {
  expect([shows('精力: 3/3'), shows('*VIP3解锁一键传唤')]).toEqual([true, true]);
  tap('随机传唤');
  await later(2000);
  const scene = evening()!;
  await later(2000);
  expect([scene.chatLab.text, shows('红颜经验+20')]).toEqual(['路上黑不黑？不怕，咱家的灯最亮。', false]);
  scene.btn.touch();
  await later(700);
  scene.btn.touch();
  expect([!!scene.parent, shows('红颜经验+20')]).toEqual([true, true]);
  await later(1500);
  scene.btn.touch();
  expect([!!scene.parent, shows('精力: 2/3')]).toEqual([false, true]);

  // The page can also be closed if the answer contains no gains.
  sendNotification(SceneCommand.SHOW_CHONGXING, { GirlID: 2018 });
  await later(3000);
  scene.btn.touch();
  expect(scene.parent).toBeUndefined();
});

test('while the evening changes a wife, the room never shows through her', async () => {
  sendNotification(SceneCommand.SHOW_CHONGXING, { GirlID: 2018 });
  await later(400);
  const { iconImg: day, specialIconImg: night } = evening()!;
  const isAdded = day.el.style.mixBlendMode === 'plus-lighter';
  let changing = 0;
  for (; night.alpha < 1; await later(100)) {
    if (night.alpha) changing++;
    expect(isAdded ? 1 - day.alpha - night.alpha : (1 - day.alpha) * (1 - night.alpha)).toBeCloseTo(0);
  }
  expect(changing).toBeGreaterThan(10);
});

test('an evening begins without a picture that never comes, and a blessing counts out all that it brings', async () => {
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockReturnValue(new Promise(() => {}));
  sendNotification(SceneCommand.SHOW_CHONGXING, { GirlID: 2020, AddedIntimacy: 2, AddedExp: 40, MiracleTimes: 1 });
  const told = new Map<Element, string>();
  for (let time = 0; time < 170; time++) {
    for (const row of evening()?.el.querySelectorAll('.rising') ?? []) if (isSeen(row)) told.set(row, row.textContent);
    await later(100);
  }
  expect([...told.values()]).toEqual(['亲密度+2', ...Array<string>(7).fill('红颜经验+40')]);
  evening()!.btn.touch();
  expect(evening()!.parent).toBeUndefined();
});

test('without energy the player waits or takes a pill; until then no evening begins with the words of the last', async () => {
  const words: string[] = [];
  for (let time = 0; time < 3; time++) {
    tap('随机传唤');
    await later(9000);
    words.push(evening()!.chatLab.text);
    evening()!.btn.touch();
    await later(400);
  }
  expect(words.every((line, i) => line && line !== words[i - 1])).toBe(true);
  tap('恢复精力');
  expect(shows('精力丹不足')).toBe(true);
  give('精力丹', 1);
  tap('恢复精力');
  await later();
  tap('确定');
  await later();
  expect(shows('精力: 3/3')).toBe(true);
});

test('from a VIP level on all wives come at once; a refused switch stands as before', async () => {
  sendNotification(WivesCommand.SET_ONE_KEY_PLAY, true);
  expect(shows('一键传唤')).toBe(false);
  game.happen(() => [1, 2, 3, 4, 5, 6].forEach((pack) => paid(game.player, pack)));
  expect(shows('*VIP3解锁一键传唤')).toBe(false);
  press('一键传唤');
  await later(0);
  tap('一键传唤', 0);
  await later(0);
  expect([shows('一键传唤不触发生子'), shows('+60')]).toEqual([true, true]);

  sendNotification(SceneCommand.CLOSE_WIVES_ONE_KEY);
  await later(400);
  // A status without a push is enough to change the setting, even if the page has closed before.
  game.way.isDeaf = true;
  press('一键传唤');
  sendNotification(SceneCommand.CLOSE_WIVES);
  sendStatus(Action.SET_ONE_KEY_PLAY);
  await enter(SceneCommand.SHOW_WIVES);
  expect(view(WivesUI).oneKeyCheckBox.selected).toBe(false);
});

test('the player brings her something, lets her teach her hero, and pays for an evening', async () => {
  tap('秦照晚');
  expect(['亲密度: 1', '魅力值: 20', '灯油添过了。公文还有几本？我陪你。'].map(shows)).toEqual([true, true, true]);
  tap('灯油添过了。公文还有几本？我陪你。');
  expect(shows('今日有人出十两买门口那盏灯，我没卖。')).toBe(true);

  press('赏赐');
  await later();
  tap('使用');
  expect(shows('道具不足')).toBe(true);
  give('玛瑙心', 9);
  for (let present = 0; present < 9; present++) {
    tap('使用');
    tap('使用');
    await later(400);
  }
  expect([shows('亲密度: 10'), shows('数量: 0')]).toEqual([true, true]);
  sendNotification(SceneCommand.CLOSE_AWARD);
  await later();

  press('技能');
  await later();
  const hero = '顾砚之';
  expect(
    ['劈竹 （Lv:1）', `当前效果: ${hero}全部属性增加20`, `升级效果: ${hero}武力属性智力属性增加120`, '解锁条件: 亲密度≥30'].map(
      shows,
    ),
  ).toEqual([true, true, true, true]);
  tap('升级');
  expect(shows('经验值不足')).toBe(true);
  sendNotification(SceneCommand.CLOSE_SKILL);
  await later();

  press('宠幸');
  await later();
  expect(shows('宠幸秦照晚')).toBe(true);
  tap('确定');
  await later(9000);
  evening()!.btn.touch();
  await later(400);
  expect([shows('亲密度: 13'), shows('红颜经验: 40')]).toEqual([true, true]);
  press('技能');
  await later();
  tap('升级');
  await later(0);
  expect([shows('技能升级成功'), shows('劈竹 （Lv:2）')]).toEqual([true, true]);
  sendNotification(SceneCommand.CLOSE_SKILL);
  await later();
  game.happen(() => void (owned(game.player)[itemID('元宝')] = 45));
  press('宠幸');
  expect(shows('元宝不足')).toBe(true);
});

test('her page follows what happens to her, also after a lost connection', async () => {
  tap('秦照晚');
  await game.lose();
  game.happen(() => improveWife(game.player, 2018, '红颜亲密', 4));
  expect(shows('亲密度: 5')).toBe(true);
});

test('a new wife is greeted long enough to be seen', async () => {
  sendNotification(SceneCommand.SHOW_WIVES_UNLOCK, 2019);
  const page = pages.view(entries.WIVES_UNLOCK as PageEntry) as WivesUnlockUI;
  expect([shows('黎落子'), shows('（解锁途径: VIP4福利）')]).toEqual([true, true]);
  await later(1400);
  page.btn.touch();
  expect(page.parent).toBeDefined();
  await later(200);
  page.btn.touch();
  expect(page.parent).toBeUndefined();
});

test('an evening that is told too late calls nobody back, but a birth is announced where he is, at home', async () => {
  game.way.isSlow = true;
  vi.spyOn(Math, 'random').mockReturnValue(0);
  tap('随机传唤');
  sendNotification(SceneCommand.CLOSE_WIVES);
  game.way.arrive();
  game.way.isSlow = false;
  await later(3000);
  expect([evening()?.parent, wives(game.player)[2018]!.exp, shows('老爷是否立即前往查看？')]).toEqual([undefined, 7 * 20, true]);
});

test('she is called from among the wives, also when the player has turned to the others meanwhile', async () => {
  game.way.isSlow = true;
  tap('随机传唤');
  tap('未迎娶');
  game.way.arrive();
  await later(600);
  expect([view(WivesUI).btnTab.selectedIndex, view(WivesUI).wifeList.isShown]).toEqual([0, true]);
});

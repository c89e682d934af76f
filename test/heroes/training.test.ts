import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Response } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { GuestProxy } from '../../src/heroes/GuestProxy.ts';
import { GuestInfoUI } from '../../src/heroes/training/GuestInfoUI.ts';
import { LevelUpEffect } from '../../src/heroes/training/LevelUpEffect.ts';
import type { GuestUnlockUI } from '../../src/heroes/unlock/GuestUnlockUI.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { owned, receive, resources } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { type Played, played } from '../played.ts';
import { pushLate } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { later, press, shows, tap, view } from '../screen.ts';

let game: Played;
let container: AppContainer;
const opened = vi.fn<(view: string) => void>();
const other = (view: string) =>
  class extends Box {
    onShow(): void {
      opened(view);
    }
  };

beforeAll(() => {
  const others = ['GuestPromoteDialog', 'HeroActivityAuraUI', 'MiracleToastUI'].map((view) => [view, other(view)]);
  installViews(Object.fromEntries(others));
});
beforeEach(async () => {
  game = await played();
  // Prevents miracles.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  opened.mockClear();
  container = view(AppContainer);
});

const silver = (coin: number): void => void game.world.happen(() => (owned(game.player)[resources.coin] = coin));
const join = (id: number): void => game.world.happen(() => addHero(game.player, id));
const become = (id: number, change: Partial<ReturnType<typeof heroes>[number]>): void =>
  void game.world.happen(() => Object.assign(heroes(game.player)[id]!, change));

async function train(name: string): Promise<void> {
  sendNotification(SceneCommand.SHOW_GUEST);
  await later();
  tap(name);
  await later();
}

test('heroes stand in the order of their coming or of what the player looks for', async () => {
  join(1003);
  join(1001);
  become(1001, { level: 20 });
  sendNotification(SceneCommand.SHOW_GUEST);
  await later();
  const order = (): string[] => stage.el.textContent.match(/康来|鲍一衡|樊铁衣/g)!;
  // At the login the world lists the heroes by their ids. Heroes who join later come last.
  expect([order(), shows('门客数量: 3')]).toEqual([['康来', '鲍一衡', '樊铁衣'], true]);
  tap('等级');
  expect(order()).toEqual(['樊铁衣', '康来', '鲍一衡']);
  join(1005);
  expect([shows('门客数量: 4'), shows('顾砚之')]).toEqual([true, true]);
});

test('silver raises a hero, and without any the player is led to where it comes from', async () => {
  const celebrate = vi.spyOn(LevelUpEffect.prototype, 'play');
  silver(60);
  await train('康来');
  tap('升级');
  await later(120);
  expect(['等级: 2', '升级所需: 100银两'].map(shows)).toEqual([true, true]);
  // Two quick taps send only one request: the second would pay a price that the player hasn't seen yet.
  tap('升级');
  tap('升级');
  await later(120);
  expect([shows('等级: 2'), sent(Action.UPGRADE_HERO), celebrate.mock.calls.length]).toEqual([true, 2, 1]);
  tap('升级');
  await later();
  expect([sent(Action.UPGRADE_HERO), shows('经营商产可以获得大量银两哦')]).toEqual([2, true]);
});

test('after a lost connection the page shows the hero as he is now', async () => {
  silver(30);
  await train('康来');
  game.way.isSlow = true;
  tap('升级');
  await game.lose();
  expect(view(GuestInfoUI).pb.value).toBe(0.6);
  silver(50);
  tap('升级');
  await later(0);
  expect(shows('等级: 2')).toBe(true);
  // Some servers answer before they push the hero's record.
  pushLate(Response.HERO_DATA);
  tap('升级');
  await later(1000);
  expect(view(GuestInfoUI).pb.value).toBe(0.3);
});

test('at the highest level of his rank a hero is promoted, and at the last rank there is nothing more', async () => {
  become(1000, { level: 100 });
  await train('康来');
  expect(['升级所需: MAX', '提拔'].map(shows)).toEqual([true, true]);
  tap('提拔');
  expect([sent(Action.UPGRADE_HERO), opened.mock.calls]).toEqual([0, [['GuestPromoteDialog']]]);
  sendNotification(SceneCommand.CLOSE_GUEST_PROMOTE_DIALOG);
  become(1000, { level: 400, status: 6 });
  expect(['提拔', '等级已达上限'].map(shows)).toEqual([false, true]);
});

test('a leap is celebrated, and a refusal said', async () => {
  await train('康来');
  tap('升级');
  await later();
  expect(opened).not.toHaveBeenCalled();
  vi.spyOn(Math, 'random').mockReturnValue(0);
  game.happen((player) => paid(player, 6));
  tap('升级');
  await later();
  expect(opened).toHaveBeenCalledWith('MiracleToastUI');
  game.way.isSlow = true;
  become(1000, { level: 100 });
  tap('升级');
  game.way.arrive();
  await later(0);
  expect(shows('升级失败')).toBe(true);
});

test('skills and halos tell what they do and cost', async () => {
  for (const id of [1020, 1021]) join(id);
  become(1020, { skillExp: 50 });
  await train('甄会说');
  tap('技能');
  expect(['辩才 Lv: 0', '无', '1.25%暴击概率', '5%暴击伤害'].map(shows)).toEqual([true, true, true, true]);
  tap('升级', 0);
  await later();
  tap('升级', -1);
  expect([sent(Action.HERO_SKILL_UPGRADE)]).toEqual([1]);

  tap('光环');
  expect(['全属性增加10%', '解锁3名四大奸臣', '权臣密函(0/1)'].map(shows)).toEqual([true, true, true]);
  tap('升级', -1);
  expect([sent(Action.UPGRADE_HERO_HALO), shows('道具不足')]).toEqual([0, true]);
  game.world.happen(() => receive(game.player, { id: itemID('权臣密函'), count: 1 }));
  expect(shows('权臣密函(1/1)')).toBe(true);
  // Some servers answer before they push the halo's new level.
  pushLate(Response.HERO_GROUP_UPDATE);
  opened.mockImplementationOnce(() => expect(retrieveProxy(GuestProxy).heroGroupUpdateData?.haloLevel).toBe(1));
  tap('升级', -1);
  await later();
  expect([opened.mock.calls, shows('智力属性增加10%')]).toEqual([[['HeroActivityAuraUI']], true]);
});

test('the attributes are told by their sources, as they are now', async () => {
  await train('康来');
  press('属性详情');
  await later();
  expect(['总属性: 32', '武力属性: 8'].map(shows)).toEqual([true, true]);
  become(1000, { pills: { force: 500, intelligence: 0, politics: 0, charm: 0 } });
  expect(['武力属性: 508', '丹丸加成: 500'].map(shows)).toEqual([true, true]);
});

test('a new hero stays for a moment at least, and what waits for him comes last', async () => {
  join(1005);
  const fun = vi.fn<() => void>(() => expect(shows('《追鸡步》Lv1')).toBe(false));
  // The player doesn't have the second hero. The page opens without his data, and closes as usual.
  for (const [times, id] of [1005, 1047].entries()) {
    sendNotification(SceneCommand.SHOW_GUEST_UNLOCK, { id, fun });
    expect(shows('《追鸡步》Lv1')).toBe(id === 1005);
    const { btn } = container.view(pages.GUEST_UNLOCK as PageEntry) as GuestUnlockUI;
    await later(900);
    btn.touch();
    expect(fun).toHaveBeenCalledTimes(times);
    await later(100);
    btn.touch();
    expect(fun).toHaveBeenCalledTimes(times + 1);
  }
});

test('a late answer celebrates nobody else, and what costs experience or items is asked for once', async () => {
  const celebrate = vi.spyOn(LevelUpEffect.prototype, 'play');
  for (const id of [1020, 1021]) join(id);
  become(1020, { skillExp: 50 });
  silver(60);
  game.world.happen(() => receive(game.player, { id: itemID('权臣密函'), count: 1 }));
  await train('康来');
  game.way.isSlow = true;
  tap('升级');
  sendNotification(SceneCommand.CLOSE_GUEST_INFO);
  await later();
  tap('甄会说');
  await later();
  game.way.arrive();
  await later();
  expect(celebrate).not.toHaveBeenCalled();

  for (const [tab, request] of [['技能', Action.HERO_SKILL_UPGRADE] as const, ['光环', Action.UPGRADE_HERO_HALO] as const]) {
    tap(tab);
    tap('升级', -1);
    tap('升级', -1);
    expect(sent(request)).toBe(1);
    game.way.arrive();
    await later();
  }
});

import { beforeEach, expect, test, vi } from 'vitest';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { PropId } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { HBox } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { addRuns } from '../../world/features/home/assets.ts';
import { setRank } from '../../world/features/home/career.ts';
import { count, pay, resources } from '../../world/features/items/purse.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { button, enter, later, press, shows, tap, views } from '../screen.ts';

let game: Played;
beforeEach(async () => {
  game = await played();
  // Prevents the miracles that come by chance.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  await enter(SceneCommand.SHOW_STEWARD);
});

function promote(rank: number): void {
  game.happen((player) => setRank(player, rank));
  sendNotification(SceneCommand.CLOSE_STEWARD);
  sendNotification(SceneCommand.SHOW_STEWARD);
}

test('a quick finger loses no run and asks for no more than there are, on any line; a lost answer locks nothing', async () => {
  const before = count(game.player, resources.coin);
  const hurry = async (): Promise<void> => {
    for (let i = 0; i < 8 && shows('经营'); i++) {
      tap('经营', 0);
      await later(30);
    }
  };
  game.way.isSlow = true;
  tap('经营', 0);
  tap('经营', 0);
  expect([sent(Action.HANDLE_ASSET), shows('经营商产: 5/5')]).toEqual([2, true]);
  game.way.arrive();
  expect(shows('经营商产: 3/5')).toBe(true);

  await hurry();
  expect(sent(Action.HANDLE_ASSET)).toBe(5);
  await game.lose();
  expect([shows('恢复'), shows('经营失败 code = 7')]).toEqual([true, false]);
  game.happen(() => addRuns(game.player, 1, 2));
  await hurry();
  expect(count(game.player, resources.coin) - before).toBe(7 * 208);
});

test('runs that are under way are counted with their price', () => {
  game.happen(() => pay(game.player, { id: resources.grain, count: 1000 - 2 * 208 }));
  game.way.isSlow = true;
  for (let i = 0; i < 2; i++) tap('经营', 2);
  expect(shows('没有足够的粮草')).toBe(false);
  tap('经营', 2);
  expect([shows('没有足够的粮草'), sent(Action.HANDLE_ASSET)]).toEqual([true, 2]);
  game.way.arrive();
  expect(shows('招募士兵: 3/5')).toBe(true);
});

test('nothing is run alone while everything is run at once', async () => {
  promote(10);
  game.way.isSlow = true;
  press('一键经营');
  tap('经营', 0);
  game.way.arrive();
  expect([shows('恢复'), shows('经营失败 code = 7')]).toEqual([true, false]);
});

test('from the tenth rank on one button runs everything; each counter tells its gain, and refusals have their words', async () => {
  for (const rank of [9, 10]) {
    promote(rank);
    expect([shows('*正五品解锁一键征收'), button('一键经营').isShown]).toEqual([rank < 10, rank >= 10]);
  }
  const before = count(game.player, resources.coin);
  press('一键经营');
  await later(900);
  const coin = count(game.player, resources.coin);
  expect([shows(`+${coin - before}`), shows(String(coin))]).toEqual([true, true]);
  press('一键经营');
  expect([shows('次数不足'), sent(Action.ONE_KEY_HANDLE_ASSET)]).toEqual([true, 1]);

  for (const code of [Code.GRAIN_NO_ENOUGH, 99 as Code]) {
    game.happen((player) => addRuns(player, 1, 1));
    game.way.isDeaf = true;
    press('一键经营');
    line().push(Response.STATUS, 'Status', { action: Action.ONE_KEY_HANDLE_ASSET, code });
    await later(350);
  }
  expect(['粮食不足', '一键经营失败 code = 99'].map(shows)).toEqual([true, true]);
});

test('a server may leave out what an asset brings, and count in fractions', () => {
  const { assets } = retrieveProxy(HomeProxy).data!.assetData!;
  for (const asset of assets) asset.incomeType = null;
  line().push(Response.ASSET_DATA, 'AssetData', { assets: [{ id: assets[0]!.id, incomeValue: 123.4 }] });
  line().push(Response.RESOURCE, 'Resource', { coin: 4567.8 });
  expect(['预计收益: 123', '4567'].map(shows)).toEqual([true, true]);
  tap('经营', 0);
  expect(shows('经营商产: 4/5')).toBe(true);
});

test.each([
  ['a list', (gains: object[]) => gains],
  ['names', (gains: object[]) => Object.fromEntries(gains.entries())],
])('the gains of a rich house, told by %s, rise side by side, and none covers the digits of another', async (_, told) => {
  promote(10);
  game.way.isDeaf = true;
  press('一键经营');
  const gains = ['coin', 'grain', 'soldier'].map((Resource) => ({ Resource, Count: 8_191_360, Times: 100 }));
  const desc = JSON.stringify(told(gains));
  line().push(Response.STATUS, 'Status', { action: Action.ONE_KEY_HANDLE_ASSET, code: Code.SUCCESS, desc });
  await later(1000);
  const rows = views(HBox).filter(({ el }) => el.classList.contains('rising'));
  const [silver, grain, soldiers] = rows.map(({ stageArea }) => stageArea);
  expect(silver!.x + silver!.width).toBeLessThan(grain!.x);
  expect(grain!.x + grain!.width).toBeLessThan(soldiers!.x);
});

test('nobody is recruited without grain', () => {
  game.happen(() => pay(game.player, { id: resources.grain, count: 1000 - 207 }));
  tap('经营', 2);
  expect([shows('消耗粮草: 208'), shows('没有足够的粮草'), sent(Action.HANDLE_ASSET)]).toEqual([true, true, 0]);
  game.give(resources.grain, 1);
  tap('经营', 2);
  expect(shows('招募士兵: 4/5')).toBe(true);
});

test('an asset without runs counts down, and a levy token gives it another', async () => {
  game.happen(() => addRuns(game.player, 2, -5));
  await later(2500);
  expect(shows('经营农产: 00:04:58')).toBe(true);
  tap('恢复');
  expect(shows('征收令不足')).toBe(true);

  game.give(PropId.zsl, 4);
  tap('恢复');
  await later();
  tap('确定');
  expect(['征收次数 +1', '经营农产: 1/5'].map(shows)).toEqual([true, true]);
  await later();

  game.give(PropId.zsl, 9);
  tap('经营', 1);
  await later(0);
  tap('恢复');
  await later();
  expect(shows('数量: 1/5')).toBe(true);
});

test.each([
  ['one run', () => tap('经营', 0), Action.HANDLE_ASSET, 1],
  ['all runs at once', () => press('一键经营'), Action.ONE_KEY_HANDLE_ASSET, 2],
] as const)('miracles are told on the page where they happened, and nowhere else: %s', async (_, run, action, banners) => {
  promote(10);
  const miracle = JSON.stringify([{ Resource: 'coin', Count: 10, Times: 3, MiracleTimes: 2 }]);
  const told: unknown[] = [];
  const stop = listen(SceneCommand.SHOW_MIRACLE_TOAST, (miracle) => told.push(miracle));
  for (const isThere of [true, false]) {
    game.way.isDeaf = true;
    run();
    if (!isThere) await enter(SceneCommand.SHOW_STORE);
    line().push(Response.STATUS, 'Status', { action, code: Code.SUCCESS, desc: miracle });
    await later(350);
    expect(told.splice(0)).toEqual(Array.from({ length: isThere ? banners : 0 }, () => ({ id: 1, desc: '经营商产收益+10' })));
  }
  stop();
});

import { expect, onTestFinished, test, vi } from 'vitest';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { PlayMp3Type } from '../../src/app/sound.ts';
import { TradeBuildInfoDialog } from '../../src/contests/trade/TradeBuildInfoDialog.ts';
import { TradeFightResultUI } from '../../src/contests/trade/TradeFightResultUI.ts';
import { TradeFightUI } from '../../src/contests/trade/TradeFightUI.ts';
import { TradeItem } from '../../src/contests/trade/TradeItem.ts';
import { TradeUI } from '../../src/contests/trade/TradeUI.ts';
import { stage } from '../../src/kit/index.ts';
import { listen } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { deeds } from '../../world/deeds.ts';
import { route } from '../../world/features/contests/trade.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { pushLate, sendStatus } from '../net/court.ts';
import { line } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { grow } from './expeditions.ts';

let game: Played;

async function sailTo(place: number, silver?: number): Promise<TradeUI> {
  game = await played((player) => {
    grow(player, silver);
    route(player).place = place;
  });
  await enter(SceneCommand.SHOW_TRADE);
  return view(TradeUI);
}
async function ask(): Promise<void> {
  view(TradeItem).btn.touch();
  await later();
  tap('进行通商');
  await later(0);
}
const closeResult = (): void => view(TradeFightResultUI).shape.touch();
async function trade(): Promise<void> {
  await ask();
  await later(2500);
  closeResult();
}
const current = (): string[] => views(TradeItem).flatMap(({ nameBox, nameLabel }) => (nameBox.visible ? [nameLabel.text] : []));
const boatOf = ({ boat }: TradeUI): number[] => Object.values(boat.toStage(boat.width / 2, boat.height / 2)).map(Math.round);

test.each([
  { silver: 1e12, heaps: [30, 10], tilt: -5, result: '成功通商 1.朝鲜', next: '2.菲律宾' },
  { silver: 1000, heaps: [10, 30], tilt: 5, result: '请官老爷再接再厉哦', next: '1.朝鲜' },
])(
  'with $silver silver the balance ends at $tilt degrees, and the route at $next',
  async ({ silver, heaps, tilt, result, next }) => {
    await sailTo(1, silver);
    let clinks = 0;
    const stop = listen(GameCommand.PLAY_MUSIC, (sound) => (clinks += Number(sound === PlayMp3Type.TradeCoin)));
    await ask();
    const page = view(TradeFightUI);
    expect([page.myCoin.text, page.otherCoin.text]).toEqual([silver > 1e8 ? '银两: 1.00兆' : '银两: 1000', '银两: 5万']);
    await later(2500);
    stop();
    expect([page.leftBalanceBox, page.rightBalanceBox].map(({ children }) => children.length)).toEqual(heaps);
    expect([page.balanceBox.rotation, page.leftIcon.rotation, clinks]).toEqual([tilt, -tilt, 20]);
    expect((tilt < 0 ? page.otherCoin : page.myCoin).text).toBe('银两: 0');
    expect(shows(result)).toBe(true);
    closeResult();
    await later(2000);
    expect([views(TradeFightUI), views(TradeBuildInfoDialog), current()]).toEqual([[], [], [next]]);
  },
);

test('the balance begins with the silver that there was, also where what is left comes behind the answer', async () => {
  await sailTo(1, 1000);
  pushLate(Response.RESOURCE);
  await ask();
  const { myCoin } = view(TradeFightUI);
  expect(myCoin.text).toBe('银两: 1000');
  await later(2500);
  expect(myCoin.text).toBe('银两: 0');
});

test('what the steward has just earned is in the balance, though the player had not heard of it when he began', async () => {
  await sailTo(1, 1000);
  game.way.isSlow = true;
  game.give(resources.coin, 500);
  await ask();
  game.way.arrive();
  await later(0);
  const { myCoin } = view(TradeFightUI);
  expect(myCoin.text).toBe('银两: 1500');
  await later(2500);
  expect(myCoin.text).toBe('银两: 0');
});

test.each([1920, 1500])('on a screen %i high the boat is followed over two sheets without a jump', async (height) => {
  // The test takes some minutes of the client's time. It mustn't run into midnight, when the route begins anew.
  vi.setSystemTime(new Date().setHours(10));
  stage.height = height;
  onTestFinished(() => void stage.set({ height: 1920 }));
  const page = await sailTo(4);
  for (let place = 5; place <= 21; place++) {
    let [x, y] = boatOf(page);
    await trade();
    // The longest way takes less than this.
    for (let ms = 0; ms < 5200; ms += 100) {
      const [nextX, nextY] = boatOf(page);
      expect(Math.hypot(nextX! - x!, nextY! - y!)).toBeLessThan(300);
      [x, y] = [nextX, nextY];
      await later(100);
    }
    const { y: top } = view(TradeItem).nameBox.stageArea;
    expect([current()[0]!.split('.')[0], views(TradeItem).length]).toEqual([`${place}`, ((place - 1) % 10) + 1]);
    expect([top > 200, y! < height, page.locked]).toEqual([true, true, false]);
    expect(page.mapBox.children.length).toBe(place <= 5 ? 3 : 2);
  }
  expect(boatOf(page)).toEqual([365, height - 180]);
});

test('a sailing boat keeps taps from the page, but not midnight from bringing it home', async () => {
  const page = await sailTo(10);
  await trade();
  await later(500);
  press('退出');
  expect(views(TradeUI)).toEqual([page]);
  game.wait(86_400);
  await later(6000);
  expect([current(), boatOf(page), page.mapBox.children.length]).toEqual([['1.朝鲜'], [365, 1740 - 294], 3]);
  press('退出');
  expect(views(TradeUI)).toEqual([]);
});

test('without silver the player is led to the steward', async () => {
  await sailTo(1, 0);
  await ask();
  await later();
  expect(['银两不足', '经营商产可以获得大量银两哦'].map(shows)).toEqual([true, true]);
  expect(views(TradeFightUI)).toEqual([]);
});

test('at the end of the route the boat stays, and the player is told so, not that he is poor', async () => {
  const page = await sailTo(180);
  await trade();
  await later(6000);
  const berth = boatOf(page);
  expect([current(), views(TradeItem).length]).toEqual([[], 10]);
  press('一键通商');
  await later(0);
  expect(shows('今日已与各国通商，明日再来')).toBe(true);
  press('退出');
  await enter(SceneCommand.SHOW_TRADE);
  expect([current(), boatOf(page)]).toEqual([[], berth]);
  game.wait(86_400);
  await later();
  // A place without silver can still be traded with, if it has lost the silver to somebody else.
  line().push(Response.TRADE_DATA, 'Trade.Data', { place: { id: 1, coins: 0 } });
  await later();
  expect(current()).toEqual(['1.朝鲜']);
});

test('a trade whose answer gets lost is paid once, and the boat sails on', async () => {
  await sailTo(1);
  game.way.isSlow = true;
  await ask();
  tap('进行通商');
  await game.lose();
  await later(2000);
  expect([deeds(game.player).tradeWin, views(TradeBuildInfoDialog), current()]).toEqual([1, [], ['2.菲律宾']]);
});

test('a run whose answer gets lost is paid once, and the boat lies where it has led', async () => {
  await sailTo(50);
  await trade();
  await later(6000);
  press('一键通商');
  await later();
  game.way.isSlow = true;
  tap('通商');
  await later();
  const silver = count(game.player, resources.coin);
  await game.lose();
  expect([count(game.player, resources.coin), route(game.player).place, current()[0]]).toEqual([
    silver,
    52,
    expect.stringMatching(/^52\./),
  ]);
  expect(shows('一键通商请求失败')).toBe(false);
});

test.each([
  [Code.ID_MISMATCH, 400],
  // After a success the client waits a while for the outcome, which may come later.
  [Code.SUCCESS, 3400],
])('the answer %i without an outcome is a failure', async (code, ms) => {
  await sailTo(1);
  await trade();
  await later(2000);
  game.way.isSlow = true;
  await ask();
  vi.spyOn(console, 'error').mockReturnValue();
  sendStatus(Action.TRADE, code);
  await later(ms);
  expect([shows('通商请求失败'), views(TradeBuildInfoDialog), views(TradeFightUI)]).toEqual([true, [], []]);
});

test('the fiftieth place opens the one-key trade, which takes what is chosen and never runs into another day', async () => {
  await sailTo(50);
  expect(shows('*单日通关达到50关解锁一键通商')).toBe(true);
  await trade();
  await later(6000);
  const choose = async (): Promise<void> => {
    press('一键通商');
    await later();
    for (const sign of '-++') press(sign);
  };
  await choose();
  expect(shows('54/181')).toBe(true);
  press('关闭');
  await later();
  expect(route(game.player).place).toBe(51);

  await choose();
  tap('通商');
  await later();
  expect(texts()).toContain('成功通商 3个国家，获得以下奖励');
  await later(400);
  closeResult();
  expect(current()[0]).toMatch(/^54\./);
  await later(400);

  await choose();
  game.wait(86_400);
  tap('通商');
  await later();
  expect([shows('一键通商请求失败'), route(game.player).place]).toEqual([true, 1]);
});

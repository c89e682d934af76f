import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { type Item, LotteryActivity } from '../../content/proto/messages.ts';
import { ActivityCommand } from '../../src/activities/ActivityCommand.ts';
import { ActivityProxy } from '../../src/activities/ActivityProxy.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { FestivalLantern } from '../../src/home/screen/FestivalLantern.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { NetProxy } from '../../src/net/NetProxy.ts';
import { count } from '../../world/features/items/purse.ts';
import { activityData, untilDay } from './records.ts';
import { type Played, played } from '../played.ts';
import { later, view } from '../screen.ts';

const { IDLE, RUN } = LotteryActivity.Status;

/** Hands out the record of a login that has a lottery. Returns the lottery's prizes. */
function announce(prizes: number, status: LotteryActivity.Status = RUN): Item[] {
  const rewards: Item[] = Array.from({ length: prizes }, (_, id) => ({ id, count: 1, values: [] }));
  const lottery = { id: 1, status, remainChances: 3, launchInterval: 1000, rewards };
  sendNotification(ActivityCommand.DATA_INIT, activityData({ lotteryActivities: [lottery] }));
  return rewards;
}

let game: Played;
beforeEach(async () => {
  game = await played();
});

test('lanterns rise with their prizes over the map, also while the player is at home, until he leaves for another account', async () => {
  const rewards = announce(100);
  await later(5500);
  expect(rewards).toHaveLength(95);
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  await later(5000);
  expect(rewards).toHaveLength(95);
});

test('after another login they carry the prizes that it has brought, and none rise if it has brought no lottery', async () => {
  const { mapBgBox } = view(HomeUI).map;
  const isDusk = () => mapBgBox.children.some(({ name }) => name === 'mask_zhongqiu');
  const first = announce(10);
  await later(2500);
  const second = announce(10);
  await later(3000);
  expect([first.length, second.length, isDusk()]).toEqual([8, 7, true]);
  sendNotification(ActivityCommand.DATA_INIT, activityData());
  await later(3000);
  expect([second.length, isDusk()]).toEqual([7, false]);
});

test('a lottery that ends while its pictures load sends up nothing', async () => {
  announce(10);
  const rewards = announce(10, IDLE);
  await later(3000);
  expect(rewards).toHaveLength(10);
});

test('a lottery that ends leaves another its lanterns', async () => {
  const rewards = announce(10);
  for (const status of [RUN, IDLE]) {
    const other = { id: 2, status, remainChances: 3, rewards: [] };
    sendNotification(ActivityCommand.DATA_RESP, activityData({ lotteryActivities: [other] }));
    await later(1500);
  }
  expect(rewards).toHaveLength(9);
});

test('a lantern can be caught once, and only high up; a prize that nobody catches comes again', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const claims: unknown[] = [];
  onTestFinished(listen(ActivityCommand.GET_LOTTERY_REWARD, ({ item }) => claims.push(item?.id)));
  const { mapBgBox } = view(HomeUI).map;
  const lanterns = () => mapBgBox.children.filter((child) => child instanceof FestivalLantern);
  announce(2);
  await later(5000);
  const [first] = lanterns();
  first!.touch();
  expect(claims).toEqual([]);
  await later(4000);
  first!.touch();
  first!.touch();
  expect(claims).toEqual([0]);
  await later(20_000);
  expect(lanterns().flatMap(({ item }) => item?.id ?? [])).toEqual([1]);
});

test('a quick finger is shown no more prizes than it has chances', async () => {
  const claims: unknown[] = [];
  onTestFinished(listen(ActivityCommand.GET_LOTTERY_REWARD, (claim) => claims.push(claim)));
  vi.spyOn(Math, 'random').mockReturnValue(0);
  for (const prize of announce(20)) prize.id = 19_900;
  await later(13_000);
  const lanterns = view(HomeUI)
    .map.mapBgBox.children.filter((child) => child instanceof FestivalLantern)
    .slice(0, 4);
  for (const lantern of lanterns) lantern.touch();
  expect([claims.length, lanterns.map(({ item }) => !!item)]).toEqual([3, [true, true, true, false]]);
});

test('on a slow line, too: the push of an earlier catch gives no chance back', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  game.wait(untilDay(game.world, 6));
  await later(13_000);
  const chances = () => retrieveProxy(ActivityProxy).lotteryActivities[0]!.remainChances!;
  const lanterns = view(HomeUI).map.mapBgBox.children.filter((child) => child instanceof FestivalLantern);
  const item = lanterns[0]!.item!;
  while (chances() > 2) sendNotification(ActivityCommand.GET_LOTTERY_REWARD, { activityID: 1, item });
  game.way.delay = () => 300;
  const shown: boolean[] = [];
  // The third lantern is touched when the push for the first has come and the one for the second hasn't.
  for (const lantern of lanterns.slice(0, 3)) {
    lantern.touch();
    shown.push(!!lantern.item);
    await later(350);
  }
  expect([shown, chances()]).toEqual([[true, true, false], 0]);
});

test('a caught prize whose answer gets lost is had once, and the others go on rising', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  game.wait(untilDay(game.world, 6));
  await later(12_000);
  const { mapBgBox } = view(HomeUI).map;
  const bright = () =>
    mapBgBox.children.filter((child): child is FestivalLantern => child instanceof FestivalLantern && child.el.role === 'button');
  const chances = () => retrieveProxy(ActivityProxy).lotteryActivities[0]!.remainChances;
  const before = chances()!;
  const [lantern] = bright();
  const { id, count: number } = lantern!.item!;
  const had = count(game.player, id!);
  game.way.isSlow = true;
  lantern!.touch();
  await game.lose();
  expect([count(game.player, id!), chances()]).toEqual([had + number!, before - 1]);
  await later(12_000);
  const [next] = bright();

  // Some servers answer with the changed record alone, without a status.
  vi.spyOn(NetProxy.prototype, 'receiveStatus').mockReturnValue();
  const told = vi.fn();
  onTestFinished(listen(SceneCommand.SHOW_NORMAL_TOAST, told));
  next!.touch();
  await later(15_000);
  expect([chances(), told.mock.calls]).toEqual([before - 2, []]);
});

import { beforeEach, expect, test } from 'vitest';
import { ActivityProxy } from '../../src/activities/ActivityProxy.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { paid, recharge } from '../../world/features/items/recharge.ts';
import { later, shows, tap } from '../screen.ts';
import { type Played, played } from '../played.ts';

let game: Played;
const charge = (pack: number): void => game.world.happen(() => paid(game.player, pack));

beforeEach(async () => {
  game = await played();
});

test('the way to the next VIP level ends at the highest, and each level tells what it grants', async () => {
  sendNotification(SceneCommand.SHOW_RECHARGE);
  await later(0);
  expect(['VIP0', '0/30', '再充值30元宝，即可解锁VIP1特权'].map(shows)).toEqual([true, true, true]);
  tap('VIP特权');
  const lines = ['红颜生娃概率\u00a0\u00a0+10%', '免费转运次数: 0次', '神迹【天赐元宝】每日次数: 1次', '从六品解锁关卡跳过功能'];
  expect(lines.map(shows)).toEqual([true, true, true, true]);
  charge(1);
  expect(['VIP1', '60/100', '再充值40元宝，即可解锁VIP2特权'].map(shows)).toEqual([true, true, true]);
  game.world.happen(() => void (recharge(game.player).charged = 400_000));
  expect([shows('VIP11'), shows('已满')]).toEqual([true, true]);
});

test("a target that is reached pays once, and one that isn't leads to the recharge", async () => {
  sendNotification(SceneCommand.SHOW_RECHARGE_REWARD);
  await later(0);
  expect(['今日充值满60元宝', '0/60'].map(shows)).toEqual([true, true]);
  expect(shows('领取')).toBe(false);
  charge(1);
  tap('领取');
  expect(shows('领取')).toBe(false);
  await later(400);
  tap('前往充值');
  await later(0);
  expect(shows('当前等级: ')).toBe(true);
});

test('a second claim waits for the answer to the first, whose own rewards rise', async () => {
  const risen: (readonly string[])[] = [];
  listen(SceneCommand.SHOW_SPECIAL_TOAST, ({ text }) => risen.push(text));
  sendNotification(SceneCommand.SHOW_RECHARGE_REWARD);
  await later(0);
  charge(4);
  game.way.isSlow = true;
  tap('领取');
  tap('领取', 1);
  game.way.arrive();
  await later(600);
  const [first, second] = retrieveProxy(ActivityProxy).chargeActivityData[0]!.targets;
  expect([first!.gotten, second!.canGet, !!second!.gotten]).toEqual([true, true, false]);
  expect(risen).toEqual([first!.rewards.map(({ count }) => `+${count}`)]);
});

test('a target stays where a login no longer brings its event, and still leads to the recharge', async () => {
  sendNotification(SceneCommand.SHOW_RECHARGE_REWARD);
  await later(0);
  const activities = retrieveProxy(ActivityProxy);
  activities.initData({ ...activities.data!, chargeActivities: [] });
  tap('前往充值');
  await later(0);
  expect(shows('当前等级: ')).toBe(true);
});

import { beforeEach, expect, test } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Union, UnionConstruction } from '../../content/proto/messages.ts';
import { AllianceExchangeDialog } from '../../src/alliance/exchange/AllianceExchangeDialog.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { builtToday, fellowship } from '../../world/features/alliance/alliances.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, shows, tap, texts, view } from '../screen.ts';
import { ennoble, founder, own, seat } from './fellows.ts';

let game: Played;

beforeEach(async () => {
  game = await played(ennoble);
  const president = founder('盟主甲', game.world);
  game.happen((player) => seat(player, own(president), Union.Job.JOB_MEMBER));
  await enter(SceneCommand.SHOW_ALLIANCE, undefined);
});

async function build(row: number): Promise<void> {
  tap('建设', row);
  await later();
  tap('确定');
  await later();
}

test('a member builds once: the price is confirmed, the row is stamped and its gains rise', async () => {
  await enter(SceneCommand.SHOW_ALLIANCE_BUILD_DIALOG);
  expect([shows('费用: 元宝×50'), shows('效果: 联盟经验+50、联盟财富+50、个人贡献+50')]).toEqual([true, true]);
  await build(3);
  expect([shows('强盟令不足'), sent(Action.CONSTRUCT_UNION)]).toEqual([true, 0]);
  await enter(SceneCommand.CLOSE_ITEM_USE_DIALOG);

  const gold = count(game.player, resources.gold);
  game.way.isSlow = true;
  await build(1);
  tap('建设');
  await later();
  expect([shows('确定'), sent(Action.CONSTRUCT_UNION)]).toEqual([false, 1]);
  game.way.arrive();
  await later(700);
  expect([shows('建设'), shows('已建设'), shows(String(gold - 50)), shows('联盟经验+50')]).toEqual([false, true, true, true]);
});

test('a building whose answer is lost shows after the login, and one too many is refused in its own words', async () => {
  await enter(SceneCommand.SHOW_ALLIANCE_BUILD_DIALOG);
  game.way.isSlow = true;
  await build(0);
  await game.lose();
  expect([shows('建设'), shows('已建设')]).toEqual([false, true]);

  game.wait(86_400);
  await later();
  expect([shows('建设'), shows('已建设')]).toEqual([true, false]);
  game.happen((player) => (builtToday(player).id = UnionConstruction.ID.LOW));
  await build(0);
  expect(shows('建设次数已达上限')).toBe(true);
});

test('contribution buys what is unlocked, to the last point and the last piece, one at a time', async () => {
  game.happen((player) => Object.assign(fellowship(player), { contributions: 120, totalContributions: 500 }));
  await enter(SceneCommand.SHOW_ALLIANCE_EXCHANGE_DIALOG);
  const buy = (index: number): void => view(AllianceExchangeDialog).list.getCell(index)!.btn.touch();
  buy(6);
  expect([shows('2级联盟解锁'), sent(Action.BUY_UNION_STORE_GOOD)]).toEqual([true, 0]);

  game.way.isSlow = true;
  buy(3);
  buy(3);
  game.way.arrive();
  game.way.isSlow = false;
  await later();
  expect(texts()).toEqual(expect.arrayContaining(['个人贡献: 60/500', '+1']));
  await later();
  buy(3);
  await later(400);
  buy(3);
  expect(shows('已无可兑换次数！')).toBe(true);
  buy(0);
  expect([shows('贡献不足'), sent(Action.BUY_UNION_STORE_GOOD), count(game.player, itemID('出战令'))]).toEqual([true, 2, 2]);
});

test('a purchase that is still under way is made once, though the shop has been opened anew', async () => {
  game.happen((player) => Object.assign(fellowship(player), { contributions: 500 }));
  const buy = (): void => view(AllianceExchangeDialog).list.getCell(0)!.btn.touch();
  await enter(SceneCommand.SHOW_ALLIANCE_EXCHANGE_DIALOG);
  game.way.isSlow = true;
  buy();
  await enter(SceneCommand.CLOSE_ALLIANCE_EXCHANGE_DIALOG);
  await enter(SceneCommand.SHOW_ALLIANCE_EXCHANGE_DIALOG);
  buy();
  game.way.arrive();
  await later();
  // The purchase was made before the dialog closed, so the gain isn't shown. But the contribution that is left is up to date.
  expect([sent(Action.BUY_UNION_STORE_GOOD), shows('+1'), shows('个人贡献: 450/0')]).toEqual([1, false, true]);
});

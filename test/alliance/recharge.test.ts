import { expect, test } from 'vitest';
import { allianceChargeTargets, CLAIMS_OF_A_TARGET } from '../../content/config/activityPrizes.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Code, Response, Union } from '../../content/proto/messages.ts';
import { ActivityProxy } from '../../src/activities/ActivityProxy.ts';
import { AllianceRechargeRewardUI } from '../../src/alliance/recharge/AllianceRechargeRewardUI.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Dialog } from '../../src/kit/index.ts';
import { RechargeUI } from '../../src/items/recharge/RechargeUI.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import { did } from '../../world/deeds.ts';
import { idOf } from '../../world/features/alliance/cards.ts';
import { release } from '../../world/features/alliance/membership.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { untilDay } from '../activities/records.ts';
import { pushLate } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { played } from '../played.ts';
import { enter, later, shows, tap, texts, view, views } from '../screen.ts';
import { wait } from '../world/newcomer.ts';
import { ennoble, fellow, founder, official, own, seat } from './fellows.ts';

const claims = (): number => sent(Action.GET_ACTIVITY_REWARDS);

/** Opens the recharge page in an alliance in which so many members have recharged. */
async function withBuyers(number: number) {
  const game = await played(ennoble);
  game.wait(untilDay(game.world, 3));
  const president = founder('盟主甲', game.world);
  game.happen((player) => seat(player, own(president), Union.Job.JOB_MEMBER));
  for (let i = 0; i < number; i++) {
    const { player } = fellow(`盟友${i}`, president, Union.Job.JOB_MEMBER);
    game.happen(() => did(player, 'goldCharged', 60 * (i + 1)));
  }
  await enter(SceneCommand.SHOW_ALLIANCE, undefined);
  await enter(SceneCommand.SHOW_ALLIANCE_RECHARGE_REWARD);
  return game;
}

test('while nobody has recharged the lists say so, and the button leads to the recharge page', async () => {
  await withBuyers(0);
  expect([shows('暂无充值记录'), shows('累计充值人数: 0人'), shows('领取')]).toEqual([true, true, false]);
  pushLate(Response.UNION_CHARGE_ACTIVITY_RECORDS);
  tap('领取记录');
  await later();
  expect([shows('暂无领取记录'), shows(`领取人数: 0/${CLAIMS_OF_A_TARGET}`)]).toEqual([true, true]);
  await enter(SceneCommand.CLOSE_ALLIANCE_RECHARGE_GET_REWARDS_RECORD_DIALOG);
  // On other servers an activity's id may be 0.
  retrieveProxy(ActivityProxy).unionChargeActivityData[0]!.id = 0;
  tap('前往充值');
  await later();
  expect([views(RechargeUI).length, claims()]).toEqual([1, 0]);
});

test('a reached tier is claimed once, stamped and recorded; a lost answer loses nothing', async () => {
  const [first, second] = allianceChargeTargets;
  const game = await withBuyers(second!.score);
  expect(texts().join('|')).toContain(`1.盟友${second!.score - 1}|成员|累计充值${60 * second!.score}元宝`);
  const stamps = () => [0, 1].map((index) => view(AllianceRechargeRewardUI).list.getCell(index)!.stateImg.visible);
  const [id, gain] = [resources.gold, first!.prize['元宝']!];
  const before = count(game.player, id);
  game.way.isSlow = true;
  tap('领取', 0);
  tap('领取', 1);
  game.way.arrive();
  await later(700);
  expect([claims(), stamps(), shows(`+${gain}`), count(game.player, id)]).toEqual([1, [true, false], true, before + gain]);

  tap('领取');
  await game.lose();
  expect(stamps()).toEqual([true, true]);
  tap('领取记录');
  await later();
  expect([shows(`领取人数: 1/${CLAIMS_OF_A_TARGET}`), shows('新来')]).toEqual([true, true]);
});

test('a record of claims whose answer gets lost can be asked for again', async () => {
  const game = await withBuyers(0);
  game.way.isSlow = true;
  tap('领取记录');
  await game.lose();
  expect(shows('暂无领取记录')).toBe(false);
  tap('领取记录');
  await later();
  expect(shows('暂无领取记录')).toBe(true);
});

test('when the activity ends under the open page the steward says so', async () => {
  const game = await withBuyers(0);
  expect(view(AllianceRechargeRewardUI).timeLab.text).toMatch(/^活动倒计时: \d+:\d\d:\d\d$/);
  game.wait(untilDay(game.world, 9));
  await later(1000);
  expect([shows('领取记录'), shows('活动已结束，大人且歇歇脚，静候下一期吧。')]).toEqual([false, true]);
});

test('whoever is expelled over the page finds no trace of it when he leaves the outsiders’ page', async () => {
  const game = await withBuyers(0);
  tap('领取记录');
  await later();
  game.happen((player) => release(own({ player }), player));
  await later();
  await enter(SceneCommand.CLOSE_NO_ALLIANCE);
  await later();
  expect([views(AllianceRechargeRewardUI).length, views(Dialog).length]).toEqual([0, 0]);
});

test('what an alliance has reached stays reached when a buyer is expelled: for who claims it, and in the letter at the end', () => {
  const president = founder('盟主甲');
  const { world } = president;
  wait(president, untilDay(world, 3));
  const buyers = ['乙', '丙', '丁'].map((name) => fellow(name, president, Union.Job.JOB_MEMBER));
  for (const { player } of buyers) world.happen(() => did(player, 'goldCharged', 60));
  president.ask(Action.EXILE_UNION_MEMBER, { memberID: idOf(buyers[0]!.player) });
  const claim = { activityType: 'union_charge', activityID: 1, targetID: 1 };
  expect(president.ask(Action.GET_ACTIVITY_REWARDS, claim).code).toBe(Code.SUCCESS);

  wait(president, untilDay(world, 8));
  const order = itemID('强盟令');
  const gifts = buyers.map((one) => {
    one.ask(Action.GET_ATTACHMENT, { id: one.got(Response.MAIL)!.id! });
    return count(one.player, order);
  });
  expect(gifts).toEqual([0, 1, 1]);
});

test('simulated members leave each real one his claims, to the last day', async () => {
  const me = official('新盟友');
  me.ask(Action.APPLY_FOR_UNION, { unionID: 100_001 });
  wait(me, 6);
  wait(me, untilDay(me.world, 7, 23));
  const [activity] = me.got(Response.ACTIVITY_DATA)!.unionChargeActivities;
  const ready = activity!.targets.filter(({ canGet }) => canGet);
  expect(ready.length).toBeGreaterThan(2);
  for (const { id } of ready) {
    const claim = { activityType: 'union_charge', activityID: 1, targetID: id };
    expect(me.ask(Action.GET_ACTIVITY_REWARDS, claim).code, `tier ${id}`).toBe(Code.SUCCESS);
    me.ask(Action.UNION_CHARGE_ACTIVITY_GET_RECORDS, { activityID: 1, targetID: id });
    expect(me.got(Response.UNION_CHARGE_ACTIVITY_RECORDS)!.records.length).toBeLessThanOrEqual(CLAIMS_OF_A_TARGET);
  }
});

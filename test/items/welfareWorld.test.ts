// @vitest-environment node
import { expect, test } from 'vitest';
import { gifts, vipGifts } from '../../content/config/gift.ts';
import { checkinDays } from '../../content/config/giftCheckin.ts';
import { itemID } from '../../content/config/items/all.ts';
import { shopItems, shopPacks } from '../../content/config/shop.ts';
import { goldPacks } from '../../content/config/shopPayment.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { deedsToday } from '../../world/deeds.ts';
import { setRank } from '../../world/features/home/career.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { count, receive, resources } from '../../world/features/items/purse.ts';
import { paid, recharge } from '../../world/features/items/recharge.ts';
import { wives } from '../../world/features/household/wives.ts';
import { gains, type Newcomer, newcomer, wait } from '../world/newcomer.ts';

const gold = ({ player }: Newcomer): number => count(player, resources.gold);
const pay = ({ world, player }: Newcomer, pack: number): void => world.happen(() => paid(player, pack));
const enrich = ({ world, player }: Newcomer): void =>
  world.happen(() => void receive(player, { id: resources.gold, count: 100_000 }));
/** Seconds until a Monday, two hours after its midnight. */
const untilMonday = ({ player }: Newcomer): number => {
  const now = new Date(player.now * 1000);
  const monday = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 7 - ((now.getDay() + 6) % 7), 2);
  return (monday.getTime() - now.getTime()) / 1000;
};

test('the shop sells as much as it has for a day, to whom it will, at its price', () => {
  const client = newcomer();
  const buy = (id: number, many = 1) => client.ask(Action.GET_STORE_ITEM, { id, count: many });
  const [book, rich] = [shopItems.find(({ perDay }) => perDay > 0)!, shopItems.find(({ vipLevel }) => vipLevel > 0)!];
  expect([buy(999).code, buy(book.id, 0).code, buy(rich.id).code]).toEqual([
    Code.INVALID_ID,
    Code.INVALID_ID,
    Code.VIP_LEVEL_NO_ENOUGH,
  ]);
  expect(buy(book.id, book.perDay).code).toBe(Code.GOLD_NO_ENOUGH);
  enrich(client);
  const before = gold(client);
  expect(buy(book.id, book.perDay - 1)).toEqual({ code: Code.SUCCESS, desc: String(book.id) });
  expect(client.got(Response.STORE_DATA)?.storeItems).toMatchObject([{ id: book.id, buyCount: 1 }]);
  expect([gold(client), count(client.player, book.itemID)]).toEqual([before - book.gold * (book.perDay - 1), book.perDay - 1]);
  expect([buy(book.id, 2).code, buy(book.id).code, buy(book.id).code]).toEqual([
    Code.STORE_ITEM_NO_ENOUGH,
    Code.SUCCESS,
    Code.STORE_ITEM_NO_ENOUGH,
  ]);
  wait(client, 86_400);
  expect(buy(book.id).code).toBe(Code.SUCCESS);
});

test('gift packs are sold from Monday to Sunday evening, and anew in the next week', () => {
  const client = newcomer();
  enrich(client);
  wait(client, untilMonday(client));
  const [pack] = shopPacks;
  const buy = (many: number) => client.ask(Action.GET_STORE_GIFT, { id: pack!.id, count: many }).code;
  expect([buy(pack!.perWeek), buy(1)]).toEqual([Code.SUCCESS, Code.STORE_ITEM_NO_ENOUGH]);
  expect(count(client.player, pack!.items[0]!.id)).toBe(pack!.items[0]!.count * pack!.perWeek);
  wait(client, 6 * 86_400 + 21 * 3600);
  expect(client.got(Response.STORE_DATA)).toMatchObject({ clear: true });
  expect(buy(1)).toBe(Code.INVALID_ID);
  wait(client, 4 * 3600);
  expect(client.got(Response.STORE_DATA)).toMatchObject({ clear: false, storeGifts: shopPacks.map(({ id }) => ({ id })) });
  expect(buy(1)).toBe(Code.SUCCESS);
});

test('each day is signed once, in the order of the calendar', () => {
  const client = newcomer();
  const sign = (day: number) => client.ask(Action.GET_CHECKIN_REWARDS, { day });
  expect(sign(2).code).toBe(Code.INVALID_ID);
  expect(gains(client, Action.GET_CHECKIN_REWARDS, { day: 1 })).toEqual(checkinDays[0]);
  expect(client.got(Response.CHECKIN)).toMatchObject({ todayGotten: true, today: null });
  expect([sign(1).code, sign(2).code]).toEqual([Code.ALREADY_GOTTEN, Code.ALREADY_GOTTEN]);
  wait(client, 3 * 86_400);
  expect(client.got(Response.CHECKIN)).toMatchObject({ todayGotten: false, today: 2 });
  expect(sign(2).code).toBe(Code.SUCCESS);
});

test('the first recharge, the second and the seventh day and each VIP level bring their people and gifts once', () => {
  const client = newcomer();
  const [claim, claimLevel] = [
    (id: 1 | 2 | 3) => client.ask(Action.GIFT_GET, { id }),
    (level: number) => client.ask(Action.GET_VIP_REWARDS, { level }).code,
  ];
  expect([claim(1).code, claim(2).code, claimLevel(2)]).toEqual([Code.NO_DONE, Code.NO_DONE, Code.VIP_LEVEL_NO_ENOUGH]);
  const before = gold(client);
  for (let times = 0; times < 2; times++) pay(client, 2);
  expect(gold(client) - before, 'doubled the first time').toBe(3 * goldPacks[1]!.gold);
  expect(claim(1)).toEqual({ code: Code.SUCCESS, desc: '1' });
  expect(heroes(client.player)).toHaveProperty(String(gifts[1]!.heroID));
  expect(count(client.player, itemID('属性丸'))).toBe(1);
  expect(client.got(Response.GIFT_DATA)?.gifts).toMatchObject([{ id: 1, gotten: true }]);

  expect(claimLevel(2)).toBe(Code.LEVEL_NO_ENOUGH);
  client.world.happen(() => setRank(client.player, 2));
  expect([claimLevel(2), claimLevel(2), claimLevel(99)]).toEqual([Code.SUCCESS, Code.ALREADY_GOTTEN, Code.INVALID_ID]);
  expect(wives(client.player)).toHaveProperty(String(vipGifts[2]!.girlID));

  wait(client, 86_400);
  expect([claim(2).code, claim(2).code, claim(1).code, claim(3).code]).toEqual([
    Code.SUCCESS,
    Code.ALREADY_GOTTEN,
    Code.ALREADY_GOTTEN,
    Code.NO_DONE,
  ]);
  for (let day = 3; day <= 7; day++) wait(client, 86_400);
  expect(claim(3).code).toBe(Code.SUCCESS);
});

test('the wife of the tenth VIP level, which has no present to claim, comes by herself', () => {
  const one = newcomer();
  const isThere = (charged: number): boolean => {
    recharge(one.player).charged = charged;
    pay(one, 1);
    return 2024 in wives(one.player);
  };
  expect([isThere(199_000), isThere(199_990)]).toEqual([false, true]);
});

test("a card's gold waits among the tasks of every day that it lasts, until late on the one that its page names", () => {
  const client = newcomer();
  pay(client, 7);
  pay(client, 7);
  const { monthCard } = client.got(Response.PAYMENT_DATA)!;
  const lastMoment = monthCard!.expireAt! - client.player.now;
  const days = [0, 86_400, lastMoment - 86_400 - 60, 120].map((seconds) => {
    if (seconds) wait(client, seconds);
    return deedsToday(client.player).monthCard;
  });
  expect(days).toEqual([1, 1, 1, undefined]);
  expect(Math.ceil(lastMoment / 86_400), 'with a second card').toBe(60);
});

test('recharging is rewarded by the day and by the month, each target once', () => {
  const client = newcomer();
  const claim = (activityID: number, targetID: number) =>
    client.ask(Action.GET_ACTIVITY_REWARDS, { activityType: 'charge', activityID, targetID });
  wait(client, untilMonday(client) + 14 * 86_400);
  pay(client, 2);
  expect([claim(1, 2).code, claim(1, 9).code, claim(7, 0).code]).toEqual([Code.NO_DONE, Code.INVALID_ID, Code.INVALID_ID]);
  expect([claim(1, 1).code, claim(1, 1).code, claim(3, 0).code]).toEqual([Code.SUCCESS, Code.ALREADY_GOTTEN, Code.SUCCESS]);
  expect(claim(2, 0).desc).toEqual([{ id: resources.gold, c: 30 }]);
  const monthEnds = new Date(client.player.now * 1000);
  monthEnds.setMonth(monthEnds.getMonth() + 1, 1);
  wait(client, (monthEnds.getTime() - client.player.now * 1000) / 1000);
  expect([claim(1, 0).code, claim(2, 0).code, claim(3, 0).code]).toEqual([Code.NO_DONE, Code.NO_DONE, Code.NO_DONE]);
});

// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, type Banquet, BanquetType, Code, Response } from '../../content/proto/messages.ts';
import { HOUR, MINUTE } from '../../world/calendar.ts';
import { deeds } from '../../world/deeds.ts';
import { banquetsFeature } from '../../world/features/gatherings/banquets.ts';
import { house } from '../../world/features/gatherings/feasts.ts';
import { host } from '../../world/features/gatherings/hosts.ts';
import { count, owned, resources } from '../../world/features/items/purse.ts';
import { measure } from '../../world/measures.ts';
import { World } from '../../world/World.ts';
import { type Newcomer, newcomer, wait } from '../world/newcomer.ts';
import { letOthersRise, official, untilStocked } from './company.ts';

const { HOME, OFFICE } = BanquetType.ID;
const MOUSE = 4;

const recordOf = ({ player }: Newcomer) => banquetsFeature.records!.banquetData!(player);
const listedFor = (client: Newcomer) => recordOf(client).banquets!.map(({ id }) => id as number);
const freeSeats = ({ seats }: Banquet) => seats.flatMap(({ id, guestID }) => (guestID ? [] : [id!]));

function hold(client: Newcomer, type: BanquetType.ID = HOME, isPublic = true): number {
  client.ask(Action.HOST_BANQUET, { type, public: isPublic });
  return client.got(Response.HOST_BANQUET_RESULT)!.banquet!.id!;
}
function look(client: Newcomer, banquetID: number): Banquet {
  client.ask(Action.GET_BANQUET_INFO, { banquetID });
  return client.got(Response.BANQUET)!;
}
const attend = (client: Newcomer, banquetID: number, seatID: number, giftID = 1) =>
  client.ask(Action.ATTEND_BANQUET, { banquetID, seatID, giftID }).code;

test('at every hour there are banquets with taken seats and a free one near the door, and nobody hosts or sits twice', () => {
  const me = official('甲');
  for (let step = 0; step < 30; step++) {
    const banquets = listedFor(me).map((id) => look(me, id));
    expect(new Set(banquets.map(({ host }) => host!.Num)).size).toBe(9);
    expect(banquets.filter(({ guestNum }) => guestNum).length).toBeGreaterThan(5);
    expect(Math.max(...banquets.map((each) => freeSeats(each)[0]!))).toBeLessThan(7);
    for (const { host, seats, guestNum } of banquets) {
      expect(new Set([host!.Num, ...seats.flatMap(({ guestID }) => guestID ?? [])]).size).toBe(guestNum! + 1);
    }
    wait(me, 47 * MINUTE);
  }
  expect(house.kept(me.world)).toEqual([]);
});

test('of two who want one seat one gets it, and the other sees that and pays nothing; later guests move on', () => {
  const first = official('甲');
  const second = official('乙', first.world);
  const id = listedFor(first).at(-1)!;
  const [seat] = freeSeats(look(first, id));
  const thanks = first.ask(Action.ATTEND_BANQUET, { banquetID: id, seatID: seat, giftID: 2 }).desc as { id: number; c: number }[];
  expect(thanks).toHaveLength(2);
  expect(thanks.map((item) => count(first.player, item.id))).toEqual(thanks.map(({ c }) => c));
  expect(attend(second, id, seat!, 2)).toBe(Code.BANQUET_SEAT_TAKEN);
  expect(second.got(Response.BANQUET)!.seats[seat! - 1]!.guestName).toBe('甲');
  const after = ({ player }: Newcomer) => [count(player, resources.gold), deeds(player).banquetVisit ?? 0];
  expect([after(first), after(second)]).toEqual([
    [1950, 1],
    [2000, 0],
  ]);
  expect([first, second].map((each) => recordOf(each).remainAttendTimes)).toEqual([2, 3]);

  const before = look(second, id).guestRecords;
  wait(first, 2 * HOUR);
  const { seats, guestRecords, guestNum } = look(second, id);
  expect([seats[seat! - 1]!.guestName, guestRecords.slice(0, before.length)]).toEqual(['甲', before]);
  expect(seats.filter(({ guestID }) => guestID)).toHaveLength(guestNum!);
});

test('what may not be done costs nothing', () => {
  const me = official('甲');
  const { world, player } = me;
  const [ending, visited, other] = listedFor(me) as [number, number, number];
  const own = hold(me);
  attend(me, visited, freeSeats(look(me, visited))[0]!, MOUSE);
  wait(me, look(me, ending).remainTime!);
  const free = (id: number) => freeSeats(look(me, id))[0]!;
  const holdings = () => [{ ...owned(player) }, recordOf(me).remainAttendTimes];
  const before = holdings();

  expect([
    attend(me, ending, 1),
    attend(me, own, free(own)),
    attend(me, visited, free(visited)),
    attend(me, other, 0),
    attend(me, other, 31),
    attend(me, other, free(other), 5),
    attend(me, other, free(other), MOUSE),
    attend(newcomer('丙', world), other, free(other)),
    attend(official('丁', world, 7, 'court2'), own, free(own)),
    me.ask(Action.HOST_BANQUET, { type: HOME }).code,
    me.ask(Action.GET_BANQUET_INFO, { banquetID: ending }).code,
  ]).toEqual([
    Code.USER_NO_BANQUET,
    Code.REACH_LIMIT,
    Code.REACH_LIMIT,
    Code.INVALID_ID,
    Code.INVALID_ID,
    Code.INVALID_ID,
    Code.ITEM_NO_ENOUGH,
    Code.LEVEL_NO_ENOUGH,
    Code.USER_NO_BANQUET,
    Code.REACH_LIMIT,
    Code.USER_NO_BANQUET,
  ]);
  expect(holdings()).toEqual(before);
});

test('three visits a day, and one more for an invitation', () => {
  const me = official('甲');
  const visit = (index: number) => {
    const id = listedFor(me).at(-index)!;
    return attend(me, id, freeSeats(look(me, id))[0]!);
  };
  expect([1, 2, 3, 4].map(visit)).toEqual([Code.SUCCESS, Code.SUCCESS, Code.SUCCESS, Code.NO_ENOUGH]);
  me.world.happen(() => (owned(me.player)[itemID('宴会请柬')] = 1));
  me.ask(Action.USE_ITEM, { itemID: itemID('宴会请柬'), count: 1 });
  expect([4, 5].map(visit)).toEqual([Code.SUCCESS, Code.NO_ENOUGH]);
  wait(me, 24 * HOUR);
  expect(me.got(Response.BANQUET_DATA)!.remainAttendTimes).toBe(3);
});

test('a banquet fills while its host is away, pays once although the world has stopped, and is his until he has seen its end', () => {
  let saved = '';
  const me = official('甲', letOthersRise(new World(undefined, (text) => (saved = text()))));
  me.world.happen(() => (host(me.player).credit = 5));
  const id = hold(me, OFFICE, false);
  const rival = official('乙', me.world);
  expect(listedFor(rival)).toContain(id);
  me.session.close();
  attend(rival, id, 30, MOUSE);
  wait(rival, 1);
  const again = newcomer('甲', me.world);
  expect([look(again, id), look(again, id)].map(({ offlineGuestRecords }) => offlineGuestRecords)).toEqual([[1], []]);
  again.session.close();

  vi.setSystemTime(Date.now() + 5 * HOUR * 1000);
  const back = newcomer('甲', new World(saved, () => {}));
  const { credit } = host(back.player);
  for (let i = 0; i < 3; i++) wait(back, 1);
  const paid = host(back.player).credit - credit;
  expect([credit, recordOf(back).myBanquetID]).toEqual([5, id]);

  const end = look(back, id);
  expect(end).toMatchObject({ isOver: true, remainTime: 0, credit: paid });
  expect(end.guestNum).toBeGreaterThan(18);
  expect(new Set(end.seats.flatMap(({ guestID }) => guestID ?? [])).size).toBe(end.guestNum);
  expect([host(back.player).credit, measure(back.player, 'banquetScore')]).toEqual([5 + paid, Math.max(0, end.score!)]);
  const { myBanquetID, history } = recordOf(back);
  expect([myBanquetID, history!.records]).toMatchObject([0, [{ guestNum: end.guestNum, disturbanceNum: 4, credit: paid }]]);
  expect(history!.enemies!.map(({ userName }) => userName).indexOf('乙')).toBe(3);
  expect(house.kept(back.world)).toEqual([]);
});

test('whoever lets a mouse loose can be found at his own banquet; a private one is found by its number alone', () => {
  const me = official('甲');
  const friend = official('乙', me.world);
  hold(me);
  const hidden = hold(friend, HOME, false);
  wait(me, 2 * HOUR);
  const [enemy] = recordOf(me).history!.enemies!;
  expect(look(me, enemy!.banquetID as number).host!.Num).toBe(enemy!.userNum);
  expect(recordOf(friend).history!.enemies).toEqual([]);

  expect(listedFor(me)).not.toContain(hidden);
  const search = (userNum: string) => me.ask(Action.SEARCH_BANQUET, { userNum }).code;
  expect(['1', official('丙', me.world).player.num, friend.player.num].map(search)).toEqual([
    Code.USER_NOT_FOUND,
    Code.USER_NO_BANQUET,
    Code.SUCCESS,
  ]);
  expect(me.got(Response.SEARCH_BANQUET_RESULT)!.banquet!.id).toBe(hidden);
});

test('the shop sells what is on its shelves for credit, and has new goods for gold or in time', () => {
  const me = official('甲');
  const { player, world } = me;
  wait(me, untilStocked(world));
  const goods = () => recordOf(me).store!.goods!;
  const buy = (goodID = goods()[0]!.id as number) => me.ask(Action.BUY_BANQUET_CREDIT_GOOD, { goodID }).code;
  const { id, itemID: item, needCredit, remainBuyTimes } = goods()[0] as Record<string, number>;
  const had = count(player, item!);
  expect([buy(), buy(10)]).toEqual([Code.NO_ENOUGH, Code.INVALID_ID]);

  world.happen(() => (host(player).credit = 10 * needCredit!));
  for (let i = 0; i < remainBuyTimes!; i++) buy();
  expect([buy(), count(player, item!) - had]).toEqual([Code.NO_BUY_COUNT, remainBuyTimes]);
  expect(host(player).credit).toBe((10 - remainBuyTimes!) * needCredit!);

  const shelves = new Set([JSON.stringify(goods())]);
  const renewals = Array.from({ length: 6 }, () => {
    const { code } = me.ask(Action.REFRESH_BANQUET_CREDIT_STORE);
    shelves.add(JSON.stringify(goods()));
    return code;
  });
  expect([renewals.at(-1), count(player, resources.gold), shelves.size]).toEqual([Code.REACH_LIMIT, 1900, 6]);
  buy();
  wait(me, 6 * HOUR);
  // The old good can't be bought any more, and the request doesn't buy the one in its place.
  expect(buy(id)).toBe(Code.INVALID_ID);
  expect([shelves.has(JSON.stringify(goods())), goods().every((good) => good.remainBuyTimes)]).toEqual([false, true]);
});

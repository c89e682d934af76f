// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { DAY, HOUR, isWithin, opening, turnOf, worldDay } from '../../world/calendar.ts';
import { occasions } from '../../world/chance.ts';
import { measure } from '../../world/measures.ts';
import { peopleOf } from '../../world/people/people.ts';
import { heroesOf, infoOf, type Somebody } from '../../world/people/somebody.ts';
import { rankingList, rankOf } from '../../world/ranking.ts';
import { sum } from '../../world/sum.ts';
import { newcomer, wait } from './newcomer.ts';

test('the others begin with the world and grow with it, never backwards, and their order changes', () => {
  const client = newcomer();
  const highest = () => Math.max(...peopleOf(client.player).map(({ rank }) => rank));
  const leaders = () => rankingList(client.player, (one) => measure(one, 'yamenScore')).users.map(({ info }) => info.name);
  const [first, order] = [highest(), leaders()];
  expect(first).toBeLessThan(8);

  const person = peopleOf(client.player)[30]!;
  for (const what of ['power', 'campaign', 'careerLevel', 'intimacy', 'coinSpent', 'login'] as const) {
    const way = Array.from({ length: 500 }, (_, step) => measure(person.at(client.world.now + step * HOUR), what));
    expect(way, what).toEqual(way.toSorted((a, b) => a - b));
    expect(way.at(-1), what).toBeGreaterThan(way[0]!);
  }

  wait(client, DAY);
  expect(leaders()).not.toEqual(order);
  wait(client, 400 * DAY);
  expect([highest(), peopleOf(client.player)[0]!.chapter]).toEqual([18, 140]);
});

test.each([0, 30, 900])("on day %i everybody's card and heroes add up to his power", (day) => {
  const client = newcomer();
  wait(client, day * DAY);
  for (const one of [client.player, ...peopleOf(client.player)]) {
    const power = measure(one, 'power');
    expect(sum(infoOf(one).attrs!.map(({ value }) => value!))).toBe(power);
    expect(sum(heroesOf(one).map(({ attack }) => attack))).toBe(power);
    expect(heroesOf(one).every(({ level, status }) => level >= 1 && status >= 0)).toBe(true);
  }
});

test('a number finds a simulated player as it finds a real one', () => {
  const client = newcomer();
  const other = newcomer('邻居', client.world);
  const person = peopleOf(client.player)[7]!;
  const names = [other.player.num, person.num].map((userNum) => {
    client.ask(Action.GET_USER_INFO, { userNum });
    return client.got(Response.USER_INFO)?.name;
  });
  expect(names).toEqual(['邻居', person.name]);
  expect(client.ask(Action.GET_USER_INFO, { userNum: '12' }).code).toBe(Code.USER_NOT_FOUND);
});

test('a ranking leaves out who has no score, and tells the own score also beyond its last place', () => {
  const { player } = newcomer();
  const score = (one: Somebody) => (one.num === player.num ? 5 : Number(one.num) % 2 ? 0 : 9);
  expect(rankingList(player, score, { places: 500 })).toMatchObject({ users: { length: 101 }, myRank: 101 });
  expect(rankingList(player, score)).toMatchObject({ users: { length: 100 }, myRank: 0, myScore: 5 });
  expect([rankOf(player, score), rankOf(player, () => 0)]).toEqual([101, 0]);
});

test('occasions are the same whether one asks each second or once', () => {
  const from = 1_000_000.5;
  const times = (start: number, until: number) => occasions('guests', 60, { from: start, until }).map(({ time }) => time);
  const stepwise = Array.from({ length: HOUR }, (_, second) => times(from + second, from + second + 1)).flat();
  expect(stepwise).toEqual(times(from, from + HOUR));
  expect(Math.abs(stepwise.length - 60)).toBeLessThan(2);
});

test.each([
  ['11:59', '11T12:00', false],
  ['12:00', '11T12:00', true],
  ['14:30', '12T12:00', false],
])('at %s the opening from noon to half past two is that of the %s', (time, start, isOpen) => {
  const now = new Date(`2026-03-11T${time}`).getTime() / 1000;
  const span = opening({ startTime: { hour: 12, minute: 0 }, endTime: { hour: 14, minute: 30 } }, now);
  expect([span.from, isWithin(span, now)]).toEqual([new Date(`2026-03-${start}`).getTime() / 1000, isOpen]);
});

test("a season is counted from the world's first day, and comes again", () => {
  vi.setSystemTime(new Date('2026-03-11T23:00'));
  const client = newcomer();
  const days = Array.from({ length: 7 }, () => {
    const turn = turnOf(client.world, { first: 1, days: 2, every: 4 });
    const day = [worldDay(client.world), turn?.round, !!turn && isWithin(turn, client.world.now)];
    wait(client, DAY);
    return day.join();
  });
  expect(days).toEqual(['0,,false', '1,0,true', '2,0,true', '3,0,false', '4,0,false', '5,1,true', '6,1,true']);
});

import { expect, onTestFinished, test } from 'vitest';
import { itemID, type ItemName } from '../../content/config/items/all.ts';
import { Action, type ActivityData, BanquetType, Code, Response, Union } from '../../content/proto/messages.ts';
import { updateAFromB } from '../../src/app/merge.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { did } from '../../world/deeds.ts';
import { allianceOf, alliancesOf, fellowship, presidentOf, seatOf } from '../../world/features/alliance/alliances.ts';
import { admit, release } from '../../world/features/alliance/membership.ts';
import { marchTo } from '../../world/features/campaign/campaign.ts';
import { calendar, type Turn } from '../../world/features/activities/turns.ts';
import { changeScore } from '../../world/features/contests/yamen/facts.ts';
import { banquetsFeature } from '../../world/features/gatherings/banquets.ts';
import { heroes, improveHero } from '../../world/features/heroes/heroes.ts';
import { activityLeftovers } from '../../world/features/home/letters.ts';
import { count, owned, receive } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { official } from '../gatherings/company.ts';
import { newAccount, type Newcomer, newcomer, wait } from '../world/newcomer.ts';
import { untilDay } from './records.ts';

const [USER, UNION] = [1, 2] as const;
const goTo = (one: Newcomer, day: number, hour = 10): void => wait(one, untilDay(one.world, day, hour));
const give = ({ world, player }: Newcomer, item: ItemName, amount: number) =>
  world.happen(() => receive(player, { id: itemID(item), count: amount }));
const has = ({ player }: Newcomer, item: ItemName): number => count(player, itemID(item));
const claim = (one: Newcomer, activityType: string, activityID: number, targetID: number, specialRewardID = 0) =>
  one.ask(Action.GET_ACTIVITY_REWARDS, { activityType, activityID, targetID, specialRewardID }).code;
const claimRank = (one: Newcomer, activityType: string, activityID: number, type: 1 | 2) =>
  one.ask(Action.ACTIVITY_RANKING_LIST_GET_REWARD, { activityType, activityID, type });
function ranking(one: Newcomer, activityType: string, activityID: number, type: 1 | 2 = USER) {
  one.ask(Action.GET_ACTIVITY_RANKING_LIST, { activityType, activityID, type });
  return one.got(Response.ACTIVITY_RANKING_LIST)!;
}
const join = ({ world, player }: Newcomer) => world.happen(() => admit(alliancesOf(player)[0]!, player));

test('a client that stays for eight weeks meets every activity, never too many at once, and sees each one go', () => {
  const one = newcomer();
  join(one);
  one.ask(Action.LOGIN, { token: newAccount(one.world, '新来').token });
  const held = one.got(Response.GAME)!.home!.activityData!;
  const lists = Object.keys(held) as (keyof ActivityData)[];
  const alive = () => lists.flatMap((list) => held[list].flatMap(({ type, id, info }) => (info?.isDead ? [] : `${type} ${id}`)));
  const days = Array.from({ length: 56 }, (_, day) => {
    goTo(one, day);
    updateAFromB(held, one.got(Response.ACTIVITY_DATA) ?? {});
    return alive().filter((name) => !/^charge [123]/.test(name));
  });
  const buttons = (names: string[]) =>
    new Set(names.flatMap((name) => /^(store|hero) \d|time|rank|^charge/.exec(name)?.[0] ?? [])).size;
  expect(days[0]!.every((name) => name.startsWith('time'))).toBe(true);
  expect(Math.max(...days.map(buttons))).toBeLessThanOrEqual(4);
  expect(days.slice(0, 14).flat()).toEqual(
    expect.arrayContaining(
      'rank 1,union_rank 1,store 2,store 5,store 7,store 9,hero 1,hero 2,charge 4,charge 5,lottery 1,lottery 2,union_charge 1'.split(
        ',',
      ),
    ),
  );
  const ever = [...new Set(days.flat())];
  expect(['time', 'rank', 'union_rank'].map((type) => ever.filter((name) => name.startsWith(type)).length)).toEqual([27, 8, 4]);
  expect(days[13]).toEqual(['hero 2']);
});

test('a target counts only what is done while it runs, pays once, and starts anew in its next turn', () => {
  const one = newcomer();
  const business = (times: number) => one.world.happen(() => did(one.player, 'business', times));
  business(19);
  expect(claim(one, 'time', 8, 0)).toBe(Code.NO_DONE);
  business(31);
  expect([claim(one, 'time', 8, 0), claim(one, 'time', 8, 0), claim(one, 'time', 8, 7)]).toEqual([
    Code.SUCCESS,
    Code.ALREADY_GOTTEN,
    Code.INVALID_ID,
  ]);
  expect(has(one, '元宝')).toBe(110);
  goTo(one, 7);
  business(500);
  expect([claim(one, 'time', 8, 1), claim(one, 'time', 8, 2)]).toEqual([Code.SUCCESS, Code.NO_DONE]);
  goTo(one, 8);
  expect(claim(one, 'time', 8, 1)).toBe(Code.ACTIVITY_END);
  goTo(one, 56);
  expect(claim(one, 'time', 8, 0)).toBe(Code.NO_DONE);
  business(20);
  expect(claim(one, 'time', 8, 0)).toBe(Code.SUCCESS);
});

test('a race is about the rise within its days: its ranks stand at the end, and only then does it pay, by band and once', () => {
  const one = newcomer();
  const grow = (force: number) =>
    one.world.happen(() => improveHero(one.player, Number(Object.keys(heroes(one.player))[0]), '武力', force));
  grow(5000);
  goTo(one, 9);
  expect(ranking(one, 'rank', 4).userRank).toMatchObject({ myRank: 0, myScore: 0 });
  const third = ranking(one, 'rank', 4).userRank!.users[2]!.score!;
  grow(third + 1);
  expect(ranking(one, 'rank', 4).userRank).toMatchObject({ myRank: 3, myScore: third + 1 });
  expect(claimRank(one, 'rank', 4, USER).code).toBe(Code.NO_DONE);
  goTo(one, 10, 1);
  const final = ranking(one, 'rank', 4).userRank!;
  expect(final.myRank).toBeGreaterThan(3);
  grow(10 ** 9);
  goTo(one, 10, 23);
  expect(ranking(one, 'rank', 4).userRank!.users.map(({ score }) => score)).toEqual(final.users.map(({ score }) => score));
  expect(claimRank(one, 'rank', 4, UNION).code).toBe(Code.INVALID_ID);
  expect(claimRank(one, 'rank', 4, USER).desc).toContainEqual({ id: itemID('银宝箱'), c: 1 });
  expect(claimRank(one, 'rank', 4, USER).code).toBe(Code.ALREADY_GOTTEN);
});

test("a race's winner gets the robe that its page shows, and may go by its title", () => {
  const one = newcomer();
  goTo(one, 1);
  const robe = one.got(Response.ACTIVITY_DATA)!.rankActivities.find(({ id }) => id === 1)!.rankRewards[0]!.items[0]!.id;
  const wear = () => one.ask(Action.HANDLE_CLOTH, { itemID: robe, wear: true }).code;
  one.world.happen(() => did(one.player, 'coinSpent', 10 ** 9));
  goTo(one, 4);
  expect([wear(), claimRank(one, 'rank', 1, USER).code, wear()]).toEqual([Code.ITEM_NO_ENOUGH, Code.SUCCESS, Code.SUCCESS]);
  expect(one.got(Response.CAREER)!.titleID).toBeGreaterThan(0);
});

test('the campaign race shows where everybody stood at its end, and a rank beyond its rows', () => {
  const one = newcomer();
  goTo(one, 1);
  one.world.happen(() => marchTo(one.player, 1, 3, 1));
  goTo(one, 4);
  one.world.happen(() => marchTo(one.player, 60, 1, 1));
  const { users, myRank, myStageInfo } = ranking(one, 'rank', 2).userRank!;
  expect(myStageInfo).toMatchObject({ chapterID: 1, sectionID: 3 });
  expect(myRank).toBeGreaterThan(users.length);
});

test.each([
  ['while the event goes on', 22],
  ['before and after midnight', 21],
  ['when the world stands still until the event is over', 24],
])('a host who is away has the same score: his banquet ends %s', (_, day) => {
  const me = official('甲');
  goTo(me, day, day === 21 ? 22 : 20);
  me.ask(Action.HOST_BANQUET, { type: BanquetType.ID.OFFICE, public: true });
  me.session.close();
  if (day < 24) wait(me, 5 * HOUR);
  goTo(me, 25);
  const back = newcomer('甲', me.world);
  const { score } = banquetsFeature.records!.banquetData!(back.player).history!.records![0] as { score: number };
  expect(score).toBeGreaterThan(0);
  expect(ranking(back, 'rank', 10).userRank!.myScore).toBe(score);
});

test('what others do to him counts for who is away, too', () => {
  const one = newcomer();
  goTo(one, 21);
  one.session.close();
  one.world.happen(() => changeScore(one.player, 50));
  goTo(one, 21, 11);
  goTo(one, 24);
  expect(ranking(newcomer('新来', one.world), 'rank', 7).userRank!.myScore).toBe(50);
});

test("an alliance's result stands at the end: who was in it has a part, whoever leaves, joins or hands on the seal later", () => {
  const first = newcomer();
  const [second, late] = [newcomer('二人', first.world), newcomer('迟到', first.world)];
  const lead = ({ player }: Newcomer) =>
    first.world.happen(() => {
      presidentOf(allianceOf(player)!).job = Union.Job.JOB_MEMBER;
      seatOf(allianceOf(player)!, player.num)!.job = Union.Job.JOB_PRESIDENT;
    });
  [first, second].forEach(join);
  goTo(first, 4);
  first.world.happen(() => (fellowship(first.player).totalContributions += 5000));
  lead(first);
  goTo(first, 5);
  const final = ranking(first, 'union_rank', 1, UNION);
  expect(claimRank(late, 'union_rank', 1, UNION).code).toBe(Code.NO_DONE);
  join(late);
  expect(claimRank(late, 'union_rank', 1, UNION).code).toBe(Code.UNION_REWARD_TIME_ERR);
  expect(ranking(late, 'union_rank', 1, UNION).unionRank).toEqual({ ...final.unionRank, myRank: 0 });
  expect(final.myUnionUserRank!.users.reduce((sum, { score }) => sum + score!, 0)).toBe(final.unionRank!.myScore);

  lead(second);
  first.world.happen(() => release(allianceOf(first.player)!, first.player));
  expect(ranking(second, 'union_rank', 1, UNION).unionRank).toEqual(final.unionRank);
  const [president, member] = [first, second].map((one) => claimRank(one, 'union_rank', 1, UNION));
  expect([president!.code, member!.code]).toEqual([Code.SUCCESS, Code.SUCCESS]);
  expect(president!.desc).not.toEqual(member!.desc);
});

test('a store event sells its tools, takes throws in its hours only, and tells when they end', () => {
  const one = newcomer();
  const buy = (item: ItemName) => one.ask(Action.STORE_ACTIVITY_BUY_ITEM, { activityID: 2, itemID: itemID(item) }).code;
  const use = (item: ItemName) => one.ask(Action.STORE_ACTIVITY_USE_ITEM, { activityID: 2, itemID: itemID(item) }).code;
  const exchange = (id: number) => one.ask(Action.BUY_ACTIVITY_CREDIT_ITEM, { activityType: 'store', activityID: 2, id }).code;
  const pushed = () => one.got(Response.ACTIVITY_DATA)!.storeActivities[0]!;
  goTo(one, 1);
  expect([buy('热馒头'), buy('高头大马'), buy('朴刀'), use('铜锣')]).toEqual([
    Code.COIN_NO_ENOUGH,
    Code.INVALID_ID,
    Code.INVALID_ID,
    Code.ITEM_NO_ENOUGH,
  ]);
  give(one, '银两', 10 ** 6);
  expect(Array.from({ length: 21 }, () => buy('热馒头')).slice(-2)).toEqual([Code.SUCCESS, Code.NO_BUY_COUNT]);
  const before = { ...owned(one.player) };
  expect([use('热馒头'), exchange(1), use('热馒头')]).toEqual([Code.SUCCESS, Code.NO_ENOUGH, Code.SUCCESS]);
  const { storeActivity, reward } = one.got(Response.STORE_ACTIVITY_USE_ITEM_RESULT)!;
  expect(count(one.player, reward!.id!)).toBeGreaterThan(before[reward!.id!] ?? 0);
  expect([storeActivity!.credit, storeActivity!.news[0]!.userName]).toEqual([20, '新来']);
  expect([exchange(1), pushed().credit, ranking(one, 'store', 2).userRank!.myScore]).toEqual([Code.SUCCESS, 0, 20]);

  // A player who buys 60 gold five times gets one of the best tools.
  for (let pack = 0; pack < 5; pack++) one.world.happen(() => paid(one.player, 1));
  expect(has(one, '高头大马')).toBe(1);

  goTo(one, 1, 22);
  expect([pushed().activeRemainTime! / HOUR, use('热馒头')]).toEqual([expect.closeTo(9), Code.ACTIVITY_NOT_ACTIVE]);
  goTo(one, 3);
  expect([pushed().info!.remainTime, use('热馒头'), buy('铜锣')]).toEqual([0, Code.ACTIVITY_END, Code.ACTIVITY_END]);
});

test('credit that is left when its store event goes is spent at the next one', () => {
  const one = newcomer();
  const exchange = (activityID: number) =>
    one.ask(Action.BUY_ACTIVITY_CREDIT_ITEM, { activityType: 'store', activityID, id: 1 }).code;
  goTo(one, 1);
  give(one, '热馒头', 7);
  for (let time = 0; time < 7; time++) one.ask(Action.STORE_ACTIVITY_USE_ITEM, { activityID: 2, itemID: itemID('热馒头') });
  expect([exchange(2), exchange(2)]).toEqual([Code.SUCCESS, Code.SUCCESS]);
  // By then the first event has gone, and the next one runs.
  goTo(one, 4);
  one.ask(Action.STORE_ACTIVITY_GET_INFO, { activityID: 5 });
  expect(one.got(Response.STORE_ACTIVITY)!).toMatchObject({ credit: 30, userRank: { myScore: 0 } });
  expect([exchange(5), exchange(5)]).toEqual([Code.SUCCESS, Code.NO_ENOUGH]);
});

test.each([
  ['on other days', (rows: unknown[][], at: number) => (rows[at] = rows[at]!.with(1, 5))],
  ['no longer', (rows: unknown[][], at: number) => rows.splice(at, 1)],
])('a store event that has begun goes on as announced, though a new version holds it %s', (_, change) => {
  const rows = calendar as unknown as unknown[][];
  const before = [...rows];
  onTestFinished(() => void rows.splice(0, Infinity, ...before));
  const one = newcomer();
  const lookAt = () => {
    one.ask(Action.STORE_ACTIVITY_GET_INFO, { activityID: 5 });
    return one.got(Response.STORE_ACTIVITY)!;
  };
  goTo(one, 4);
  give(one, '朴刀', 3);
  for (let time = 0; time < 3; time++) one.ask(Action.STORE_ACTIVITY_USE_ITEM, { activityID: 5, itemID: itemID('朴刀') });
  const { info } = lookAt();

  change(
    rows,
    rows.findIndex(([type, first]) => type === 'store' && first === 4),
  );
  goTo(one, 5);
  expect(lookAt()).toMatchObject({ credit: 30, userRank: { myScore: 30 }, info: { endTime: info!.endTime } });
  goTo(one, 8);
  one.ask(Action.STORE_ACTIVITY_GET_INFO, { activityID: 7 });
  expect(one.got(Response.STORE_ACTIVITY)!).toMatchObject({ credit: 30, userRank: { myScore: 0 } });
});

test("a festival's special reward is one of those offered, and what is left unclaimed leaves no dot", () => {
  const one = newcomer();
  goTo(one, 6);
  one.world.happen(() => paid(one.player, 2));
  expect([claim(one, 'charge', 4, 1, 2), claim(one, 'charge', 4, 1, 1)]).toEqual([Code.INVALID_ID, Code.SUCCESS]);
  expect([has(one, '招贤榜'), has(one, '巾帼帖')]).toEqual([0, 3]);
  goTo(one, 10);
  const festival = one.got(Response.ACTIVITY_DATA)!.chargeActivities.find(({ id }) => id === 4)!;
  expect([festival.info!.isDead, festival.targets[0]!.canGet]).toEqual([true, false]);
});

test('a lantern brings what the world says it carries, ten times a day', () => {
  const one = newcomer();
  const open = (item: ItemName) =>
    one.ask(Action.GET_LOTTERY_ACTIVITY_REWARD, { activityID: 1, item: { id: itemID(item), count: 9999 } }).code;
  expect(open('元宝')).toBe(Code.INVALID_ID);
  goTo(one, 6);
  expect(open('龙纹宝箱')).toBe(Code.INVALID_ID);
  expect(Array.from({ length: 11 }, () => open('元宝')).slice(-2)).toEqual([Code.SUCCESS, Code.REACH_LIMIT]);
  expect(has(one, '元宝')).toBe(200);
  wait(one, DAY);
  expect(open('元宝')).toBe(Code.SUCCESS);
});

test("an alliance's recharging counts its buyers, and tells who has taken a reward", () => {
  const one = newcomer();
  goTo(one, 3, 0);
  expect(claim(one, 'union_charge', 1, 0)).toBe(Code.UNION_NOT_FOUND);
  join(one);
  expect(claim(one, 'union_charge', 1, 0)).toBe(Code.NO_DONE);
  one.world.happen(() => paid(one.player, 2));
  expect(one.got(Response.ACTIVITY_DATA)!.unionChargeActivities[0]).toMatchObject({
    progress: 1,
    chargeMembers: [{ name: '新来', score: 300 }],
  });
  expect([claim(one, 'union_charge', 1, 0), claim(one, 'union_charge', 1, 0)]).toEqual([Code.SUCCESS, Code.ALREADY_GOTTEN]);
  goTo(one, 7);
  one.ask(Action.UNION_CHARGE_ACTIVITY_GET_RECORDS, { activityID: 1, targetID: 0 });
  const { records } = one.got(Response.UNION_CHARGE_ACTIVITY_RECORDS)!;
  expect([records[0]!.name, records.length > 3, claim(one, 'union_charge', 1, 2)]).toEqual(['新来', true, Code.SUCCESS]);
});

test('an alliance that wins a race while the world stands still shares its prizes with who was away', () => {
  const one = newcomer();
  join(one);
  goTo(one, 1);
  goTo(one, 12);
  one.ask(Action.LOGIN, { token: newAccount(one.world, '新来').token });
  const { id } = one.got(Response.GAME)!.misc!.mails.find(({ title }) => title === activityLeftovers([]).title)!;
  one.ask(Action.GET_MAIL_CONTENT, { id: id! });
  expect(one.got(Response.MAIL_CONTENT)!.text).toContain('联盟势力冲榜');
});

test('what an alliance has won is paid once, also when the clock is set back over the midnight at which it went', () => {
  const one = newcomer();
  join(one);
  for (const [day, collect] of [
    [4, () => claimRank(one, 'store', 2, UNION).code],
    [8, () => claim(one, 'union_charge', 1, 0)],
  ] as const) {
    goTo(one, day - 1, 23);
    expect(collect()).toBe(Code.SUCCESS);
    goTo(one, day, 1);
    wait(one, -2 * HOUR);
    expect(collect()).toBe(Code.ACTIVITY_END);
  }
});

test('what was won and never fetched comes by letter when its page goes, also to who was away', () => {
  const one = newcomer();
  const other = newcomer('二人', one.world);
  goTo(one, 1);
  one.world.happen(() => {
    did(one.player, 'business', 50);
    did(one.player, 'coinSpent', 10 ** 9);
  });
  expect(claim(one, 'time', 8, 0)).toBe(Code.SUCCESS);
  const fetched = has(one, '元宝');
  one.session.close();
  goTo(other, 9);
  join(one);
  goTo(other, 12);

  one.ask(Action.LOGIN, { token: newAccount(one.world, '新来').token });
  const mails = one.got(Response.GAME)!.misc!.mails.filter(({ title }) => title === activityLeftovers([]).title);
  const told = mails.toReversed().map(({ id }) => {
    one.ask(Action.GET_MAIL_CONTENT, { id: id! });
    const { text } = one.got(Response.MAIL_CONTENT)!;
    expect(one.ask(Action.GET_ATTACHMENT, { id: id! }).code).toBe(Code.SUCCESS);
    return text!.split('\n\n')[1]!.split('\n');
  });
  expect(told).toEqual([['银两消耗冲榜', '限时经营商产', '限时银两消耗'], ['联盟势力冲榜']]);
  // The letters bring the prize for the race, the last reward of the first target activity (10 gold), and all seven of the second
  // (320).
  expect([has(one, '龙纹宝箱'), has(one, '元宝') - fetched]).toEqual([1, 10 + 320]);
});

test('an event that has left the tables while it ran is over, and keeps no letter of the others from coming', () => {
  const one = newcomer();
  goTo(one, 1);
  const page = one.world.facts['activityTurns'] as { turns: Turn[] };
  const [left] = page.turns.filter(({ type }) => type === 'time');
  one.world.facts['activityTurns'] = { ...page, turns: [{ ...left!, id: 99 }, ...page.turns] };
  one.world.happen(() => did(one.player, 'business', 50));
  expect(claim(one, 'time', 99, 0)).toBe(Code.INVALID_ID);
  goTo(one, 9);
  one.ask(Action.LOGIN, { token: newAccount(one.world, '新来').token });
  const { misc } = one.got(Response.GAME)!;
  expect(misc!.mails.some(({ title }) => title === activityLeftovers([]).title)).toBe(true);
});

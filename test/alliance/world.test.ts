import { expect, test } from 'vitest';
import { allianceRank } from '../../content/config/doors.ts';
import {
  Action,
  Channel,
  Code,
  OpenUnionDungeon,
  Response,
  Union,
  type UnionData,
  UnionDungeon,
  UnionNews,
} from '../../content/proto/messages.ts';
import { DAY, HOUR, MINUTE } from '../../world/calendar.ts';
import { endOfDay } from '../../world/facts.ts';
import { allianceOf, alliancesOf, fellowship, freeSeats, jobOf } from '../../world/features/alliance/alliances.ts';
import { outline } from '../../world/features/alliance/cards.ts';
import { admit } from '../../world/features/alliance/membership.ts';
import { NO_RIGHT } from '../../world/features/alliance/rights.ts';
import { contribute } from '../../world/features/alliance/works.ts';
import { heroes, improveHero } from '../../world/features/heroes/heroes.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { measure } from '../../world/measures.ts';
import { peopleOf } from '../../world/people/people.ts';
import { infoOf, somebody } from '../../world/people/somebody.ts';
import { type Client, newcomer, wait } from '../world/newcomer.ts';
import { fellow, founder, official, own, seat } from './fellows.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;
const { FORTUNE, GOLD } = OpenUnionDungeon.Type;
const { SUCCESS } = Code;

const records = ({ heard }: Client) =>
  heard.flatMap(({ id, message }) => (id === Response.UNION_DATA ? [message as UnionData] : []));

test('founding takes rank, gold and a name of its own, and shows on the card', () => {
  const low = newcomer();
  expect(low.ask(Action.CREATE_UNION, { info: { name: '早了' } }).code).toBe(Code.LEVEL_NO_ENOUGH);
  const one = official('甲', low.world);
  for (const [name, code] of [
    ['清风社', Code.NAME_EXISTED],
    ['一二三四五六七八九', Code.NAME_TOO_LONG],
    ['<b>盟</b>', Code.NAME_ILLEGAL],
    ['一二三四五六七八', SUCCESS],
    ['再来一个', Code.APPLICANT_HAS_UNION],
  ] as const) {
    expect(one.ask(Action.CREATE_UNION, { info: { name } }).code, name).toBe(code);
  }
  expect([count(one.player, resources.gold), jobOf(one.player), infoOf(one.player).unionName]).toEqual([
    500,
    JOB_PRESIDENT,
    '一二三四五六七八',
  ]);
  expect([String(own(one).id).length, measure(one.player, 'allianceMember')]).toEqual([6, 1]);
});

test('each job may do what it may, and no more', () => {
  const president = founder('甲');
  const [vice, elite, member] = [
    fellow('乙', president, JOB_VICE_PRESIDENT),
    fellow('丙', president, JOB_ELITE),
    fellow('丁', president, JOB_MEMBER),
  ];
  const of = ({ player }: typeof vice) => ({ memberID: player.id });
  const refused = [
    elite.ask(Action.SET_UNION_INFO, { allowRandomJoin: true }),
    elite.ask(Action.HANDLE_UNION_APPLICANT, { rejectAll: true }),
    elite.ask(Action.EXILE_UNION_MEMBER, of(member)),
    elite.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: 1, type: FORTUNE }),
    member.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: 1, type: GOLD }),
    vice.ask(Action.SET_UNION_JOB, { ...of(member), job: JOB_VICE_PRESIDENT }),
    vice.ask(Action.EXILE_UNION_MEMBER, of(president)),
    vice.ask(Action.EXILE_UNION_MEMBER, of(vice)),
    vice.ask(Action.TRANSFER_UNION, of(vice)),
    vice.ask(Action.DISSOLVE_UNION),
    president.ask(Action.SET_UNION_JOB, { ...of(member), job: JOB_PRESIDENT }),
    president.ask(Action.EXIT_UNION),
  ];
  expect(refused.map(({ code }) => code)).toEqual(refused.map(() => NO_RIGHT));
  expect(president.ask(Action.SET_UNION_JOB, { ...of(member), job: JOB_VICE_PRESIDENT }).code).toBe(Code.REACH_LIMIT);
  expect(founder('戊', president.world).ask(Action.EXILE_UNION_MEMBER, of(member)).code).toBe(Code.USER_NOT_FOUND);

  expect(president.ask(Action.TRANSFER_UNION, of(vice)).code).toBe(Code.UNION_FORTUNE_NO_ENOUGH);
  president.world.happen(() => (own(president).fortune = 1000));
  expect(president.ask(Action.TRANSFER_UNION, of(elite)).code).toBe(Code.USER_NOT_FOUND);
  expect(president.ask(Action.TRANSFER_UNION, of(vice)).code).toBe(SUCCESS);
  expect([jobOf(vice.player), jobOf(president.player), own(vice).fortune]).toEqual([JOB_PRESIDENT, JOB_VICE_PRESIDENT, 0]);
});

test('whoever refuses all refuses those up to the last whom he names, or everybody if his client is older and names nobody', () => {
  const leader = founder('甲');
  const [seen, later] = ['丙', '丁'].map((name) => official(name, leader.world));
  const apply = () => [seen!, later!].forEach((one) => one.ask(Action.APPLY_FOR_UNION, { unionID: own(leader).id }));
  const left = [seen!.player.id, ''].map((applicantID) => {
    apply();
    leader.ask(Action.HANDLE_UNION_APPLICANT, { applicantID, rejectAll: true });
    return own(leader).applications.map(({ num }) => num);
  });
  expect(left).toEqual([[later!.player.num], []]);
});

test('an applicant gets into one alliance, if it has room; whoever leaves pays half and waits a day', () => {
  const first = founder('甲');
  const [second, asker] = [founder('乙', first.world), official('丙', first.world)];
  const verdict = { applicantID: asker.player.id, accept: true };
  expect(first.ask(Action.HANDLE_UNION_APPLICANT, verdict).code).toBe(Code.UNION_APPLICANT_NOT_FOUND);
  for (const one of [first, second, first]) asker.ask(Action.APPLY_FOR_UNION, { unionID: own(one).id });
  expect(records(first).flatMap(({ applicants }) => applicants.map(({ info }) => info?.name))).toEqual(['丙']);

  // Two leaders may accept him at the same moment. Then both requests succeed.
  for (let leader = 0; leader < 2; leader++) expect(first.ask(Action.HANDLE_UNION_APPLICANT, verdict).code).toBe(SUCCESS);
  expect(second.got(Response.CLEAR_UNION_APPLICANT)?.applicantID).toBe(asker.player.id);
  expect(second.ask(Action.HANDLE_UNION_APPLICANT, verdict).code).toBe(Code.APPLICANT_HAS_UNION);

  asker.ask(Action.CONSTRUCT_UNION, { id: 2 });
  asker.ask(Action.EXIT_UNION);
  expect(records(asker)).toMatchObject([{ exitCooldownTime: expect.closeTo(DAY, -1) as number, contributions: 25, union: null }]);
  expect(asker.ask(Action.RANDOM_JOIN_UNION).code).toBe(Code.UNION_NOT_COOLDOWN);
  wait(asker, DAY);
  first.world.happen(() => {
    const free = peopleOf(first.player).filter((person) => !allianceOf(person));
    for (const person of free.slice(0, freeSeats(own(first)))) admit(own(first), person);
  });
  expect(asker.ask(Action.APPLY_FOR_UNION, { unionID: own(first).id }).code).toBe(Code.UNION_FULL);
  expect(asker.ask(Action.RANDOM_JOIN_UNION).code).toBe(SUCCESS);
});

test('news are told once, and the list of bosses travels alone', () => {
  const one = founder('甲');
  one.world.moveClock(endOfDay(one.world.now) + HOUR - one.world.now);
  for (let i = 0; i < 25; i++) one.ask(Action.SET_UNION_INFO, { allowRandomJoin: i % 2 === 0 });
  one.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: 1, type: GOLD });
  const told = records(one).map(({ union }) => [union?.newsBoard?.news.map(({ type }) => type), union?.dungeons.length]);
  expect(told).toEqual([
    [[UnionNews.Type.OPEN_DUNGEON], 0],
    [undefined, 1],
  ]);
  one.ask(Action.GET_UNION_DUNGEONS);
  expect(records(one).map(({ union }) => union?.newsBoard)).toEqual([null]);
});

test('building earns what the exchange takes, once a day each', () => {
  const one = founder('甲');
  const buy = (goodID: number) => one.ask(Action.BUY_UNION_STORE_GOOD, { goodID }).code;
  one.world.happen(() => contribute(own(one), one.player, 10));
  expect([buy(4), one.ask(Action.CONSTRUCT_UNION, { id: 5 }).code]).toEqual([Code.NO_ENOUGH, Code.ITEM_NO_ENOUGH]);
  expect([3, 1].map((id) => one.ask(Action.CONSTRUCT_UNION, { id: id as 1 }).code)).toEqual([
    SUCCESS,
    Code.UNION_CONSTRUCT_LIMIT,
  ]);
  expect([buy(7), buy(4), buy(4), buy(4)]).toEqual([Code.LEVEL_NO_ENOUGH, SUCCESS, SUCCESS, Code.NO_BUY_COUNT]);
  expect(fellowship(one.player)).toMatchObject({ contributions: 90, totalContributions: 210 });
  expect(own(one).fortune).toBe(200);
  expect((['allianceBuild', 'allianceExchange', 'allianceExp'] as const).map((what) => measure(one.player, what))).toEqual([
    1, 2, 200,
  ]);
  wait(one, DAY);
  expect([one.ask(Action.CONSTRUCT_UNION, { id: 1 }).code, buy(4)]).toEqual([SUCCESS, SUCCESS]);
});

test('experience counts towards the next level; at the highest nothing is missing', () => {
  const one = founder('甲');
  const cardWith = (exp: number) => {
    one.world.happen(() => (own(one).exp = exp));
    const { levelData, exp: shown } = outline(one.world, own(one));
    return [levelData.level, `${shown}/${levelData.upgradeNeedExp}`];
  };
  expect([0, 499, 500, 142_499, 142_500, 160_000].map(cardWith)).toEqual([
    [1, '0/500'],
    [1, '499/500'],
    [2, '0/2000'],
    [9, '40499/40500'],
    [10, '50000/50000'],
    [10, '50000/50000'],
  ]);
});

test('members kill a boss together, each hero once; one that outlasts the day escapes', () => {
  const one = founder('甲');
  const other = fellow('乙', one, JOB_MEMBER);
  const heroID = Number(Object.keys(heroes(one.player))[0]);
  const fight = (who: Client) => who.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: 1, heroID }).code;
  const open = () => one.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: 1, type: GOLD }).code;
  one.world.moveClock(endOfDay(one.world.now) + HOUR - one.world.now);
  one.world.happen(() => improveHero(other.player, heroID, '武力', 50_000));

  const purse = count(one.player, resources.gold);
  expect([fight(one), open(), open(), fight(one), fight(one)]).toEqual([
    Code.UNION_DUNGEON_END,
    SUCCESS,
    SUCCESS,
    SUCCESS,
    Code.VIGOR_NO_ENOUGH,
  ]);
  // The boss was opened twice, but only the first member has paid.
  expect(purse - count(one.player, resources.gold)).toBe(80);
  fight(other);
  const { kill, killReward, dungeon, contribution } = other.got(Response.FIGHT_UNION_DUNGEON_RESULT)!;
  expect(fellowship(other.player).contributions).toBe(contribution);
  expect([kill, count(other.player, killReward!.id!), dungeon!.hp, own(one).exp]).toEqual([true, 1, 0, 100]);
  expect(dungeon!.damageRank).toMatchObject({
    killerName: '乙',
    users: [
      { id: other.player.num, rank: 1 },
      { id: one.player.num, rank: 2 },
    ],
  });

  one.world.moveClock(DAY);
  expect(open()).toBe(SUCCESS);
  one.world.moveClock(22.75 * HOUR);
  one.ask(Action.GET_UNION_DUNGEONS);
  expect([records(one).at(-1)!.union!.dungeons[0]!.status, fight(one)]).toEqual([
    UnionDungeon.Status.END,
    Code.UNION_DUNGEON_END,
  ]);
});

test('the simulated answer, greet, build and fight, and come to whom a player leads', () => {
  const one = official('甲');
  one.world.moveClock(endOfDay(one.world.now) + 9 * HOUR - one.world.now);
  expect(alliancesOf(one.player).filter((alliance) => freeSeats(alliance) < 1)).toEqual([]);
  one.ask(Action.APPLY_FOR_UNION, { unionID: 100_001 });
  wait(one, 6);
  expect([own(one).name, one.got(Response.SENTENCE)?.text]).toEqual(['清风社', expect.stringContaining('欢迎甲')]);
  const { exp } = own(one);
  wait(one, 13 * HOUR);
  one.ask(Action.ENTER_UNION_DUNGEON, { dungeonID: 1 });
  expect([own(one).exp > exp, one.got(Response.UNION_DUNGEON)!.fightRecords.length > 5]).toEqual([true, true]);

  one.world.moveClock(5 * DAY);
  const leader = founder('乙', one.world);
  for (let i = 0; i < 5; i++) wait(leader, 10 * MINUTE);
  const { num } = own(leader).applications[0]!;
  const ranks = own(leader).applications.map((each) => infoOf(somebody(leader.player, each.num)!).careerLevel! >= allianceRank);
  expect(ranks).toEqual([true, true, true]);
  leader.ask(Action.HANDLE_UNION_APPLICANT, { applicantID: `${leader.player.server}:${num}`, accept: true });
  wait(leader, 3 * DAY);
  expect([own(leader).exp >= 30, infoOf(peopleOf(leader.player).find((person) => person.num === num)!).unionName]).toEqual([
    true,
    '乙之盟',
  ]);
});

test('in a large and strong alliance a member who comes after breakfast finds the first boss standing', () => {
  const first = official('甲');
  first.world.moveClock(endOfDay(first.world.now) + 20 * DAY + 9 * HOUR - first.world.now);
  const largest = () => alliancesOf(first.player).toSorted((a, b) => b.members.length - a.members.length)[0]!;
  first.world.happen(() => seat(first.player, largest(), JOB_MEMBER));
  wait(first, 1);
  first.ask(Action.ENTER_UNION_DUNGEON, { dungeonID: 1 });
  const { status, fightRecords } = first.got(Response.UNION_DUNGEON)!;
  expect([status, fightRecords.length > 5]).toEqual([UnionDungeon.Status.RUN, true]);
});

test('expelling those who have built brings no fresh builders that day', () => {
  const leader = founder('甲');
  leader.world.moveClock(endOfDay(leader.world.now) + 22 * HOUR - leader.world.now);
  leader.ask(Action.SET_UNION_INFO, { allowRandomJoin: true });
  const simulated = () => own(leader).members.slice(1);
  for (let i = 0; i < 2; i++) wait(leader, 1);
  const { exp } = own(leader);
  leader.ask(Action.EXILE_UNION_MEMBER, { memberID: `${leader.player.server}:${simulated()[0]!.num}` });
  for (let i = 0; i < 5; i++) wait(leader, 11 * MINUTE);
  expect([exp > 0, own(leader).exp, simulated()]).toEqual([true, exp, []]);
  wait(leader, 2 * HOUR);
  expect(simulated()).toHaveLength(1);
});

test('only members hear the alliance, and only one server its own channel', () => {
  const one = founder('甲');
  const [member, stranger] = [fellow('乙', one, JOB_MEMBER), founder('丙', one.world)];
  const foreigner = newcomer('丁', one.world, 'court2');
  const hearers = (channelId: Channel.ID) => {
    one.world.moveClock(5);
    for (const { heard } of [member, stranger, foreigner]) heard.length = 0;
    // The second of two lines at once is refused.
    const codes = ['听着', '听着！'].map((text) => one.ask(Action.SEND_SENTENCE, { channelId, text }).code);
    expect(codes).toEqual([Code.SUCCESS, Code.REACH_LIMIT]);
    return [member, stranger, foreigner].map((client) => !!client.got(Response.SENTENCE));
  };
  const { LOCAL, CROSS, UNION } = Channel.ID;
  expect([UNION, LOCAL, CROSS].map(hearers)).toEqual([
    [true, false, false],
    [true, true, false],
    [true, true, true],
  ]);
  one.ask(Action.EXILE_UNION_MEMBER, { memberID: member.player.id });
  expect([hearers(UNION), member.ask(Action.GET_CHANNEL_HISTORY, { channelId: UNION }).code]).toEqual([
    [false, false, false],
    Code.INVALID_ID,
  ]);
});

test('after two months in which nobody ran the world people have talked lately, and the old lines lie before that', () => {
  const [one, channelId] = [newcomer(), Channel.ID.LOCAL];
  one.ask(Action.GET_CHANNEL_HISTORY, { channelId, count: 1 });
  const old = one.got(Response.CHANNEL_HISTORY)!.sentences[0]!;
  one.world.moveClock(60 * DAY);
  one.ask(Action.GET_CHANNEL_HISTORY, { channelId, count: 50 });
  const { sentences } = one.got(Response.CHANNEL_HISTORY)!;
  expect(one.world.now - sentences.at(-1)!.time!).toBeLessThan(HOUR);
  expect(sentences.map(({ id }) => id)).toContain(old.id);
  expect(sentences.map(({ time }) => time!)).toEqual(sentences.map(({ time }) => time!).toSorted((a, b) => a - b));
});

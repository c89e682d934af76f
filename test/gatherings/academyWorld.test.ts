// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { academyConf } from '../../content/config/academy.ts';
import { type AcademyGroup, AcademyGroupResult, AcademySeat, Action, Code, Response } from '../../content/proto/messages.ts';
import { HOUR, MINUTE } from '../../world/calendar.ts';
import { academy, duel } from '../../world/features/gatherings/groups.ts';
import { scholar } from '../../world/features/gatherings/scholars.ts';
import { endOf } from '../../world/features/gatherings/Venue.ts';
import { attributes, bookRecords } from '../../world/features/heroes/heroes.ts';
import { setRank } from '../../world/features/home/career.ts';
import { count } from '../../world/features/items/purse.ts';
import { type Newcomer, newcomer, wait } from '../world/newcomer.ts';
import { official } from './company.ts';

const { TITLE, CAREER_LEVEL, EXP } = AcademySeat.KickResult.Reason;
const { FINISH, KICKED } = AcademyGroupResult.Type;

function create(client: Newcomer): number {
  client.ask(Action.CREATE_ACADEMY_GROUP);
  return client.got(Response.CREATE_ACADEMY_GROUP_RESULT)!.group!.id!;
}
function look(client: Newcomer, groupID: number): AcademyGroup {
  client.ask(Action.ENTER_ACADEMY_GROUP, { groupID });
  return client.got(Response.ACADEMY_GROUP)!;
}
function reportOf(client: Newcomer) {
  client.ask(Action.GET_ACADEMY_RESULT);
  return client.got(Response.ACADEMY_GROUP_RESULT);
}
const sit = (client: Newcomer, groupID: number, seatID: number) =>
  client.ask(Action.ATTEND_ACADEMY_GROUP, { groupID, seatID }).code;
const kick = (client: Newcomer, groupID: number, seatID: number, { player }: Newcomer) =>
  client.ask(Action.ACADEMY_SEAT_KICK, { groupID, seatID, userNum: player.num }).code;

test.each([
  ['a duke over the highest rank', { title: 15 }, { rank: 18 }, true, TITLE],
  ['a king under an emperor', { title: 3, rank: 18 }, { title: 1 }, false, TITLE],
  ['two kings by rank', { title: 4, rank: 8 }, { title: 3, merit: 900 }, true, CAREER_LEVEL],
  ['equal ranks by merit', { merit: 1 }, {}, true, EXP],
  ['of equals, who sits', {}, {}, false, EXP],
])('a duel: %s', (_, challenger, holder, win, reason) => {
  const plain = { num: '', name: '', avatarID: 5, rank: 7, merit: 0, title: 0 };
  expect(duel({ ...plain, ...challenger }, { ...plain, ...holder })).toEqual({ win, reason });
});

test('at every hour simulated players study, protect and fight, each in one group, and some seat is free', () => {
  const me = official('甲');
  const told = new Set<string>();
  for (let step = 0; step < 30; step++) {
    const groups = academy.running(me.player).map(({ id }) => look(me, id));
    const seats = groups.flatMap((group) => group.seats);
    const seated = seats.flatMap(({ userInfo }) => userInfo?.userNum ?? []);
    expect([groups.length, new Set(seated).size]).toEqual([6, seated.length]);
    expect([seats.some(({ hasUser }) => !hasUser), seats.some(({ canKick }) => canKick)]).toEqual([true, true]);
    for (const { type, kickInfo } of groups.flatMap(({ news }) => news)) told.add(`${type} ${kickInfo?.win ?? ''}`.trim());
    wait(me, 47 * MINUTE);
  }
  expect([...told].toSorted()).toEqual(['1', '2', '3', '4 false', '4 true']);
});

test('the own group fills, and pays its host once with his bonus, however long he stays away', () => {
  const me = official('甲');
  me.world.happen(() => (scholar(me.player).exp = 40));
  const id = create(me);
  expect([me.ask(Action.CREATE_ACADEMY_GROUP).code, count(me.player, academyConf.createGroupItem)]).toEqual([
    Code.REACH_LIMIT,
    0,
  ]);
  expect([me.ask(Action.ACADEMY_SEAT_PROTECT).code, count(me.player, academyConf.protectItemID)]).toEqual([
    Code.ACADEMY_USER_PROTECTED,
    2,
  ]);
  // A player who is looking at the group gets his new experience each minute.
  const learnt = [1, 2].map(() => (wait(me, MINUTE), me.got(Response.ACADEMY_GROUP)!.seats[0]!.exp!));
  expect(learnt[1]).toBe(2 * learnt[0]!);
  wait(me, 168 * MINUTE);
  expect(look(me, id).seats.map(({ hasUser }) => hasUser)).toEqual([true, true, true, true]);

  wait(me, 20 * HOUR);
  expect(me.got(Response.ACADEMY_DATA)).toMatchObject({ hasResult: true, myGroupID: 0, exp: 2200 });
  // The first answer may have been lost.
  for (let i = 0; i < 2; i++) expect(reportOf(me)).toMatchObject({ type: FINISH, minutes: 180, exp: 2160 });
  wait(me, 1);
  expect([scholar(me.player).exp, scholar(me.player).hasResult, academy.kept(me.world)]).toEqual([2200, false, []]);
  expect([look(me, id).remainTime, sit(me, id, 1)]).toEqual([0, Code.NO_ACADEMY_GROUP]);
});

test('a study is paid, at whichever instant of a busy second it ends', () => {
  for (let early = 1; early < 40; early++) {
    const me = official('甲');
    create(me);
    me.session.close();
    me.world.moveClock(endOf(academy.kept(me.world)[0]!) - me.world.now - early / 1000);
    let now = Date.now();
    const clock = vi.spyOn(Date, 'now').mockImplementation(() => now++);
    me.world.tick();
    clock.mockRestore();
    wait(me, 1);
    expect(scholar(me.player)).toMatchObject({ groupID: 0, hasResult: true });
  }
});

test('real players fight for a seat: the weaker tries once, the loser waits, and a protected seat stays', () => {
  const founder = official('甲');
  const { world } = founder;
  const ofRank = (rank: number) => official(`客${rank}`, world, rank);
  const [weak, guest, strong, strongest] = [ofRank(7), ofRank(8), ofRank(9), ofRank(10)];
  const id = create(founder);
  expect([sit(guest, id, 2), sit(weak, id, 2), sit(guest, id, 1), sit(weak, id, 0), sit(newcomer('白丁', world), id, 1)]).toEqual(
    [Code.SUCCESS, Code.ACADEMY_SEAT_TAKEN, Code.REACH_LIMIT, Code.INVALID_ID, Code.LEVEL_NO_ENOUGH],
  );
  kick(weak, id, 2, guest);
  expect(weak.got(Response.ACADEMY_SEAT_KICK_RESULT)).toMatchObject({
    win: false,
    group: { seats: [{}, {}, { canKick: false }, {}] },
  });
  expect([kick(weak, id, 2, guest), kick(strong, id, 2, weak), kick(strong, id, 0, founder)]).toEqual([
    Code.ACADEMY_KICK_ERR,
    Code.ACADEMY_KICK_ERR,
    Code.INVALID_ID,
  ]);

  guest.heard.length = 0;
  kick(strong, id, 2, guest);
  expect(strong.got(Response.ACADEMY_DATA)!.myGroupID).toBe(id);
  expect(guest.got(Response.ACADEMY_DATA)).toMatchObject({ hasResult: true, myGroupID: 0 });
  expect(reportOf(guest)).toMatchObject({ type: KICKED, kicker: '客9' });
  expect([sit(guest, id, 1), guest.ask(Action.ACADEMY_SEAT_PROTECT).code]).toEqual([
    Code.ACADEMY_NOT_COOLDOWN,
    Code.NO_ACADEMY_GROUP,
  ]);

  for (let i = 0; i < 2; i++) strong.ask(Action.ACADEMY_SEAT_PROTECT);
  expect([count(strong.player, academyConf.protectItemID), kick(strongest, id, 2, strong)]).toEqual([
    1,
    Code.ACADEMY_USER_PROTECTED,
  ]);
  wait(guest, academyConf.protectTime - 1);
  const { seats } = look(guest, id);
  expect([seats[2]!.userInfo!.name, seats[2]!.exp, seats[2]!.canKick]).toEqual(['客9', 1190, false]);
  const youngest = academy.running(guest.player).at(-1)!.id;
  expect(
    sit(
      guest,
      youngest,
      look(guest, youngest).seats.findIndex(({ hasUser }) => !hasUser),
    ),
  ).toBe(Code.SUCCESS);
});

test('who has risen since he sat down keeps his seat against the stronger of that day, and everybody who looks sees it', () => {
  const founder = official('甲');
  const { world } = founder;
  const [guest, rival] = [official('乙', world, 8), official('丙', world, 9)];
  const id = create(founder);
  sit(guest, id, 1);
  expect(look(rival, id).seats[1]!.userInfo!.careerLevel).toBe(8);
  world.happen(() => setRank(guest.player, 10));
  expect(look(rival, id).seats[1]!.userInfo!.careerLevel).toBe(10);
  founder.heard.length = 0;
  kick(rival, id, 1, guest);
  expect(rival.got(Response.ACADEMY_SEAT_KICK_RESULT)).toMatchObject({ win: false, reason: CAREER_LEVEL });
  wait(founder, 1);
  expect(founder.got(Response.ACADEMY_GROUP)!.news.at(-1)).toMatchObject({ userName: '丙', kickInfo: { win: false } });
  // The group isn't sent again, because nothing more has happened.
  wait(founder, 1);
  expect(founder.got(Response.ACADEMY_GROUP)).toBeUndefined();
});

test('a simulated player takes the seat of one who is away, who is paid and waits from that minute on', () => {
  const me = official('甲');
  wait(me, 60 * 24 * HOUR);
  const { id, from } = academy.running(me.player).at(-1)!;
  const { seats, expRate } = look(me, id);
  const seat = seats.findIndex(({ hasUser }) => !hasUser);
  const sat = Math.floor(me.player.now);
  sit(me, id, seat);
  wait(me, from + 175 * MINUTE - me.player.now);
  const { news } = look(me, id);
  const blow = news.find(({ kickInfo }) => kickInfo?.targetName === '甲' && kickInfo.win)!;
  const minutes = Math.floor((blow.time! - sat) / MINUTE);
  expect(reportOf(me)).toMatchObject({ type: KICKED, kicker: blow.userName, minutes, exp: minutes * expRate! });
  expect(scholar(me.player).freeFrom).toBe(blow.time! + academyConf.cooldownTime);
});

test('a search tells hosts from guests, and knows who studies nowhere', () => {
  const me = official('甲');
  const [host, guest] = look(me, academy.running(me.player)[1]!.id).seats.flatMap(({ userInfo }) => userInfo?.userNum ?? []);
  const search = (userNum = '') => {
    const { code } = me.ask(Action.SEARCH_ACADEMY, { userNum });
    return me.got(Response.SEARCH_ACADEMY_RESULT)?.isHost ?? code;
  };
  expect([host, guest, me.player.num, '1'].map((num) => search(num))).toEqual([
    true,
    false,
    Code.USER_NO_ACADEMY,
    Code.USER_NOT_FOUND,
  ]);
});

test('a level of the great book costs its experience, and makes those who read its book stronger', () => {
  const me = official('甲');
  const { player } = me;
  me.world.happen(() => (scholar(player).exp = 1499));
  const { force } = attributes(player);
  expect(me.ask(Action.UPGRADE_ACADEMY_BOOK).desc).toEqual({ HeroIDs: [1000], BookID: 107 });
  expect(bookRecords(player, 1000)[0]).toMatchObject({ level: 1, academyAddLevel: 1, talent: 4, upgradedTalent: 6 });
  expect(attributes(player).force).toBeGreaterThan(force);
  expect([me.ask(Action.UPGRADE_ACADEMY_BOOK).code, scholar(player).exp]).toEqual([Code.ACADEMY_EXP_NOT_ENOUGH, 999]);
});

import { beforeEach, expect, test, vi } from 'vitest';
import { academyConf } from '../../content/config/academy.ts';
import { AcademySeat, Action, Code, Response, type UserInfo } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AcademyBooksDialog } from '../../src/gatherings/academy/AcademyBooksDialog.ts';
import { AcademyCodeJoinDialog } from '../../src/gatherings/academy/AcademyCodeJoinDialog.ts';
import { AcademyDetailPage } from '../../src/gatherings/academy/AcademyDetailPage.ts';
import { AcademyNewsDialog } from '../../src/gatherings/academy/AcademyNewsDialog.ts';
import { AcademySuppressPage } from '../../src/gatherings/academy/AcademySuppressPage.ts';
import { AcademySuppressResultPage } from '../../src/gatherings/academy/AcademySuppressResultPage.ts';
import { AcademyUI } from '../../src/gatherings/academy/AcademyUI.ts';
import { AcademyCommand } from '../../src/gatherings/AcademyCommand.ts';
import { AcademyProxy } from '../../src/gatherings/AcademyProxy.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { Box, Dialog } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { HOUR } from '../../world/calendar.ts';
import { scholar } from '../../world/features/gatherings/scholars.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { sendStatus } from '../net/court.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import type { Newcomer } from '../world/newcomer.ts';
import { equip, letOthersRise, official } from './company.ts';

let game: Played;
/** A real player who has founded a group. In its first minute no simulated player comes. */
let founder: Newcomer;
let groupID: number;
beforeEach(async () => {
  game = await played((player) => {
    letOthersRise(player.world);
    equip(player, 8);
  });
  founder = official('山长', game.world);
  groupID = openGroup();
  await enter(SceneCommand.SHOW_ACADEMY);
});

function openGroup(): number {
  founder.ask(Action.CREATE_ACADEMY_GROUP);
  return founder.got(Response.CREATE_ACADEMY_GROUP_RESULT)!.group!.id!;
}

const isOpen = (type: abstract new (...args: never[]) => Box): boolean => views(type).length > 0;
const site = (seat: number) => view(AcademyDetailPage).sites[seat - 1]!;
/** The button that each guest's seat shows, or 护 if the seat is protected. */
const offers = () =>
  view(AcademyDetailPage).sites.map(({ attendBtn, btnImg, protectedBox }) =>
    protectedBox.visible ? '护' : ([attendBtn, btnImg].find(({ visible }) => visible)?.ariaLabel ?? ''),
  );

async function visit(): Promise<void> {
  view(AcademyUI).list.scrollTo(6);
  tap('山长');
  await later();
}
function rival(rank: number, seatID: number): Newcomer {
  const other = official(`客${rank}`, game.world, rank);
  other.ask(Action.ATTEND_ACADEMY_GROUP, { groupID, seatID });
  return other;
}
const throwOut = (seatID: number, name = '恶客') =>
  official(name, game.world, 12).ask(Action.ACADEMY_SEAT_KICK, { groupID, seatID, userNum: game.player.num });

test('a seat is taken once and protected for one item; the way back leads home, and the building to the group', async () => {
  rival(7, 1);
  await visit();
  expect(offers()).toEqual(['打压', '入席', '入席']);
  game.way.isSlow = true;
  for (const seat of [2, 3]) site(seat).attendBtn.touch();
  game.way.isSlow = false;
  game.way.arrive();
  await later(400);
  expect([sent(Action.ATTEND_ACADEMY_GROUP), shows('入席成功'), offers()]).toEqual([1, true, ['', '保护', '']]);

  site(2).btnImg.touch();
  await later();
  tap('确定');
  await later(2300);
  expect([offers(), count(game.player, academyConf.protectItemID)]).toEqual([['', '护', ''], 1]);
  expect(site(2).protectedTimeLab.text).toMatch(/^倒计时: 01:59:5\d$/);
  expect(shows('使用黄马褂，2小时内无法被打压')).toBe(true);

  view(AcademyDetailPage).closeBtn.btn.touch();
  await later(0);
  view(HomeUI).onUpdate({ show: false });
  view(HomeUI).map.imperialAcademyBtn.touch();
  await later(0);
  expect([isOpen(AcademyUI), offers()]).toEqual([false, ['', '护', '']]);
});

test('whoever comes too late is told so, and sees the seats as they are', async () => {
  const first = rival(7, 1);
  await visit();
  game.way.isSlow = true;
  rival(9, 2);
  site(2).attendBtn.touch();
  game.way.arrive();
  await later(400);
  expect([shows('席位已被占'), offers()]).toEqual([true, ['打压', '打压', '入席']]);
  first.ask(Action.ACADEMY_SEAT_PROTECT);
  site(1).btnImg.touch();
  game.way.arrive();
  await later(400);
  expect([shows('对方已穿上黄马褂，无法打压'), offers()]).toEqual([true, ['护', '打压', '入席']]);
  official('恶客', game.world, 12).ask(Action.ACADEMY_SEAT_KICK, { groupID, seatID: 2, userNum: game.world.players.at(-2)!.num });
  site(2).btnImg.touch();
  game.way.arrive();
  await later(0);
  expect([shows('对方数据已变化，无法打压'), site(2).nameLab.text]).toEqual([true, '恶客']);
});

test('a lost duel leads back to the group and the academy below it; the next begins anew, and wins the seat', async () => {
  rival(9, 1);
  rival(7, 2);
  await visit();
  const fight = async (seat: number): Promise<string[]> => {
    site(seat).btnImg.touch();
    await later(2400);
    expect(isOpen(AcademySuppressResultPage)).toBe(false);
    await later(200);
    const told = texts();
    expect(view(AcademySuppressPage).contentVBox.children).toHaveLength(5);
    await later(350);
    view(AcademySuppressResultPage).shape.touch();
    return told;
  };
  expect(await fight(1)).toEqual(expect.arrayContaining(['客9官斗胜利！', '打压失败', '不同官品，官品较高者胜利']));
  expect(offers()).toEqual(['', '打压', '入席']);
  view(AcademyDetailPage).closeBtn.btn.touch();
  await visit();
  expect(await fight(2)).toEqual(
    expect.arrayContaining(['新来: 正六品大员在此，还不给本官退下！', '新来官斗胜利！', '恭喜大人打压成功']),
  );
  expect([offers(), shows('将 客7 逼迫离席，强行占位')]).toEqual([['', '保护', ''], true]);
  view(AcademyDetailPage).closeBtn.btn.touch();
  expect(isOpen(AcademyUI)).toBe(false);
});

test.each([
  [true, AcademySeat.KickResult.Reason.TITLE, '<b>: 不知正六品在此，小的有眼无珠，还望正六品恕罪！', '不同称号，称号较高者胜利'],
  [true, AcademySeat.KickResult.Reason.EXP, '<b>: 同为从六品官，你能奈我何！', '同官品政绩较高者获胜'],
  [false, AcademySeat.KickResult.Reason.TITLE, '<b>: 退下！别在本官面前碍眼！', '不同称号，称号较高者胜利'],
  [false, AcademySeat.KickResult.Reason.EXP, '同级官品、政绩较大者胜利'],
])('a duel says what has decided it (won: %s, reason %i)', async (win, reason, ...words) => {
  sendNotification(AcademyCommand.ACADEMY_SEAT_KICK_RESULT_RESP, { win, reason, group: null });
  await enter(SceneCommand.SHOW_ACADEMY_SUPPRESS_PAGE, { name: '<b>', avatarID: 5, careerLevel: 7 } as UserInfo);
  await later(2500);
  expect(texts()).toEqual(expect.arrayContaining(words));
});

test('who is thrown out reads why, also when the report is lost on its way, and has to wait for another seat', async () => {
  await visit();
  site(3).attendBtn.touch();
  game.way.isSlow = true;
  throwOut(3);
  game.way.arrive();
  view(AcademyNewsDialog).backdrop.touch();
  await game.lose();
  await later(0);
  view(AcademyNewsDialog).backdrop.touch();
  expect(view(AcademyNewsDialog).kickedBox.el.textContent.replaceAll('\u00a0', '')).toBe(
    '恶客气焰嚣张一脚将大人踹飞离席大人本次学习0分钟，获得0翰林经验（被抢座后30分钟内无法入席）确定',
  );
  tap('确定');
  await later(1000);
  expect([isOpen(AcademyNewsDialog), view(AcademyUI).cooldownLab.text]).toEqual([
    false,
    expect.stringMatching(/^冷却时间: 00:29:5/),
  ]);
  await visit();
  site(1).attendBtn.touch();
  await later(0);
  expect([shows('冷却时间内无法入席'), offers()]).toEqual([true, ['入席', '入席', '']]);
});

test('a report that is refused can be tapped away, and is asked for again with the next visit', async () => {
  retrieveProxy(AcademyProxy).data!.hasResult = true;
  for (const times of [1, 2]) {
    sendNotification(SceneCommand.CLOSE_ACADEMY);
    await enter(SceneCommand.SHOW_ACADEMY);
    expect([shows(`获取结果失败 code = ${Code.NO_DONE}`), sent(Action.GET_ACADEMY_RESULT)]).toEqual([true, times]);
    await later(400);
    view(AcademyNewsDialog).backdrop.touch();
    expect(isOpen(AcademyNewsDialog)).toBe(false);
  }
});

test.each(['comes', 'is lost'])('the own group opens when the answer %s, and ends with its report', async (fate) => {
  tap('创建队伍');
  await later();
  game.way.isSlow = true;
  for (const word of ['创建', '创建']) tap(word);
  if (fate === 'is lost') await game.lose();
  game.way.isSlow = false;
  game.way.arrive();
  await later();
  expect([sent(Action.CREATE_ACADEMY_GROUP), isOpen(AcademyNewsDialog)]).toEqual([1, fate === 'comes']);
  views(AcademyNewsDialog)[0]?.backdrop.touch();
  expect([offers(), shows('x120%'), shows('新来: 正六品'), shows('创建队伍')]).toEqual([['', '', ''], true, true, false]);

  game.wait(3 * HOUR);
  await later(400);
  expect(view(AcademyNewsDialog).finishHtml.text).toBe('共学习180分钟，获得\u00a02376\u00a0翰林经验');
  tap('确定');
  expect([isOpen(AcademyUI), isOpen(AcademyDetailPage)]).toEqual([true, false]);
});

test('what lay over the group goes with it: the report is not hidden, and no question is left for later', async () => {
  tap('创建队伍');
  await later();
  tap('创建');
  await later();
  game.wait(3 * HOUR);
  await later(400);
  expect(views(Box).findLast((node) => node instanceof AcademyUI || node instanceof AcademyNewsDialog)).toHaveProperty(
    'finishBox.visible',
    true,
  );
  tap('确定');

  for (const open of [() => site(3).btnImg.touch(), () => view(AcademyDetailPage).topBox.ruleImg.touch()]) {
    game.wait(3 * HOUR);
    founder.world.happen(() => equip(founder.player));
    groupID = openGroup();
    await enter(SceneCommand.SHOW_ACADEMY);
    await visit();
    site(3).attendBtn.touch();
    await later(400);
    open();
    await later();
    expect(isOpen(Dialog)).toBe(true);
    throwOut(3, `恶客${groupID}`);
    await later(400);
    tap('确定');
    await enter(SceneCommand.CLOSE_ACADEMY);
    expect(isOpen(Dialog)).toBe(false);
  }
});

test('a won duel doesn’t come out again when its winner has been thrown out', async () => {
  rival(7, 1);
  await visit();
  site(1).btnImg.touch();
  await later(3000);
  throwOut(1);
  await later(400);
  tap('确定');
  await enter(SceneCommand.CLOSE_ACADEMY);
  expect([isOpen(AcademySuppressPage), isOpen(HomeUI)]).toEqual([false, true]);
});

test('nobody walks away from a duel that he has begun', async () => {
  rival(7, 1);
  await visit();
  game.way.isSlow = true;
  site(1).btnImg.touch();
  view(AcademyDetailPage).closeBtn.btn.touch();
  game.way.arrive();
  await later(3000);
  view(AcademySuppressResultPage).shape.touch();
  expect(offers()).toEqual(['保护', '', '']);
});

test('a group ends when the server says so: then it sends its visitor away, but closes no dialog elsewhere', async () => {
  /** Lets the client's count-down end too early, as when the device's clock was put forward. */
  const endSoon = () => (retrieveProxy(AcademyProxy).academyGroup!.remainTime = 0.5);
  await visit();
  endSoon();
  await later(2500);
  expect([shows('已结束'), isOpen(AcademyDetailPage)]).toEqual([false, true]);
  expect(view(AcademyDetailPage).countDownLabel.text).toMatch(/^倒计时: 02:59:5/);

  view(AcademyDetailPage).closeBtn.btn.touch();
  endSoon();
  await enter(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: academyConf.protectItemID, desc: '' });
  await later(2000);
  tap('取消');
  await later();

  await visit();
  // A server may leave out the remaining time when a group is over.
  sendNotification(AcademyCommand.ACADEMY_GROUP_DATA_RESP, { ...retrieveProxy(AcademyProxy).academyGroup!, remainTime: null });
  expect(shows('已结束')).toBe(true);
  await later(1500);
  await visit();
  // Or it may only refuse the request for the group.
  game.way.isDeaf = true;
  endSoon();
  await later(1000);
  sendStatus(Action.ENTER_ACADEMY_GROUP, Code.NO_ACADEMY_GROUP);
  game.way.isDeaf = false;
  await later(1500);
  expect(isOpen(AcademyDetailPage)).toBe(false);
  await visit();
  game.world.moveClock(3 * HOUR);
  endSoon();
  await later(1000);
  expect([shows('已结束'), view(AcademyDetailPage).ownerLabel.text]).toEqual([true, expect.stringContaining('山长')]);
  await later(1000);
  expect(isOpen(AcademyDetailPage)).toBe(false);
});

test('a group that has ended lets nobody in, and is offered no more', async () => {
  await enter(SceneCommand.SHOW_ACADEMY_CODE_JOIN_DIALOG);
  view(AcademyCodeJoinDialog).searchEdit.text = founder.player.num;
  tap('查询');
  await later(400);
  game.way.isSlow = true;
  game.wait(3 * HOUR);
  await visit();
  tap('前往');
  game.way.arrive();
  await later(0);
  expect([shows('已结束'), shows('前往'), isOpen(AcademyDetailPage)]).toEqual([true, false, false]);
});

test('a group of his own that the server knows no more is told of by no news, and leaves him the academy', async () => {
  line().push(Response.ACADEMY_DATA, 'AcademyData', { myGroupID: 999 });
  for (let news = 0; news < 3; news++) {
    game.give(resources.coin);
    await later(700);
    expect([shows('进入失败'), shows('已结束'), isOpen(AcademyUI)]).toEqual([false, false, true]);
  }
  expect(sent(Action.ENTER_ACADEMY_GROUP)).toBeGreaterThan(0);
});

test('a search shows a host with his group, a guest with less, and leads there', async () => {
  const guest = rival(7, 1);
  await enter(SceneCommand.SHOW_ACADEMY_CODE_JOIN_DIALOG);
  for (const [number, words, isFound] of [
    ['', '请输入正确的用户编号', false],
    [founder.player.num, '10 翰林经验/分钟', true],
    ['7', '用户编号不存在', false],
    [game.player.num, '该玩家当前无开设组队', false],
    [guest.player.num, '该玩家正在他人队伍学习中', true],
  ] as const) {
    view(AcademyCodeJoinDialog).searchEdit.text = number;
    tap('查询');
    await later(400);
    expect([shows(words), shows('前往'), shows('2/4')]).toEqual([true, isFound, isFound]);
  }
  tap('前往');
  await later();
  expect(shows('山长: 从六品')).toBe(true);
  view(AcademyDetailPage).closeBtn.btn.touch();
  expect(isOpen(AcademyCodeJoinDialog)).toBe(false);
});

test('a level of the great book is bought once, stamped and told, and only then the next is offered', async () => {
  game.happen((player) => (scholar(player).exp = 3000));
  press('翰林全书');
  await later();
  game.way.isSlow = true;
  tap('升级');
  view(AcademyBooksDialog).dialog.closeBtn.touch();
  await later();
  press('翰林全书');
  await later();
  tap('升级');
  game.way.isSlow = false;
  game.way.arrive();
  await later(400);
  // The dialog was closed and opened again before the answer came. It shows the present experience, but not the old success.
  expect([shows('升级成功'), shows('翰林经验: 2500'), sent(Action.UPGRADE_ACADEMY_BOOK)]).toEqual([false, true, 1]);

  tap('升级');
  await later(600);
  expect([shows('升级成功'), shows('康来 《度量考》 等级+1'), shows('升级')]).toEqual([true, true, false]);
  await later(1400);
  expect([shows('翰林经验: 1500'), shows('升级所需: 1500翰林经验')]).toEqual([true, true]);

  game.way.isSlow = true;
  tap('升级');
  await game.lose();
  await later(400);
  tap('升级');
  await later(0);
  expect([shows('翰林经验: 0'), shows('翰林经验不足'), scholar(game.player).bookLevel]).toEqual([true, true, 3]);
});

test('nothing counts or speaks on after a change of account in the middle of a duel', async () => {
  rival(7, 1);
  rival(9, 2).ask(Action.ACADEMY_SEAT_PROTECT);
  await visit();
  site(1).btnImg.touch();
  await later(700);
  const duel = view(AcademySuppressPage);
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  const heard = vi.fn();
  const { GROUP_TIMER_UPDATE, GROUPS_TIMER_UPDATE, PROTECTED_TIMER_UPDATE } = AcademyCommand;
  const stops = [GROUP_TIMER_UPDATE, GROUPS_TIMER_UPDATE, PROTECTED_TIMER_UPDATE].map((notice) => listen(notice, heard));
  await later(5000);
  for (const stop of stops) stop();
  expect([heard.mock.calls, duel.children]).toEqual([[], []]);
});

import { expect, test, vi } from 'vitest';
import { Action, Channel, Code, OpenUnionDungeon, Response, Union, UnionNews } from '../../content/proto/messages.ts';
import { ChatProxy } from '../../src/alliance/ChatProxy.ts';
import { AllianceCreateDialog } from '../../src/alliance/joining/AllianceCreateDialog.ts';
import { AllianceSearchDialog } from '../../src/alliance/joining/AllianceSearchDialog.ts';
import { NoAllianceUI } from '../../src/alliance/joining/NoAllianceUI.ts';
import { AllianceUI } from '../../src/alliance/main/AllianceUI.ts';
import { AllianceManageAccessionDialog } from '../../src/alliance/manage/AllianceManageAccessionDialog.ts';
import { AllianceManageInfoDialog } from '../../src/alliance/manage/AllianceManageInfoDialog.ts';
import { AllianceNewsDialog } from '../../src/alliance/main/AllianceNewsDialog.ts';
import { AllianceMembersDialog } from '../../src/alliance/members/AllianceMembersDialog.ts';
import { UnionCommand } from '../../src/alliance/UnionCommand.ts';
import { UnionProxy } from '../../src/alliance/UnionProxy.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Dialog } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { NetProxy } from '../../src/net/NetProxy.ts';
import { ChangeNameDialogUI } from '../../src/ui/common/dialogs/ChangeNameDialogUI.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { endOfDay } from '../../world/facts.ts';
import { allianceOf, alliancesOf, freeSeats, jobOf, newAlliance } from '../../world/features/alliance/alliances.ts';
import { admit } from '../../world/features/alliance/membership.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { peopleOf } from '../../world/people/people.ts';
import { sendStatus } from '../net/court.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { button, enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { ennoble, fellow, founder, official, own, seat } from './fellows.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;
const COOLING_DOWN = '退盟未超过24小时，暂时无法申请加入';

async function outside(): Promise<Played> {
  const game = await played(ennoble);
  await enter(SceneCommand.SHOW_NO_ALLIANCE);
  return game;
}

/** Opens the page of an alliance that somebody else has founded. */
async function inside(job: Union.Job) {
  const game = await played(ennoble);
  const president = founder('甲', game.world);
  game.happen((player) => seat(player, own(president), job));
  await enter(SceneCommand.SHOW_ALLIANCE);
  return { game, president };
}

/** Opens the page of the player's own alliance, with the members' buttons. */
async function presiding(): Promise<Played> {
  const game = await played((player) => {
    ennoble(player);
    alliancesOf(player).push(newAlliance(player, 123_456, '自家盟'));
    admit(alliancesOf(player).at(-1)!, player);
  });
  await enter(SceneCommand.SHOW_ALLIANCE);
  await summon();
  return game;
}

async function summon(): Promise<void> {
  press('执事');
  await later(700);
}

/** Taps texts, or buttons with these labels, one after another. */
async function go(...steps: readonly string[]): Promise<void> {
  for (const step of steps) {
    if (shows(step)) tap(step, -1);
    else press(step);
    await later(600);
  }
}

test('a refused name can be mended, and a founding whose answer is lost still leads in', async () => {
  const game = await outside();
  await go('创建联盟', '创建联盟');
  expect(shows('请输入联盟名称~')).toBe(true);
  const { nameTextInput, slogonOutTextInput } = view(AllianceCreateDialog);
  // Each of these emojis consists of two characters. The field must not accept more of them than the server does.
  const field = slogonOutTextInput.el as HTMLTextAreaElement;
  field.value = '❤️'.repeat(30);
  field.dispatchEvent(new InputEvent('input'));
  for (const [name, refusal] of [
    ['清风社', '联盟名称已存在'],
    ['<i>盟</i>', '包含敏感词'],
  ] as const) {
    nameTextInput.text = name;
    await go('创建联盟', '确定');
    expect([shows(refusal), nameTextInput.text]).toEqual([true, name]);
  }

  nameTextInput.text = '新盟';
  game.way.isSlow = true;
  await go('创建联盟', '确定', '创建联盟');
  expect(shows('确定')).toBe(false);
  await game.lose();
  await later();
  expect([view(AllianceNewsDialog).createBox.visible, views(Dialog), count(game.player, resources.gold)]).toEqual([
    true,
    [],
    500,
  ]);
  expect(shows('我的职位: 盟主')).toBe(true);
});

test('an application goes to the alliance that is shown, and its grant leads in from wherever it was made', async () => {
  const game = await outside();
  await go('查询联盟');
  const { unionIDTextInput: field } = view(AllianceSearchDialog);
  const search = async (id: string) => {
    field.text = id;
    await go('查询');
  };
  await search('12345');
  await go('申请入盟');
  expect([shows('联盟不存在'), sent(Action.SEARCH_UNION), sent(Action.APPLY_FOR_UNION)]).toEqual([true, 0, 0]);

  await search('100001');
  game.way.isSlow = true;
  await search('100138');
  await later(2000);
  await go('申请入盟');
  expect([shows('联盟不存在'), sent(Action.APPLY_FOR_UNION)]).toEqual([false, 0]);
  game.way.isSlow = false;
  game.way.arrive();
  await later(400);
  // The answer of another server may lack the alliance's number.
  game.way.isDeaf = true;
  await search('100138');
  line().push(Response.SEARCH_UNION_RESULT, 'SearchUnionResult', { union: { info: { name: '铁血盟' } } });
  sendStatus(Action.SEARCH_UNION);
  game.way.isDeaf = false;
  await later(400);
  field.text = '100001';
  await go('申请入盟');
  expect(shows('已申请')).toBe(true);

  await go('关闭', '联盟榜单', '清风社(lv:10)');
  game.wait(6);
  await later();
  expect([view(AllianceNewsDialog).nameLab.text, views(Dialog)]).toEqual(['铁血盟', []]);
  expect(texts().some((text) => text.startsWith('欢迎新来'))).toBe(true);
});

test('a full alliance says so, whether or not the ranking knew; an answer that comes too late opens nothing', async () => {
  const game = await outside();
  await go('联盟榜单');
  game.happen((player) => {
    const [first] = alliancesOf(player);
    const free = peopleOf(player).filter((person) => !allianceOf(person));
    for (const person of free.slice(0, freeSeats(first!))) admit(first!, person);
  });
  for (let i = 0; i < 2; i++) {
    tap('申请加入');
    await later(0);
    expect([shows('联盟成员已满'), sent(Action.APPLY_FOR_UNION)]).toEqual([true, 1]);
    await later(1100);
    await go('关闭', '联盟榜单');
  }
  game.way.isSlow = true;
  for (const steps of [
    ['清风社(lv:10)', '关闭'],
    ['联盟榜单', '退出'],
  ]) {
    await go(...steps);
    game.way.arrive();
    await later();
    expect(views(Dialog)).toEqual([]);
  }
});

test('whoever leaves is told so once, waits a day, and may then join at random', async () => {
  const { game } = await inside(JOB_MEMBER);
  await summon();
  expect(view(AllianceUI).btnList.array).toHaveLength(5);
  await go('成员', '退出联盟', '确定');
  expect(shows('退出成功')).toBe(true);
  await go('随机入盟');
  expect([shows(COOLING_DOWN), sent(Action.RANDOM_JOIN_UNION)]).toEqual([true, 0]);
  await later(9000);
  expect(texts().some((text) => /^23:59:5[01]$/.test(text))).toBe(true);

  game.wait(DAY);
  game.way.isSlow = true;
  await go('随机入盟', '随机入盟');
  game.way.arrive();
  await later();
  expect([sent(Action.RANDOM_JOIN_UNION), view(AllianceNewsDialog).nameLab.text]).toEqual([1, own(game).name]);
});

test('whoever is let in by a record that also tells of the bosses is led in by the answer', async () => {
  const game = await outside();
  game.way.isDeaf = true;
  await go('随机入盟');
  const union = {
    id: 1,
    info: { name: '铁血盟' },
    levelData: { level: 1, upgradeNeedExp: 500 },
    exp: 0,
    dungeons: [{ id: 1, hp: 9 }],
  };
  line().push(Response.UNION_DATA, 'UnionData', { union, job: JOB_MEMBER });
  line().push(Response.STATUS, 'Status', { action: Action.RANDOM_JOIN_UNION, code: Code.SUCCESS });
  await later();
  expect([views(NoAllianceUI), view(AllianceNewsDialog).nameLab.text]).toEqual([[], '铁血盟']);
});

test.each([
  ['the usher is on his way', ['执事']],
  ['the news are open', ['更多']],
  ['he renames the alliance', ['管理', '联盟信息', '改名']],
  ['he looks at applications', ['管理', '入盟申请']],
  ['he is asked whether to leave', ['成员', '退出联盟']],
  ["he reads another's card", ['榜单', '清风社(lv:10)']],
])('expelled while %s, a player finds nothing of the alliance left', async (_, steps) => {
  const { game, president } = await inside(JOB_VICE_PRESIDENT);
  await summon();
  await go(...steps);
  president.ask(Action.EXILE_UNION_MEMBER, { memberID: game.player.id });
  await later(2000);
  expect([shows('随机入盟'), views(Dialog), views(AllianceUI)]).toEqual([true, [], []]);
  await go('退出');
  expect([views(Dialog), sent(Action.GET_UNION_DUNGEONS)]).toEqual([[], 1]);
  expect(retrieveProxy(ChatProxy).isOpen(Channel.ID.UNION)).toBe(false);
});

test('so does one who is expelled while the page is still loading', async () => {
  const game = await played(ennoble);
  const president = founder('甲', game.world);
  game.happen((player) => seat(player, own(president), JOB_MEMBER));
  sendNotification(SceneCommand.SHOW_ALLIANCE);
  president.ask(Action.EXILE_UNION_MEMBER, { memberID: game.player.id });
  await later();
  expect([shows('随机入盟'), views(AllianceUI)]).toEqual([true, []]);
});

test('a dissolution is told by name and leads back to the map, also when it was missed', async () => {
  const { game, president } = await inside(JOB_ELITE);
  await summon();
  await go('成员');
  game.way.isSlow = true;
  president.ask(Action.DISSOLVE_UNION);
  await game.lose();
  await later();
  expect(shows('甲之盟 已被 甲 解散！')).toBe(true);
  await go('确定');
  expect([shows('随机入盟'), views(Dialog), views(AllianceUI)]).toEqual([false, [], []]);
});

test('news come on top and are never markup; a boss brings the usher out, and the page asks only while it is open', async () => {
  const { game, president } = await inside(JOB_MEMBER);
  const page = view(AllianceUI);
  game.wait(endOfDay(game.world.now) + HOUR - game.world.now);
  president.ask(Action.SET_UNION_JOB, { memberID: game.player.id, job: JOB_ELITE });
  expect([page.news.msgDescBox.text, shows('我的职位: 精英')]).toEqual([
    '被 盟主 甲 任命为 精英'.replaceAll(' ', '\u00a0'),
    true,
  ]);
  const news = [91, 90].map((id) => ({ id, type: UnionNews.Type.TRANSFER, actor: `<b>${id}`, transfer: { acceptor: '_any_' } }));
  line().push(Response.UNION_DATA, 'UnionData', { union: { newsBoard: { news } } });
  expect(page.news.msgDescBox.text).toBe('<b>91把联盟转让给_any_');
  expect(retrieveProxy(UnionProxy).data!.union!.newsBoard!.news.map(({ id }) => id)).toEqual([91, 90, 3, 2, 1]);
  line().push(Response.UNION_DATA, 'UnionData', { union: { newsBoard: { clear: true } } });
  expect([shows('暂无消息'), button('更多').visible]).toEqual([true, false]);

  president.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: 1, type: OpenUnionDungeon.Type.GOLD });
  await later(700);
  expect([shows('副本BOSS已开启，大人快快前去支援！'), page.funBox.visible]).toEqual([true, true]);
  const asked = sent(Action.GET_UNION_DUNGEONS);
  sendNotification(SceneCommand.CLOSE_ALLIANCE);
  president.ask(Action.CONSTRUCT_UNION, { id: 1 });
  await later(700);
  expect([sent(Action.GET_UNION_DUNGEONS), page.infoBox.visible, page.guideBox.locked]).toEqual([asked, true, false]);
});

test('a server that tells all news with its bosses is asked for them once', async () => {
  const { game } = await inside(JOB_MEMBER);
  await later();
  const tell = () => {
    const newsBoard = { news: own(game).news };
    setTimeout(() => line().push(Response.UNION_DATA, 'UnionData', { union: { newsBoard, dungeons: [{ id: 1 }] } }), 20);
  };
  const stop = listen(UnionCommand.UNION_GET_UNION_DUNGEONS_STATUS, tell);
  const before = sent(Action.GET_UNION_DUNGEONS);
  sendNotification(UnionCommand.UNION_GET_UNION_DUNGEONS_REQ);
  await later(2000);
  stop();
  expect(sent(Action.GET_UNION_DUNGEONS) - before).toBe(1);
});

test('two quick taps let one applicant in, and the badge goes with the last of them', async () => {
  const game = await presiding();
  const badge = () => view(AllianceUI).btnList.getCell(0)!.chatIcon.visible;
  const askers = ['乙', '丙', '丁'].map((name) => official(name, game.world));
  for (const asker of askers) asker.ask(Action.APPLY_FOR_UNION, { unionID: 123_456 });
  expect(badge()).toBe(true);
  await go('管理', '入盟申请');
  tap('接受');
  tap('接受');
  await later(0);
  expect([shows('申请人数: 2'), shows('成员: 2/12')]).toEqual([true, true]);

  // An applicant who is gone keeps his row. A new one comes last, and isn't rejected by a tap that was meant for the others.
  const row = (index: number) => view(AllianceManageAccessionDialog).list.getCell(index)!;
  const names = () => view(AllianceManageAccessionDialog).list.cells.map(({ itemNameabel }) => itemNameabel.text);
  await later(400);
  askers[1]!.ask(Action.RANDOM_JOIN_UNION);
  official('戊', game.world).ask(Action.APPLY_FOR_UNION, { unionID: 123_456 });
  await later();
  expect([names(), row(0).disabled, shows('申请人数: 2')]).toEqual([['丙', '丁', '戊'], true, true]);
  game.world.moveClock(5);
  official('己', game.world).ask(Action.APPLY_FOR_UNION, { unionID: 123_456 });
  await go('一键拒绝');
  expect([names(), badge()]).toEqual([['己'], true]);

  game.world.moveClock(5);
  game.way.isSlow = true;
  await go('一键拒绝');
  await game.lose();
  expect([shows('申请人数: 0'), badge()]).toEqual([true, false]);

  for (const allowed of [true, false]) {
    await go('允许其他玩家随意加入');
    expect(own(game).allowRandomJoin).toBe(allowed);
  }

  // Another server may only answer, without pushing the changed record.
  game.way.isDeaf = true;
  await go('允许其他玩家随意加入');
  sendStatus(Action.SET_UNION_INFO);
  await later(400);
  game.way.isDeaf = false;
  game.give(resources.coin);
  await later();
  expect(button('允许其他玩家随意加入').el.ariaChecked).toBe('true');
});

test('the editor saves what was typed, an emptied text too, and keeps a refused name', async () => {
  const game = await presiding();
  game.happen(() => Object.assign(own(game), { slogonIn: '旧公告', qq: 4321 }));
  await go('管理', '联盟信息');
  const editor = view(AllianceManageInfoDialog);
  const rename = async (name: string) => {
    await go('改名');
    expect(view(ChangeNameDialogUI).editName.maxChars).toBe(8);
    view(ChangeNameDialogUI).editName.text = name;
    await go('确定', '保存');
  };
  editor.slogonInTextInput.text = '';
  editor.slogonOutTextInput.text = '来\n\n\n吧';
  await rename('清风社');
  expect([shows('联盟名称已存在'), editor.nameLab.text, own(game).slogonIn]).toEqual([true, '清风社', '旧公告']);
  const request = vi.spyOn(NetProxy.prototype, 'requestMsg');
  await rename('新名');
  // All fields are sent, because another server may empty those that are missing.
  const info = { name: '新名', weixin: '', qq: 4321, slogonIn: '', slogonOut: '来\n\n\n吧' };
  expect(request).toHaveBeenCalledWith({ id: Action.SET_UNION_INFO, info });
  const { nameLabel, announceLabel } = view(AllianceUI);
  expect([shows('保存成功'), nameLabel.text, announceLabel.text]).toEqual([true, '新名', '暂无公告']);
  expect(own(game)).toMatchObject({ slogonOut: '来 吧', qq: 4321 });
});

test('whoever has just come in reads so, though the device’s clock is an hour fast', async () => {
  await played((player) => {
    ennoble(player);
    player.world.moveClock(-3600);
    alliancesOf(player).push(newAlliance(player, 123_456, '自家盟'));
    admit(alliancesOf(player).at(-1)!, player);
  });
  await enter(SceneCommand.SHOW_ALLIANCE);
  await summon();
  await go('成员');
  expect([shows('0分钟前'), shows('1小时前')]).toEqual([true, false]);
});

test('jobs are given up to their limit, to the member who was chosen last, and an expulsion happens once', async () => {
  const game = await presiding();
  const [first, second] = ['乙', '丙'].map((name) => fellow(name, game, JOB_MEMBER));
  const choose = async (name: string) => {
    const cell = view(AllianceMembersDialog).list.cells.find(({ itemName }) => itemName.text.startsWith(name));
    cell!.btn.touch();
    await later(400);
  };
  await go('成员');
  await choose('乙');
  await go('副盟主（0/1）');
  expect([shows('任命成功'), shows('乙（副盟主）'), jobOf(first!.player)]).toEqual([true, true, JOB_VICE_PRESIDENT]);
  await view(Dialog).close(false);
  await choose('丙');
  await go('副盟主（1/1）');
  expect(sent(Action.SET_UNION_JOB)).toBe(1);

  game.way.isSlow = true;
  await go('精英（0/2）');
  await game.lose();
  await later(400);
  expect([shows('丙（精英）'), shows('职位变更')]).toEqual([true, true]);
  await go('逐出成员', '逐出成员');
  await later(1000);
  expect([sent(Action.EXILE_UNION_MEMBER), shows('丙（精英）'), shows('职位变更'), jobOf(second!.player)]).toEqual([
    1,
    false,
    false,
    undefined,
  ]);
});

test('the list of members forgets whoever has left', async () => {
  const game = await presiding();
  const [leaver] = ['乙', '丙'].map((name) => fellow(name, game, JOB_MEMBER));
  const listed = () => ['乙（成员）', '丙（成员）'].map(shows);
  await go('成员');
  expect(listed()).toEqual([true, true]);
  leaver!.ask(Action.EXIT_UNION);
  await view(Dialog).close(false);
  await go('成员');
  expect(listed()).toEqual([false, true]);
});

test('the presidency passes for its price, and the menu then knows its vice-president', async () => {
  const game = await presiding();
  const heir = fellow('乙', game, JOB_VICE_PRESIDENT);
  const leaver = fellow('丙', game, JOB_VICE_PRESIDENT);
  game.happen(() => (own(game).fortune = 999));
  await go('管理', '盟主转让');
  expect(shows('丙（副盟主）')).toBe(true);
  leaver.ask(Action.EXIT_UNION);
  await later();
  expect([shows('乙（副盟主）'), shows('丙（副盟主）')]).toEqual([true, false]);
  await go('转让');
  expect([shows('联盟财富不足'), shows('转让对象: 3日内登录过的副盟主'), shows('联盟管理')]).toEqual([true, true, false]);
  game.happen(() => own(game).fortune++);
  await go('转让', '确定');
  expect([shows('转让成功'), jobOf(heir.player)]).toEqual([true, JOB_PRESIDENT]);
  await go('管理');
  expect([shows('入盟申请'), shows('解散联盟')]).toEqual([true, false]);
});

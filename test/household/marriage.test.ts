import { expect, test } from 'vitest';
import { Action, Guide, Propose, ProposePresent, Response, Sex } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { MarriageChoseChildDialog } from '../../src/household/marriage/MarriageChoseChildDialog.ts';
import { MarriageProposeRecBtnDialog } from '../../src/household/marriage/MarriageProposeRecBtnDialog.ts';
import { MarriageProposeRecDialog } from '../../src/household/marriage/MarriageProposeRecDialog.ts';
import { MarriageProposeReqDialog } from '../../src/household/marriage/MarriageProposeReqDialog.ts';
import { MarriageSuccessUI } from '../../src/household/marriage/MarriageSuccessUI.ts';
import { MarriageUI } from '../../src/household/marriage/MarriageUI.ts';
import { MatchmakerCommand } from '../../src/household/MatchmakerCommand.ts';
import { MatchmakerProxy } from '../../src/household/MatchmakerProxy.ts';
import { Dialog } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GoldNoEnoughDialogUI } from '../../src/ui/common/dialogs/GoldNoEnoughDialogUI.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { guide } from '../../world/features/home/guide.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { count, owned, resources } from '../../world/features/items/purse.ts';
import { characters } from '../../world/people/people.ts';
import type { Player } from '../../world/Player.ts';
import { tapOn } from '../finger.ts';
import { player, pushLate, sendGame, sendStatus } from '../net/court.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { type Newcomer, newcomer } from '../world/newcomer.ts';

const { MALE, FEMALE } = Sex;
const { USER, SERVER } = Propose.Type;
const present = ProposePresent.Type.GOLD;
type Family = Readonly<Record<string, readonly [sex: Sex, degree: number, force?: number]>>;

let game: Played;
const gold = () => count(game.player, resources.gold);

/** Gives a player grown children, with ids from 1. Force is their only attribute. */
function found(player: Player, family: Family): void {
  addWife(player, 2018);
  owned(player)[resources.gold] = 1000;
  for (const [name, [sex, degree, force = 100]] of Object.entries(family)) {
    Object.assign(bringUp(player, 2018, sex, degree), { name, attributes: { force, intelligence: 0, politics: 0, charm: 0 } });
  }
}

async function openHall(family: Family): Promise<void> {
  game = await played((player) => found(player, family));
  await enter(SceneCommand.SHOW_MARRIAGE);
}

function neighbour(family: Family): Newcomer {
  const other = newcomer('邻居', game.world);
  game.world.happen(() => found(other.player, family));
  return other;
}
const askFor = (other: Newcomer, childID: number) =>
  other.ask(Action.PROPOSE, { type: USER, childID, userNum: game.player.num, present });
const propose = (childID: number, userNum?: string) =>
  sendNotification(MatchmakerCommand.MATCHMAKER_PROPOSE_REQ, {
    childID,
    present,
    ...(userNum ? { type: USER, userNum } : { type: SERVER }),
  });

async function choose(way: '招亲' | '提亲'): Promise<void> {
  tap('提亲');
  await later();
  press(way);
  await later();
}
/** Chooses to pay with gold, and agrees to the price. */
async function pay(): Promise<void> {
  tap('确定', 0);
  await later();
  tap('确定', -1);
  await later();
}
/** Taps the wedding's page to see the rewards, and then to close it. */
async function celebrate(): Promise<void> {
  const { blackView } = view(MarriageSuccessUI);
  for (const ms of [100, 1500, 400]) {
    blackView.touch();
    await later(ms);
  }
}
const listed = (names: string) =>
  texts()
    .filter((text) => text.length === 1 && names.includes(text))
    .join('');

test('the hall lists who proposes first, then by degree and attributes; a stop gives the price back once', async () => {
  await openHall({ 甲: [MALE, 3, 900], 乙: [FEMALE, 5], 丙: [MALE, 3, 1200], 丁: [FEMALE, 2] });
  const other = neighbour({});
  propose(4, other.player.num);
  expect(listed('甲乙丙丁')).toBe('乙乙丙甲丁');
  await enter(SceneCommand.CLOSE_MARRIAGE);
  await enter(SceneCommand.SHOW_MARRIAGE);
  // The first name belongs to the selected child, who also shows above the list.
  expect(listed('甲乙丙丁')).toBe('丁丁乙丙甲');
  tap('丁');
  expect(shows(`正向邻居（编号: ${other.player.num}）提亲中...`)).toBe(true);
  await later(3500);
  expect(shows('（倒计时）11:59:56')).toBe(true);

  game.wait(DAY);
  expect([shows('已超时，请终止'), retrieveProxy(MatchmakerProxy).haveNews]).toEqual([true, true]);
  const before = gold();
  game.way.isSlow = true;
  tap('终止联姻');
  tap('终止联姻');
  game.way.arrive();
  await later(0);
  expect([sent(Action.STOP_PROPOSAL), shows('终止成功，已返还 元宝+100'), gold() - before]).toEqual([1, true, 100]);
  await later(1100);
  expect(listed('甲乙丙丁')).toBe('丁丁乙丙甲');
  expect(shows('终止联姻')).toBe(false);
});

test('a wrong number and too little gold say so and cost nothing; a proposal whose answer is lost is made once', async () => {
  await openHall({ 甲: [MALE, 3] });
  await choose('提亲');
  const { textInput } = view(MarriageProposeReqDialog);
  for (const [number, words] of [
    ['123', '请输入正确的玩家编号'],
    [game.player.num, '不能向自己提亲'],
  ] as const) {
    textInput.text = number;
    tap('确定', 0);
    expect(shows(words)).toBe(true);
  }
  // Typing a number selects the proposal to one player, whatever was selected before.
  tap('全服提亲');
  textInput.text = '1234567890';
  textInput.el.dispatchEvent(new InputEvent('input'));
  await pay();
  expect([shows('用户不存在'), textInput.text, gold()]).toEqual([true, '1234567890', 1000]);

  tap('全服提亲');
  game.give(resources.gold, -900);
  await later();
  await pay();
  expect([views(GoldNoEnoughDialogUI).length, sent(Action.PROPOSE)]).toEqual([1, 1]);
  await enter(SceneCommand.CLOSE_GOLD_NO_ENOUGH_DIALOG);
  game.give(resources.gold, 900);
  await later();

  game.way.isSlow = true;
  await pay();
  tap('确定', 0);
  await game.lose();
  await later();
  expect([views(Dialog), shows('正向全服招亲中...'), gold()]).toEqual([[], true, 850]);
});

test('marriages are celebrated one after another when the hall opens, and one that comes meanwhile waits its turn', async () => {
  await openHall({ 甲: [MALE, 1], 乙: [MALE, 2], 丙: [FEMALE, 1] });
  propose(1, characters[0]!.num);
  propose(2, characters[0]!.num);
  await enter(SceneCommand.CLOSE_MARRIAGE);
  game.wait(HOUR);
  const other = neighbour({ 婿: [MALE, 1] });
  propose(3);
  expect(sent(Action.CONFIRM_NEW_MARRIAGE)).toBe(0);
  await enter(SceneCommand.SHOW_MARRIAGE);

  const celebrated = [view(MarriageSuccessUI).leftNameLab.text];
  other.ask(Action.APPROVE_PROPOSAL, { type: SERVER, childID: 1, present, proposalID: offerTo(other) });
  for (let page = 0; page < 3; page++) {
    expect(view(MarriageSuccessUI).leftNameLab.text).toBe(celebrated.at(-1));
    await celebrate();
    celebrated.push(...views(MarriageSuccessUI).map(({ leftNameLab }) => leftNameLab.text));
  }
  expect([celebrated, view(MarriageUI).childInfoBox.visible]).toEqual([['乙', '丙', '甲'], false]);

  tap('已婚子嗣');
  expect([shows('亲家: 邻居'), view(MarriageUI).leftIconImg.skin]).toEqual([true, expect.stringContaining('girl1')]);
  press('联姻录');
  await later();
  expect(texts().slice(-6)).toEqual(['1', characters[0]!.name, '2', '2', '邻居', '1']);
});

test('whoever married while the line was lost is celebrated once: when the player asks for it, if it waits for him', async () => {
  await openHall({ 甲: [MALE, 1] });
  await enter(SceneCommand.CLOSE_MARRIAGE);
  game.way.isDeaf = true;
  const matchmaker = { married: [{ id: 1, name: '甲', sex: MALE, status: 1 } as const], hasNewMarriage: true };
  sendGame({ home: { ...player.home, matchmaker }, misc: { guide: { done: Object.values(Guide.Type) } } });
  await later();
  expect(views(MarriageSuccessUI)).toEqual([]);
  await enter(SceneCommand.SHOW_MARRIAGE);
  line().push(Response.MARRIAGE_DATA, 'MarriageData', { marriages: [{ child: matchmaker.married[0]! }] });
  sendStatus(Action.CONFIRM_NEW_MARRIAGE);
  expect(view(MarriageSuccessUI).leftNameLab.text).toBe('甲');
});

test('the open record of marriages names whoever has just become an in-law', async () => {
  await openHall({ 甲: [MALE, 3] });
  const other = neighbour({ 媳: [FEMALE, 3] });
  propose(1);
  tap('已婚子嗣');
  press('联姻录');
  await later();
  const before = shows('暂无排名');
  other.ask(Action.APPROVE_PROPOSAL, { type: SERVER, childID: 1, present, proposalID: offerTo(other) });
  await later();
  await celebrate();
  expect([before, shows('暂无排名'), shows('邻居')]).toEqual([true, false, true]);
});

/** The id of the first proposal that the server offers to another player's first child. */
function offerTo(other: Newcomer): number {
  other.ask(Action.GET_GLOBAL_PROPOSALS, { childID: 1 });
  return other.got(Response.GLOBAL_PROPOSALS)!.proposals[0]!.id!;
}

test('a proposal that somebody else took first leaves the list; accepting another with a lost answer marries once', async () => {
  await openHall({ 甲: [MALE, 3] });
  const other = neighbour({ 婿: [MALE, 3], 媳: [FEMALE, 3] });
  await choose('招亲');
  const offered = () => retrieveProxy(MatchmakerProxy).globalProposals!.proposals.length;
  const before = offered();
  other.ask(Action.APPROVE_PROPOSAL, { type: SERVER, childID: 1, present, proposalID: offerTo(other) });
  tap('联姻', 0);
  await later();
  await pay();
  expect([shows('对方已与别人联姻'), offered(), gold()]).toEqual([true, before - 1, 1000]);
  await later(1300);
  expect(views(Dialog)).toHaveLength(1);

  other.ask(Action.PROPOSE, { type: SERVER, childID: 2, present });
  await enter(SceneCommand.CLOSE_MARRIAGE_PROPOSE_REC);
  await choose('招亲');
  other.ask(Action.STOP_PROPOSAL, { childID: 2 });
  view(MarriageProposeRecDialog).list.getCell(0)!.funBtn.touch();
  await later();
  await pay();
  expect([shows('对方已终止提亲'), gold()]).toEqual([true, 1000]);
  await later(1300);

  tap('联姻', 0);
  await later();
  game.way.isSlow = true;
  await pay();
  await game.lose();
  await later();
  expect(view(MarriageSuccessUI).leftNameLab.text).toBe('甲');
  await celebrate();
  tap('已婚子嗣');
  expect([views(Dialog), listed('甲'), gold()]).toEqual([[], '甲', 850]);
});

test('a late list is never shown for another child, and a lost one is asked for again', async () => {
  await openHall({ 甲: [MALE, 3], 乙: [FEMALE, 2] });
  game.way.isSlow = true;
  await choose('招亲');
  await enter(SceneCommand.CLOSE_MARRIAGE_PROPOSE_REC);
  tap('乙');
  await choose('招亲');
  expect(shows('联姻')).toBe(false);
  await game.lose();
  expect([shows('联姻'), texts().slice(texts().indexOf('招亲对象')).includes('身份: 举人')]).toEqual([true, false]);
});

test('a list that comes behind its answer is shown, and asked for no more', async () => {
  await openHall({ 甲: [MALE, 3] });
  pushLate(Response.GLOBAL_PROPOSALS);
  await choose('招亲');
  await later(5000);
  expect([shows('联姻'), sent(Action.GET_GLOBAL_PROPOSALS)]).toEqual([true, 1]);
});

test('received proposals are refused one by one, also in haste, or taken by a child who fits', async () => {
  await openHall({ 甲: [MALE, 3, 200], 乙: [MALE, 3, 900], 丙: [FEMALE, 3], 丁: [MALE, 2], 戊: [MALE, 3] });
  const other = neighbour({ 春: [FEMALE, 1], 夏: [FEMALE, 1], 秋: [FEMALE, 3], 冬: [FEMALE, 1] });
  for (const childID of [1, 2, 3, 4]) askFor(other, childID);
  propose(5);
  expect(view(MarriageUI).numLab.text).toBe('4');
  press('求亲帖');
  await later();

  game.way.isSlow = true;
  for (const row of [1, 1, 0]) {
    tap('拒绝', row);
    await later(400);
  }
  game.way.isSlow = false;
  game.way.arrive();
  await later(400);
  tap('拒绝', 0);
  expect([listed('春夏秋冬'), sent(Action.REJECT_PROPOSAL)]).toEqual(['秋冬', 2]);

  await later(400);
  tap('选择孩子', 0);
  await later();
  const fitting = () => view(MarriageChoseChildDialog).childList.array.map((child) => (child as { name: string }).name);
  expect(fitting()).toEqual(['乙', '甲']);
  tap('属性升序');
  expect([fitting(), shows('属性降序')]).toEqual([['甲', '乙'], true]);
  tap('联姻', 0);
  await later();
  await pay();
  expect(view(MarriageSuccessUI).rightNameLab.text).toBe('秋');
  await celebrate();
  expect([views(Dialog).length, listed('秋冬')]).toEqual([1, '冬']);

  // Only the proposals on the screen are refused, and not one that arrives while the request is under way.
  game.way.isSlow = true;
  other.ask(Action.STOP_PROPOSAL, { childID: 1 });
  askFor(other, 1);
  tap('一键拒绝');
  game.way.isSlow = false;
  game.way.arrive();
  await later(400);
  expect(listed('春秋冬')).toBe('春');
  tap('一键拒绝');
  expect([shows('暂无提亲请求'), shows('一键拒绝')]).toEqual([true, false]);
});

test('what a server only nods to is over all the same: a proposal that is stopped, and those that are refused', async () => {
  await openHall({ 甲: [MALE, 3] });
  const other = neighbour({ 春: [FEMALE, 1], 夏: [FEMALE, 1], 秋: [FEMALE, 1] });
  propose(1);
  for (const childID of [1, 2, 3]) askFor(other, childID);
  game.way.isDeaf = true;
  tap('终止联姻');
  sendStatus(Action.STOP_PROPOSAL);
  await later(1500);
  expect([shows('终止联姻'), view(MarriageUI).proposeBtn.locked]).toEqual([false, false]);

  press('求亲帖');
  await later();
  tap('拒绝', 0);
  sendStatus(Action.REJECT_PROPOSAL);
  await later(400);
  expect(listed('春夏秋')).toBe('夏秋');
  // A proposal to the whole server may have the same id as one of these.
  const proposalID = retrieveProxy(MatchmakerProxy).data!.userProposals[0]!.id!;
  sendNotification(MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_REQ, { type: SERVER, childID: 1, present, proposalID });
  sendStatus(Action.APPROVE_PROPOSAL);
  expect(listed('春夏秋')).toBe('夏秋');
  tap('一键拒绝');
  // The proposals are also gone if the player closes the dialog before the answer.
  sendNotification(SceneCommand.CLOSE_MARRIAGE_PROPOSE_REC_BTN);
  await later();
  sendStatus(Action.REJECT_PROPOSAL);
  press('求亲帖');
  await later();
  expect(shows('暂无提亲请求')).toBe(true);
});

test('a push that tells only what has changed of a child leaves it its proposal', async () => {
  await openHall({ 甲: [MALE, 3] });
  propose(1);
  line().push(Response.MATCHMAKER, 'Matchmaker', { single: [{ id: 1, attrs: [{ id: 'force', value: 300 }] }] });
  expect([shows('武力: 300'), shows('终止联姻')]).toEqual([true, true]);
});

test('a proposal with the number 0 can be taken like any other', async () => {
  await openHall({ 甲: [MALE, 3] });
  await choose('招亲');
  line().push(Response.GLOBAL_PROPOSALS, 'GlobalProposals', { proposals: [{ name: '春', sex: FEMALE, status: 3 }] });
  view(MarriageProposeRecDialog).updateData();
  tap('联姻');
  await later();
  await pay();
  expect(sent(Action.APPROVE_PROPOSAL)).toBe(1);
});

test('what comes in takes neither the chosen child nor the next suitor under the finger; who has nobody to choose learns why', async () => {
  await openHall({ 甲: [MALE, 3], 乙: [FEMALE, 5], 丙: [MALE, 3] });
  const other = neighbour({ 春: [FEMALE, 3], 夏: [FEMALE, 1], 秋: [FEMALE, 1] });
  for (const childID of [1, 3]) propose(childID, other.player.num);
  tap('丙');
  for (const childID of [1, 2, 3]) askFor(other, childID);
  expect([view(MarriageUI).chNameLabel.text, view(MarriageUI).numLab.text]).toEqual(['丙', '3']);

  press('求亲帖');
  await later(500);
  tap('选择孩子', 0);
  await later();
  expect([shows('甲、丙正在提亲，先在姻缘祠终止联姻，方可另结良缘'), shows('属性升序')]).toEqual([true, false]);
  await enter(SceneCommand.CLOSE_MARRIAGE_CHOSE_CHILD);
  tap('选择孩子', 1);
  await later();
  expect(shows('府上没有身份相当的待婚孩儿')).toBe(true);
  await enter(SceneCommand.CLOSE_MARRIAGE_CHOSE_CHILD);

  other.ask(Action.STOP_PROPOSAL, { childID: 1 });
  const reject = (): void => tapOn(view(MarriageProposeRecBtnDialog).childList.getCell(0)!.refuseBtn);
  reject();
  await later(150);
  reject();
  expect([listed('春夏秋'), sent(Action.REJECT_PROPOSAL)]).toEqual(['秋', 1]);

  await later(400);
  tap('选择孩子', 0);
  await later();
  other.ask(Action.STOP_PROPOSAL, { childID: 3 });
  await later();
  // The choice of a child closes when the proposal is withdrawn.
  expect(views(MarriageChoseChildDialog)).toEqual([]);
});

test('the matchmaker leads through both ways to a made-up couple, and nothing is proposed', async () => {
  game = await played((player) => {
    found(player, { 甲: [MALE, 3] });
    guide(player).done = guide(player).done.filter((lesson) => lesson !== Guide.Type.MATCHMAKER);
  });
  sendNotification(GuideCommand.CLOSE_GUIDE);
  await enter(SceneCommand.SHOW_MARRIAGE);
  const next = () => view(GuidePage).tapBox.touch();
  const steps = [
    ['少爷小姐都长大成人', () => tap('提亲')],
    ['招亲嘛', () => press('招亲')],
    ['这里都是全服', next],
    ['不妨点击提亲', () => press('提亲')],
    ['编号', next],
    ['编号', next],
    ['编号', next],
    ['恭喜老爷', next],
  ] as const;
  for (const [words, goOn] of steps) {
    expect(view(GuidePage).contentLab.el.textContent).toContain(words);
    goOn();
    await later(500);
  }
  expect(shows('属性: 2000')).toBe(true);
  view(MarriageSuccessUI).blackView.touch();
  expect([views(MarriageSuccessUI), views(Dialog), gold()]).toEqual([[], [], 1000]);
  expect(guide(game.player).done).toContain(Guide.Type.MATCHMAKER);
});

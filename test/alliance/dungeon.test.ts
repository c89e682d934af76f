import { expect, test } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, OpenUnionDungeon, Response, Union } from '../../content/proto/messages.ts';
import { AllianceCopyFightResultUI } from '../../src/alliance/dungeon/AllianceCopyFightResultUI.ts';
import { AllianceCopyFightUI } from '../../src/alliance/dungeon/AllianceCopyFightUI.ts';
import { AllianceCopyGuestSelectDialog } from '../../src/alliance/dungeon/AllianceCopyGuestSelectDialog.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { HOUR } from '../../world/calendar.ts';
import { endOfDay } from '../../world/facts.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { count, owned, resources } from '../../world/features/items/purse.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { button, enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import type { Newcomer } from '../world/newcomer.ts';
import { ennoble, founder, own, seat } from './fellows.ts';

const { JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;
const START = 1000;
let game: Played;
let president: Newcomer;

const read = (): string => texts().join('|');
const leaveResult = (): void => view(AllianceCopyFightResultUI).shape.touch();

async function atTheLadder(job: Union.Job): Promise<void> {
  game = await played((player) => {
    // Late in the evening no boss can be opened.
    player.world.moveClock(endOfDay(player.now) + 9 * HOUR - player.now);
    ennoble(player);
  });
  president = founder('盟主甲', game.world);
  game.happen((player) => seat(player, own(president), job));
  await enter(SceneCommand.SHOW_ALLIANCE, undefined);
  await enter(SceneCommand.SHOW_ALLIANCE_COPY_DIALOG);
}

/** The president opens the first boss; the player's first hero deals about half his health. */
async function beforeTheBoss(): Promise<void> {
  await atTheLadder(JOB_MEMBER);
  game.happen((player) => (heroes(player)[START]!.pills.force = 10_000));
  president.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: 1, type: OpenUnionDungeon.Type.GOLD });
  await later();
  press('进入');
  await later();
}

test.each([
  [JOB_MEMBER, ['仅盟主、副盟主可用财富开启', '仅盟主、副盟主及精英可元宝开启']],
  [JOB_ELITE, ['仅盟主、副盟主可用财富开启', '元宝不足']],
  [JOB_VICE_PRESIDENT, ['费用不足', '元宝不足']],
])('job %i with empty purses is told %j', async (job, words) => {
  await atTheLadder(job);
  game.happen((player) => (owned(player)[resources.gold] = 79));
  press('开启');
  await later();
  tap('选择', 0);
  tap('选择', 1);
  expect([words.filter(shows), sent(Action.OPEN_UNION_DUNGEON)]).toEqual([words, 0]);
});

test('the exact price opens a boss once; he counts down, and has escaped when his time is up', async () => {
  await atTheLadder(JOB_ELITE);
  game.happen((player) => (owned(player)[resources.gold] = 80));
  press('开启');
  await later();
  game.way.isSlow = true;
  tap('选择', 1);
  tap('选择', 1);
  game.way.arrive();
  game.way.isSlow = false;
  await later(0);
  expect([shows('开启成功'), sent(Action.OPEN_UNION_DUNGEON), count(game.player, resources.gold)]).toEqual([true, 1, 0]);
  await later(1600);
  const left = () => /结束倒计时: [\d:]+/.exec(read())![0];
  const before = left();
  await later(2000);
  expect([shows('选择'), shows('100.0%'), left() < before]).toEqual([false, true, true]);

  game.wait(endOfDay(game.world.now) - game.world.now - 600);
  expect([shows('boss已逃跑'), button('进入').visible]).toEqual([true, false]);
  game.wait(900);
  expect([shows('boss已逃跑'), button('开启').visible]).toEqual([false, true]);
  // A server may leave out the health of a boss who hasn't been opened. That doesn't mean that he is dead.
  line().push(Response.UNION_DATA, 'UnionData', { union: { dungeons: [{ id: 1 }] } });
  expect([shows('boss已击杀'), button('开启').visible]).toEqual([false, true]);
});

test('a hero strikes, is restored and kills the boss, whose ranking then tells of it', async () => {
  await beforeTheBoss();
  game.give(itemID('出战令'));
  game.way.isSlow = true;
  press('出战');
  press('退出');
  game.way.isSlow = false;
  game.way.arrive();
  await later(2400);
  expect(read()).toMatch(/血量: 49\.\d\d%.*对.?一级乞尸.?造成.?10\d\d\d.?点伤害/);
  leaveResult();
  expect(read()).toMatch(/大人: 新来\|属下门客 康来 对BOSS造成 10\d\d\d 伤害/);

  view(AllianceCopyFightUI).selectBox.touch();
  await later();
  view(AllianceCopyGuestSelectDialog).list.scrollTo(99);
  tap('恢复');
  await later();
  tap('确定');
  await later();
  expect(shows('恢复成功')).toBe(true);
  view(AllianceCopyGuestSelectDialog)
    .list.cells.find(({ nameLab }) => nameLab.text === '康来')!
    .fightBtn.touch();
  await later();
  press('出战');
  await later(2400);
  expect([shows('恭喜大人成功击杀一级乞尸'), count(game.player, itemID('木宝箱'))]).toEqual([true, 1]);
  leaveResult();
  tap('查看');
  await later();
  expect(read()).toMatch(/新来\|击杀了.?1.?级BOSS，联盟经验\+100.*排名: \|1\|总伤害: \|20000/);
  await enter(SceneCommand.CLOSE_ALLIANCE_COPY_FIGHT_RANK_DIALOG);
  press('退出');
  expect(shows('boss已击杀')).toBe(true);
});

test('a blow at a boss that others have killed shows that he is over; his ranking has no line of the player', async () => {
  await beforeTheBoss();
  game.happen(() => (heroes(president.player)[START]!.pills.force = 1e6));
  president.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: 1, heroID: START });
  press('出战');
  await later(0);
  expect([shows('派遣门客失败 code = 55'), shows('BOSS已被击杀，请查看副本战报')]).toEqual([true, true]);
  tap('查看');
  await later();
  expect(texts().filter((text) => text === '无')).toHaveLength(3);
});

test('an open fight follows the blows of others, and leaves the player the hero whom he has chosen', async () => {
  await beforeTheBoss();
  game.happen((player) => addHero(player, 1001));
  game.way.delay = () => 200;
  view(AllianceCopyFightUI).updateSelectedGuest(1001);
  const { attackLab, healthNumberLabel } = view(AllianceCopyFightUI);
  const before = [attackLab.text, healthNumberLabel.text];
  president.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: 1, heroID: START });
  await later(1500);
  expect([attackLab.text === before[0], healthNumberLabel.text === before[1]]).toEqual([true, false]);
  game.happen(() => addHero(president.player, 1002));
  game.happen(() => (heroes(president.player)[1002]!.pills.force = 1e6));
  president.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: 1, heroID: 1002 });
  await later(1500);
  expect(shows('BOSS已被击杀，请查看副本战报')).toBe(true);
});

test('a ladder that tells nothing of the blows is looked into once, and not with every line of the chat', async () => {
  await beforeTheBoss();
  line().push(Response.UNION_DATA, 'UnionData', { union: { dungeons: [{ id: 1, status: 1, hp: 1, maxHP: 9 }] } });
  await later(700);
  const before = sent(Action.ENTER_UNION_DUNGEON);
  for (let i = 0; i < 3; i++) {
    game.give(resources.coin);
    await later(700);
  }
  expect(sent(Action.ENTER_UNION_DUNGEON) - before).toBe(0);
});

test('whoever strikes while others do strikes once, and reads what he has done', async () => {
  await beforeTheBoss();
  game.way.delay = () => 150;
  president.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: 1, heroID: START });
  // By now the page is asking for the boss, because the president has struck him.
  await later(250);
  for (const wait of [150, 130]) {
    press('出战');
    await later(wait);
    expect([sent(Action.FIGHT_UNION_DUNGEON), button('出战').isShown]).toEqual([1, false]);
  }
  await later(2400);
  leaveResult();
  expect([button('出战').isShown, shows('大人: 新来')]).toEqual([true, true]);
});

test('a blow that waits for the login is the only one until its result has been read', async () => {
  await beforeTheBoss();
  game.happen((player) => addHero(player, 1001));
  game.world.cut(game.player);
  press('出战');
  await later(1000);
  line().happen('open');
  await later(1000);
  expect([sent(Action.FIGHT_UNION_DUNGEON), button('出战').isShown]).toEqual([1, false]);
  await later(1400);
  expect(views(AllianceCopyFightResultUI)).toHaveLength(1);
});

test('a boss who has escaped is told as one, and nobody is called to him any more', async () => {
  await beforeTheBoss();
  const call = '副本BOSS已开启，大人快快前去支援！';
  await enter(SceneCommand.CLOSE_ALLIANCE_COPY_FIGHT_PAGE);
  await enter(SceneCommand.CLOSE_ALLIANCE_COPY_DIALOG);
  expect(shows(call)).toBe(true);
  press('副本');
  await later(400);
  press('进入');
  await later();
  game.wait(endOfDay(game.world.now) - game.world.now - 600);
  await later(400);
  expect([shows('boss已逃跑'), shows('BOSS已被击杀，请查看副本战报')]).toEqual([true, false]);
  await enter(SceneCommand.CLOSE_ALLIANCE_COPY_FIGHT_PAGE);
  await enter(SceneCommand.CLOSE_ALLIANCE_COPY_DIALOG);
  expect(shows(call)).toBe(false);
});

test('a blow whose answer is lost leaves the next hero ready, and shows after the login; a silent line lets the player go', async () => {
  await beforeTheBoss();
  game.happen((player) => addHero(player, 1001));
  game.way.isSlow = true;
  press('出战');
  await game.lose();
  expect([/血量: 49/.test(read()), button('出战').isShown, views(AllianceCopyFightResultUI)]).toEqual([true, true, []]);

  game.way.isDeaf = true;
  press('出战');
  game.way.isDeaf = false;
  await later(13_000);
  expect(button('出战').isShown).toBe(true);

  game.way.isSlow = true;
  press('出战');
  expect(sent(Action.FIGHT_UNION_DUNGEON)).toBe(3);
  await later(8000);
  press('退出');
  game.way.arrive();
  await later(2000);
  expect([views(AllianceCopyFightUI), views(AllianceCopyFightResultUI)]).toEqual([[], []]);
});

test('whoever is expelled in mid-leap gets no result page, and asks for no bosses', async () => {
  await beforeTheBoss();
  press('出战');
  await later(800);
  const before = sent(Action.GET_UNION_DUNGEONS);
  president.ask(Action.EXILE_UNION_MEMBER, { memberID: game.player.id });
  await later(2000);
  expect([views(AllianceCopyFightUI), views(AllianceCopyFightResultUI), sent(Action.GET_UNION_DUNGEONS)]).toEqual([
    [],
    [],
    before,
  ]);
});

import { expect, test, vi } from 'vitest';
import { Action, type Aggress, Code, type Item, Response } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AggressFightDialog } from '../../src/contests/crusade/AggressFightDialog.ts';
import { AggressFightResultUI } from '../../src/contests/crusade/AggressFightResultUI.ts';
import { AggressItem } from '../../src/contests/crusade/AggressItem.ts';
import { AggressOneKeyDialog } from '../../src/contests/crusade/AggressOneKeyDialog.ts';
import { AggressRankDialog } from '../../src/contests/crusade/AggressRankDialog.ts';
import { AggressUIMediator } from '../../src/contests/crusade/AggressUIMediator.ts';
import { OtherUserInfoUI } from '../../src/home/people/OtherUserInfoUI.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { deeds, did } from '../../world/deeds.ts';
import { crusade } from '../../world/features/contests/crusade.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { pushLate, sendStatus } from '../net/court.ts';
import { line } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { grow } from './expeditions.ts';

let game: Played;
const LOSS = '网络曾中断，请查看刚才的操作是否成功';

async function marchTo(wave: number, soldiers?: number): Promise<void> {
  game = await played((player) => {
    grow(player, soldiers);
    crusade(player).wave = wave;
    did(player, 'crusadeWin', wave - 1);
  });
  await enter(SceneCommand.SHOW_AGGRESS);
}
async function challenge(): Promise<void> {
  views(AggressItem)[0]!.btn.touch();
  await later(400);
}
const closeDialog = (): void => view(AggressFightDialog).dialog.closeBtn.touch();
const enemyIDs = () => views(AggressItem).map(({ enemyID }) => enemyID);

test('a won fight ends on the numbers of the server, cannot be left, and brings the next wave', async () => {
  await marchTo(1, 100);
  // The player attacks before he hears of his new soldiers.
  game.way.isSlow = true;
  game.give(resources.soldier, 1e6);
  await challenge();
  closeDialog();
  game.way.arrive();
  game.way.isSlow = false;
  await later(21_000);
  const dialog = view(AggressFightDialog);
  const left = count(game.player, resources.soldier);
  expect([dialog.topPbLab.text, dialog.bottomPbLab.text]).toEqual(['士兵: 0', `士兵: ${left}`]);
  expect(texts()).toEqual(expect.arrayContaining([expect.stringMatching(/^成功讨伐第1波犯人/), '讨伐分数+1', '政绩+3']));
  expect(enemyIDs()).toEqual([1, 2, 3]);
  view(AggressFightResultUI).shape.touch();
  // The player first sees how the beaten wave slides out.
  await later(400);
  expect([views(AggressFightDialog), enemyIDs()]).toEqual([[], [1, 2, 3]]);
  await later(400);
  expect([views(AggressFightDialog), shows('第2波'), enemyIDs()]).toEqual([[], true, [4, 5, 6]]);
});

test('a lost fight leaves the wave, and without soldiers no other begins', async () => {
  await marchTo(51, 100);
  // The number of remaining soldiers may come after the answer.
  pushLate(Response.RESOURCE);
  await challenge();
  await later(21_000);
  expect([shows('请官老爷再接再厉哦'), view(AggressFightDialog).bottomPbLab.text]).toEqual([true, '士兵: 0']);
  view(AggressFightResultUI).shape.touch();
  await later(400);
  await challenge();
  expect([shows('士兵不足'), shows('第51波'), views(AggressFightDialog)]).toEqual([true, true, []]);
  await later(2000);
  tap('一键讨伐');
  await later(0);
  expect([shows('士兵不足'), views(AggressOneKeyDialog)]).toEqual([true, []]);
  await enter(SceneCommand.CLOSE_AGGRESS);
  await enter(SceneCommand.SHOW_AGGRESS);
  expect(shows('士兵不足')).toBe(false);
});

test('a dialog that is closed before it has asked fights nothing; one that is taken away later shows nothing more', async () => {
  await marchTo(1);
  views(AggressItem)[0]!.btn.touch();
  await later(250);
  closeDialog();
  await later(1000);
  expect(crusade(game.player).wave).toBe(1);

  for (const isSlow of [false, true]) {
    game.way.isSlow = isSlow;
    await challenge();
    sendNotification(SceneCommand.CLOSE_AGGRESS_FIGHT_DIALOG);
    await later();
    game.way.arrive();
    game.way.isSlow = false;
    await later(21_000);
    expect([views(AggressFightResultUI), shows(`第${isSlow ? 3 : 2}波`)]).toEqual([[], true]);
  }
});

test('a refused fight can be left, and one whose answer gets lost is fought once', async () => {
  await marchTo(1);
  game.way.isSlow = true;
  await challenge();
  closeDialog();
  await later();
  expect(views(AggressFightDialog)).toHaveLength(1);
  await game.lose();
  await later();
  expect([deeds(game.player).crusadeWin, views(AggressFightDialog), enemyIDs()]).toEqual([1, [], [4, 5, 6]]);

  game.way.isSlow = true;
  await challenge();
  sendStatus(Action.AGGRESS, Code.INVALID_ID);
  await later(400);
  expect(shows('战斗请求失败')).toBe(true);
  closeDialog();
  await later();
  expect(views(AggressFightDialog)).toEqual([]);
});

test('a fight that was never heard of says so after the next login', async () => {
  await marchTo(1);
  vi.spyOn(line(), 'send').mockImplementationOnce(() => {});
  await challenge();
  await game.lose();
  await later();
  expect([shows(LOSS), views(AggressFightDialog).length, crusade(game.player).wave]).toEqual([true, 0, 1]);
  // The client reports lost requests at most once a second. This lets the next test see its own report.
  await later(1000);
});

test('a sweep names the wave behind it, and after midnight a tap on an old enemy brings the first wave', async () => {
  await marchTo(57);
  tap('一键讨伐');
  await later();
  const dialog = view(AggressOneKeyDialog);
  press('+');
  expect(dialog.sliderLab.text).toBe('59');
  dialog.funBtn.touch();
  await later(700);
  expect(shows('成功一键讨伐2波犯人，获得以下奖励')).toBe(true);
  view(AggressFightResultUI).shape.touch();
  await later(600);
  expect(shows('第59波')).toBe(true);

  game.wait(86_400);
  await challenge();
  await later();
  expect([views(AggressFightDialog), shows('第1波'), enemyIDs()]).toEqual([[], true, [1, 2, 3]]);
});

test('a sweep whose answer gets lost is made once, and one that was never heard of says so', async () => {
  await marchTo(57);
  const sweep = async (): Promise<void> => {
    tap('一键讨伐');
    await later();
    view(AggressOneKeyDialog).funBtn.touch();
    await later(700);
  };
  const tells = () => [shows(LOSS), shows(`第${crusade(game.player).wave}波`), crusade(game.player).wave];
  tap('一键讨伐');
  await later();
  game.way.isSlow = true;
  view(AggressOneKeyDialog).funBtn.touch();
  view(AggressOneKeyDialog).funBtn.touch();
  await later();
  await game.lose();
  expect(tells()).toEqual([true, true, 58]);
  await later(5000);

  await sweep();
  view(AggressFightResultUI).shape.touch();
  await later(600);
  expect(tells()).toEqual([false, true, 59]);

  tap('一键讨伐');
  await later();
  vi.spyOn(line(), 'send').mockImplementationOnce(() => {});
  view(AggressOneKeyDialog).funBtn.touch();
  await later();
  await game.lose();
  expect(tells()).toEqual([true, true, 59]);
});

const item: Item = { id: 10661, count: 1, values: [] };
const lesson: Item = { id: 19912, count: 20, values: ['1001'] };

test.each([
  [[], 321],
  [Array.from({ length: 5 }, () => item), 708],
  [Array.from({ length: 30 }, () => lesson), 1000],
])('the band of a result is as high as its rewards need (%#)', async (rewards, height) => {
  await marchTo(1);
  const result: Aggress.OneKey.Result = { winNum: 1, score: 1, exp: 1, rewards };
  await enter(SceneCommand.SHOW_AGGRESS_FIGHT_RESULT, { type: 'aggressOneKey', result, command: AggressUIMediator.UPDATE_VIEW });
  expect(view(AggressFightResultUI).resultBox.height).toBe(height);
});

test('the ranking tells where the player stands, and its names lead to cards', async () => {
  await marchTo(1);
  // After 30 days some simulated players have a score, too.
  game.wait(30 * 86_400);
  press('排行榜');
  await later();
  const { own, table } = view(AggressRankDialog);
  expect([own.userNameLab.text, own.userRankLab.text, own.userNumLab.text]).toEqual(['新来', '10000+', '0']);
  table.scoreList.getCell(0)!.btn.touch();
  await later();
  expect(views(OtherUserInfoUI)).toHaveLength(1);
});

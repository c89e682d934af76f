import { expect, test } from 'vitest';
import { Action, Response, Union } from '../../content/proto/messages.ts';
import { AllianceMembersDialog } from '../../src/alliance/members/AllianceMembersDialog.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { CopyCommand } from '../../src/campaign/CopyCommand.ts';
import { AggressRankDialog } from '../../src/contests/crusade/AggressRankDialog.ts';
import { AggressUI } from '../../src/contests/crusade/AggressUI.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import type { Box } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { ennoble, fellow, founder, own, seat } from '../alliance/fellows.ts';
import { grow } from '../contests/expeditions.ts';
import { played } from '../played.ts';
import { enter, later, shows, view, views } from '../screen.ts';
import { pushLate } from './court.ts';
import { sent } from './Line.ts';

const LOSS = '网络曾中断，请查看刚才的操作是否成功';

async function atCrusade() {
  const game = await played((player) => grow(player));
  await enter(SceneCommand.SHOW_AGGRESS);
  const button: Box = view(AggressUI).rankBtn;
  const before = sent(Action.AGGRESS_GET_RANK);
  return { game, button, asked: () => sent(Action.AGGRESS_GET_RANK) - before, opened: () => views(AggressRankDialog).length };
}

test('whoever asks gets his answer, and stays deaf to the second of two quick taps', async () => {
  const { button, asked, opened } = await atCrusade();
  button.touch();
  await later(150);
  expect([opened(), button.locked]).toEqual([1, true]);
  await later();
  expect([asked(), button.locked]).toEqual([1, false]);
});

test('a late answer opens nothing when the player has gone, nor when he is back; asked again it is the same request', async () => {
  const { game, button, asked, opened } = await atCrusade();
  game.way.isSlow = true;
  button.touch();
  await enter(SceneCommand.CLOSE_AGGRESS);
  expect(views(HomeUI)).toHaveLength(1);
  await enter(SceneCommand.SHOW_AGGRESS);
  expect(button.locked).toBe(true);
  game.way.arrive();
  await later(500);
  expect([opened(), button.locked]).toEqual([0, false]);

  button.touch();
  await enter(SceneCommand.CLOSE_AGGRESS);
  await enter(SceneCommand.SHOW_AGGRESS);
  // A list frees its buttons like this when its rows change places during a request.
  button.locked = false;
  button.touch();
  expect(asked()).toBe(2);
  game.way.arrive();
  await later(500);
  expect([opened(), button.locked]).toEqual([1, false]);
});

test('a lost answer frees the button and is told; a request that waits for a line still comes', async () => {
  const { game, button, asked, opened } = await atCrusade();
  game.way.isDeaf = true;
  button.touch();
  game.way.isDeaf = false;
  await game.lose();
  await later(400);
  expect([opened(), button.locked, shows(LOSS)]).toEqual([0, false, true]);

  game.world.cut(game.player);
  button.touch();
  expect([asked(), button.locked]).toEqual([1, true]);
  await game.lose();
  await later(400);
  expect([asked(), opened(), button.locked]).toEqual([2, 1, false]);
});

test('an open page hears when a day begins', async () => {
  const { game } = await atCrusade();
  let renewals = 0;
  view(AggressUI).onRenew = () => renewals++;
  game.wait(86_400);
  await later();
  expect(renewals).toBe(1);
  sendNotification(SceneCommand.CLOSE_AGGRESS);
  game.wait(86_400);
  await later();
  expect(renewals).toBe(1);
});

test('a dialog on its way out hears nothing more', async () => {
  const { game, button } = await atCrusade();
  button.touch();
  await later(500);
  let renewals = 0;
  const dialog = view(AggressRankDialog);
  Object.assign(dialog, { onRenew: () => renewals++ });
  game.wait(86_400);
  await later(50);
  void dialog.close();
  game.wait(86_400);
  await later();
  expect(renewals).toBe(1);
});

test('a page may ask for what it shows when it is renewed: once for each piece of news', async () => {
  const { game } = await atCrusade();
  view(AggressUI).onRenew = () => sendNotification(CopyCommand.COPY_DATA_UPDATE_REQ);
  const before = sent(Action.GET_DUNGEON);
  for (const asked of [1, 2]) {
    game.wait(86_400);
    await later(1000);
    expect(sent(Action.GET_DUNGEON) - before).toBe(asked);
  }
});

test('news right behind an answer is asked for again, but not without end: it may only be records that come too late', async () => {
  const { game } = await atCrusade();
  await enter(SceneCommand.SHOW_COPY_RANK_DIALOG);
  game.wait(86_400);
  await later(3000);
  expect(sent(Action.GET_DUNGEON_RANK)).toBe(2);

  pushLate(Response.DUNGEON_RANKING_LISTS);
  game.wait(86_400);
  await later(5000);
  const asked = sent(Action.GET_DUNGEON_RANK);
  await later(10_000);
  expect(sent(Action.GET_DUNGEON_RANK)).toBe(asked);
});

test('a page that asks two things of one number comes to an end, too', async () => {
  const { game } = await atCrusade();
  game.wait(86_400);
  pushLate(Response.ACTIVITY_RANKING_LIST);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY, 2);
  await later(5000);
  const asked = sent(Action.GET_ACTIVITY_RANKING_LIST);
  expect(asked).toBe(2);
  await later(10_000);
  expect(sent(Action.GET_ACTIVITY_RANKING_LIST)).toBe(asked);
});

test('an open list has everybody who has joined, however fast they have come', async () => {
  const game = await played(ennoble);
  const president = founder('盟主甲', game.world);
  game.happen((player) => seat(player, own(president), Union.Job.JOB_MEMBER));
  await enter(SceneCommand.SHOW_ALLIANCE);
  await enter(SceneCommand.SHOW_ALLIANCE_MEMBERS_DIALOG);
  game.way.delay = () => 30;
  for (const name of '乙丙丁戊己庚') {
    fellow(name, president, Union.Job.JOB_MEMBER);
    await later(300);
  }
  await later(2000);
  expect(view(AllianceMembersDialog).list.array).toHaveLength(8);
});

test('news that comes while a page waits for its own answer reaches it afterwards', async () => {
  const { game, button } = await atCrusade();
  let renewals = 0;
  view(AggressUI).onRenew = () => renewals++;
  game.way.isSlow = true;
  button.touch();
  game.wait(86_400);
  game.way.arrive();
  await later(100);
  expect(renewals).toBe(0);
  await later(400);
  expect(renewals).toBe(1);
});

test('whoever leaves a server takes none of its waits to the next one', async () => {
  const { game, button, asked } = await atCrusade();
  game.way.isDeaf = true;
  button.touch();
  sendNotification(NetCommand.CLEAR_SOCKET);
  await later(500);
  expect([asked(), button.locked, shows(LOSS)]).toEqual([1, false, false]);
});

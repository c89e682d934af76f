import { beforeEach, expect, test } from 'vitest';
import { dailyDuties } from '../../content/config/dailyTask.ts';
import type { Deed } from '../../content/config/deeds.ts';
import { mainDuties } from '../../content/config/mainTask.ts';
import { Action, Code, MainTask } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AchieveInfoDialog } from '../../src/home/achieve/AchieveInfoDialog.ts';
import { AchieveUI } from '../../src/home/achieve/AchieveUI.ts';
import { AchieveCommand } from '../../src/home/AchieveCommand.ts';
import { AchieveProxy } from '../../src/home/AchieveProxy.ts';
import { MainTaskCommand } from '../../src/home/MainTaskCommand.ts';
import { MissionCommand } from '../../src/home/MissionCommand.ts';
import { MissionProxy } from '../../src/home/MissionProxy.ts';
import { destinations } from '../../src/home/tasks/destinations.ts';
import { MainTaskDialog } from '../../src/home/tasks/MainTaskDialog.ts';
import { MissionUI } from '../../src/home/tasks/MissionUI.ts';
import { stage } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { did } from '../../world/deeds.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { type Played, played } from '../played.ts';
import { sendStatus } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { later, shows, tap, enter, view, views } from '../screen.ts';

let game: Played;
const done = (deed: Deed, times: number): void => game.world.happen(() => did(game.player, deed, times));
const gold = (): number => count(game.player, resources.gold);

beforeEach(async () => {
  game = await played();
});

test('the main task turns from the way to its work into its reward, which comes once however fast one taps', async () => {
  sendNotification(SceneCommand.SHOW_MAINLINE_TASK);
  await later(300);
  expect(['1.【养精蓄锐】', '任务: 经营商产次数达3次', '（0/3）', '前往'].map(shows)).not.toContain(false);
  done('business', 3);
  expect(['（3/3）', '领取'].map(shows)).toEqual([true, true]);

  const before = gold();
  game.way.isSlow = true;
  for (let i = 0; i < 3; i++) tap('领取');
  game.way.arrive();
  expect([gold() - before, sent(Action.GET_MAIN_TASK_REWARDS)]).toEqual([10, 1]);
  expect(['2.【春耕夏种】', '（0/2）', '前往'].map(shows)).toEqual([true, true, true]);
  await later(300);
  expect(shows('+10')).toBe(true);

  game.way.isSlow = false;
  done('agriculture', 2);
  game.way.isSlow = true;
  await later(50);
  tap('领取');
  await game.lose();
  expect([gold() - before, sent(Action.GET_MAIN_TASK_REWARDS)]).toEqual([20, 2]);
  done('military', 2);
  tap('领取');
  expect(shows('4.【提拔康来】')).toBe(true);
});

test('a hero who joins with a reward is announced once he has come, and never for a claim that was refused', async () => {
  const heard: unknown[] = [];
  const stop = listen(GameCommand.UNLOCK_GUEST_ID, (id) => heard.push(id));
  const id = Object.values(mainDuties).findIndex((duty) => duty.unlockHeroID) + 1;
  const { unlockHeroID, target } = mainDuties[id]!;
  game.world.happen(() => (game.player.facts['mainTask'] = { id }));
  sendNotification(MainTaskCommand.GET_REWARDS_REQ);
  expect([sent(Action.GET_MAIN_TASK_REWARDS), heard]).toEqual([1, []]);
  done('stageWin', target);
  sendNotification(SceneCommand.SHOW_MAINLINE_TASK);
  await later(300);
  tap('领取');
  expect(heard).toEqual([unlockHeroID]);
  await later(300);
  expect(shows('+1')).toBe(true);
  stop();
});

test('such a hero is announced also when the answer gets lost, and only once', async () => {
  const heard: unknown[] = [];
  const stop = listen(SceneCommand.SHOW_STORY, ({ option }) => heard.push(option));
  const id = Object.values(mainDuties).findIndex((duty) => duty.unlockHeroID) + 1;
  game.world.happen(() => (game.player.facts['mainTask'] = { id }));
  done('stageWin', mainDuties[id]!.target);
  game.way.isSlow = true;
  sendNotification(MainTaskCommand.GET_REWARDS_REQ);
  await game.lose();
  expect(heard).toMatchObject([{ params: mainDuties[id]!.unlockHeroID }]);
  await game.lose();
  expect(heard).toHaveLength(1);
  stop();
});

test('the task to share the game stands before the main line until it is paid, whether or not the answer comes', async () => {
  done('login', 7);
  sendNotification(SceneCommand.SHOW_MAINLINE_TASK);
  await later(300);
  expect(shows('【分享到社交平台】')).toBe(true);
  tap('前往');
  await later(5000);
  sendNotification(SceneCommand.SHOW_MAINLINE_TASK);
  await later(300);
  const before = gold();
  game.way.isSlow = true;
  tap('领取');
  await game.lose();
  expect([gold() - before, shows('1.【养精蓄锐】'), shows('领取')]).toEqual([50, true, false]);
});

test.each([
  { what: 'the last task of the main line', gain: 30, prepare: () => void (heroes(game.player)[1000]!.level = 1e6) },
  {
    what: 'the task to share after it',
    gain: 50,
    prepare(): void {
      game.player.facts['mainTask'] = { id: Object.keys(mainDuties).length + 1 };
      did(game.player, 'login', 7);
      game.player.facts['shareTask'] = { week: 0, isDone: true };
    },
  },
])('$what tells what it has brought before its dialog closes', async ({ gain, prepare }) => {
  game.world.happen(() => {
    game.player.facts['mainTask'] = { id: Object.keys(mainDuties).length };
    prepare();
  });
  await enter(SceneCommand.SHOW_MAINLINE_TASK);
  game.way.isSlow = true;
  tap('领取');
  game.way.arrive();
  await later();
  expect(shows(`+${gain}`)).toBe(true);
  await later(600);
  expect(views(MainTaskDialog)).toHaveLength(0);
});

test('every kind of task leads somewhere, and says so when there is nowhere to go', async () => {
  const kinds = Object.values(MainTask.Type);
  expect(kinds.filter((kind) => !destinations.has(kind))).toEqual([]);
  const [scroll, marriage] = [MainTask.Type.SCROLL_USE, MainTask.Type.CHILDREN_MARRIAGE];
  expect(destinations.get(marriage)!([])).toBe('暂无可联姻子嗣');
  expect(destinations.get(scroll)!([])).toBeUndefined();
});

test('daily tasks and their chests pay once, also when the connection breaks in between', async () => {
  sendNotification(SceneCommand.SHOW_MISSION);
  await later(0);
  for (const { deed, target } of [1, 2, 3].map((id) => dailyDuties[id]!)) done(deed, target);
  expect([shows('目标: 10/10'), shows('120活跃')]).toEqual([true, true]);
  const before = gold();
  game.way.isSlow = true;
  for (let i = 0; i < 3; i++) tap('领取');
  game.way.arrive();
  expect([gold() - before, sent(Action.DAILY_TASK_GET_REWARDS)]).toEqual([5, 1]);
  // This tap is ignored: the list takes none until the last claim has been stamped.
  tap('领取');
  await later(500);
  tap('领取');
  await game.lose();
  await later(500);
  expect([gold() - before, sent(Action.DAILY_TASK_GET_REWARDS)]).toEqual([10, 2]);

  game.way.isSlow = true;
  for (let i = 0; i < 3; i++) tap('20活跃');
  game.way.arrive();
  expect([gold() - before, sent(Action.GET_ACTIVE_TARGET_REWARDS)]).toEqual([20, 1]);
  await later(2000);
  expect(shows('奖励预览')).toBe(false);
  tap('20活跃');
  await later(300);
  expect(['奖励预览', '解锁条件: 20点活跃度'].map(shows)).toEqual([true, true]);
});

test('sharing the game counts once when its time is over, however often one taps', async () => {
  sendNotification(SceneCommand.SHOW_MISSION);
  await later(0);
  const list = (stage.children[0]!.children[0]!.children.at(-1) as MissionUI).missionList;
  list.scrollTo(21);
  tap('分享');
  await later(3000);
  tap('分享');
  await later(4999);
  expect(sent(Action.SHARE_SUCCESS)).toBe(0);
  await later(1);
  expect([sent(Action.SHARE_SUCCESS), shows('分享')]).toEqual([1, false]);
});

test('an achievement pays stage after stage; those that are paid go last when the dialog opens anew', async () => {
  done('business', 30);
  sendNotification(SceneCommand.SHOW_ACHIEVE);
  await later(0);
  expect(['30 / 10', '从九品 / 正九品'].map(shows)).toEqual([true, true]);
  tap('经营商产次数');
  await later(300);
  const before = gold();
  game.way.isSlow = true;
  for (let i = 0; i < 3; i++) tap('领取');
  game.way.arrive();
  expect([gold() - before, sent(Action.GET_ACHIEVEMENT_REWARDS)]).toEqual([10, 1]);
  const dialog = stage.children[0]!.children[0]!.children.at(-1) as AchieveInfoDialog;
  const texts = () => [0, 1, 2].map((row) => dialog.list.getCell(row)!.numLab.text);
  expect(texts()).toEqual(['（30 / 10）', '（30 / 30）', '（30 / 100）']);
  tap('领取');
  await game.lose();
  expect([gold() - before, shows('进行中'), shows('领取')]).toEqual([20, true, false]);

  sendNotification(SceneCommand.CLOSE_ACHIEVE_INFO_DIALOG);
  await later(300);
  tap('经营商产次数');
  await later(300);
  expect(texts()).toEqual(['（30 / 100）', '（30 / 200）', '（30 / 300）']);
});

test('the achievements open at the first whose reward waits, however far down it is', async () => {
  done('banquetVisit', 1);
  const places: string[] = [];
  for (const name of ['登录天数', '宴会赴宴次数']) {
    await enter(SceneCommand.SHOW_ACHIEVE);
    const { scroll, maxScroll } = view(AchieveUI).list;
    places.push(scroll === 0 ? 'top' : scroll === maxScroll ? 'end' : 'between');
    tap(name);
    await later(300);
    tap('领取');
    await later(2000);
    sendNotification(SceneCommand.CLOSE_ACHIEVE_INFO_DIALOG);
    sendNotification(SceneCommand.CLOSE_ACHIEVE);
    await later(300);
  }
  expect(places).toEqual(['top', 'end']);
});

test('a task is stamped also by a server that only answers, and pushes nothing', async () => {
  await enter(SceneCommand.SHOW_MISSION);
  const [task] = retrieveProxy(MissionProxy).getOrderArr();
  game.way.isDeaf = true;
  sendNotification(MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_REQ, task!.id!);
  sendStatus(Action.DAILY_TASK_GET_REWARDS);
  expect([view(MissionUI).missionList.getCell(0)!.stateImg.visible, shows(`+${task!.rewardActivePoints}`)]).toEqual([true, true]);
});

test('of two claims that are under way at once each gets its own answer', () => {
  const [first, second] = retrieveProxy(AchieveProxy).data!;
  game.way.isDeaf = true;
  for (const { id, targets } of [first!, second!])
    sendNotification(AchieveCommand.ACHIEVE_GET_AEARD, { achievementID: id, targetID: targets[0]!.id });
  sendStatus(Action.GET_ACHIEVEMENT_REWARDS);
  sendStatus(Action.GET_ACHIEVEMENT_REWARDS, Code.ALREADY_GOTTEN);
  expect([first, second].map((one) => !!one!.targets[0]!.gotten)).toEqual([true, false]);
});

test('a chest is open and a stage paid also with a server that only answers', async () => {
  for (const { deed, target } of [1, 2].map((id) => dailyDuties[id]!)) done(deed, target);
  done('business', 30);
  await enter(SceneCommand.SHOW_MISSION);
  for (let i = 0; i < 2; i++) {
    tap('领取');
    await later(500);
  }
  game.way.isDeaf = true;
  tap('20活跃');
  sendStatus(Action.GET_ACTIVE_TARGET_REWARDS);
  await later(2000);
  tap('20活跃');
  await later();
  expect([shows('奖励预览'), sent(Action.GET_ACTIVE_TARGET_REWARDS)]).toEqual([true, 1]);

  await enter(SceneCommand.SHOW_ACHIEVE);
  tap('经营商产次数');
  await later();
  tap('领取');
  sendStatus(Action.GET_ACHIEVEMENT_REWARDS);
  await later(600);
  expect([view(AchieveInfoDialog).list.getCell(0)!.gettedImg.visible, shows('+10')]).toEqual([true, true]);
});

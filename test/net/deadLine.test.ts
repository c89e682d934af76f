import { beforeEach, describe, expect, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Guide, Union } from '../../content/proto/messages.ts';
import { ActivityCommand } from '../../src/activities/ActivityCommand.ts';
import { AllianceUI } from '../../src/alliance/main/AllianceUI.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AcademyCreateTeamDialog } from '../../src/gatherings/academy/AcademyCreateTeamDialog.ts';
import { AcademyDetailPage } from '../../src/gatherings/academy/AcademyDetailPage.ts';
import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { GuideProxy } from '../../src/home/guide/GuideProxy.ts';
import { PropCommand } from '../../src/items/PropCommand.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { HOUR } from '../../world/calendar.ts';
import { guide } from '../../world/features/home/guide.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { ennoble, founder, own, seat } from '../alliance/fellows.ts';
import { equip } from '../gatherings/company.ts';
import { type Played, played } from '../played.ts';
import { button, enter, later, press, shows, tap, views } from '../screen.ts';
import { untilDay } from '../activities/records.ts';
import { ActivityProxy } from '../../src/activities/ActivityProxy.ts';
import { line, sent } from './Line.ts';

const LOSS = '网络曾中断，请查看刚才的操作是否成功';

let game: Played;
/** How often the player was told that something may be lost. */
let told = 0;
beforeEach(() => {
  told = 0;
  return listen(SceneCommand.SHOW_NORMAL_TOAST, ({ text }) => void (told += Number(text === LOSS)));
});

const gold = (): number => count(game.player, resources.gold);

/** Sets the device's clock. The page's timers go on unchanged. */
const setClock = async (seconds: number) => vi.setSystemTime(Date.now() + 1000 * seconds);

/** Waits for the client's next connection and opens it. */
async function comeBack(): Promise<void> {
  game.way.isDeaf = false;
  while (line().readyState) await later(500);
  line().happen('open');
  await later(400);
}

describe('a purchase that is tapped while there is no line', () => {
  beforeEach(async () => {
    game = await played();
    game.give(resources.gold, 1000);
    await enter(SceneCommand.SHOW_STORE);
  });
  const leave = () => enter(SceneCommand.CLOSE_STORE);
  const returns = () => enter(SceneCommand.SHOW_STORE);

  test.each([
    { what: 'is made when he waits for it', meanwhile: [], pieces: 1, tells: 0 },
    { what: 'is not when he has left the shop', meanwhile: [leave], pieces: 0, tells: 1 },
    { what: 'is not when he has left it meanwhile', meanwhile: [leave, returns], pieces: 0, tells: 1 },
    {
      what: 'is when he has come back and tapped again',
      meanwhile: [leave, returns, later, async () => tap('购买')],
      pieces: 1,
      tells: 1,
    },
    { what: 'is not when that was too long ago', meanwhile: [() => later(11_000)], pieces: 0, tells: 1 },
    {
      what: 'is not when the clock was set back then',
      meanwhile: [() => setClock(-HOUR), () => later(11_000)],
      pieces: 0,
      tells: 1,
    },
    { what: 'is not when the device has slept', meanwhile: [() => setClock(HOUR)], pieces: 0, tells: 1 },
  ])('$what', async ({ meanwhile, pieces, tells }) => {
    const before = gold();
    game.world.cut(game.player);
    tap('购买');
    for (const next of meanwhile) await next();
    await comeBack();
    expect([count(game.player, itemID('挑战书')), before - gold(), told]).toEqual([pieces, 50 * pieces, tells]);
  });

  test('is made beside two others', async () => {
    const before = gold();
    game.world.cut(game.player);
    for (const nth of [0, 1, 2]) tap('购买', nth);
    await comeBack();
    expect([sent(Action.GET_STORE_ITEM), before - gold(), told]).toEqual([3, 90, 0]);
  });

  test.each([
    { clock: 'goes on', by: 0 },
    { clock: 'is set back', by: -HOUR },
  ])('is told as lost as soon as the line is found dead, though the clock $clock, and never made', async ({ by }) => {
    const before = gold();
    game.way.isDeaf = true;
    tap('购买');
    await setClock(by);
    await later(9500);
    expect(told).toBe(1);
    await comeBack();
    expect([gold(), button('关闭')?.locked]).toEqual([before, false]);
    tap('购买');
    expect(gold()).toBe(before - 50);
  });
});

test('whoever is asked whether to try again hears only afterwards of what he has tapped in vain', async () => {
  game = await played();
  game.give(resources.gold, 1000);
  await enter(SceneCommand.SHOW_STORE);
  game.world.cut(game.player);
  tap('购买');
  for (let waits = 0; waits < 30; waits++) {
    if (!line().readyState) line().happen('error');
    await later(500);
  }
  expect([shows('网络出了点小问题，是否重试'), told]).toEqual([true, 0]);
  tap('确定');
  await comeBack();
  expect([shows(LOSS), told]).toEqual([true, 1]);
});

test('what is tapped behind a tap that got lost is not done either', async () => {
  game = await played();
  const id = itemID('挑战书');
  game.give(id, 1);
  game.give(resources.gold, 1000);
  await enter(SceneCommand.SHOW_STORE);
  const before = gold();
  game.way.isDeaf = true;
  sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID: id, count: 1 });
  game.world.cut(game.player);
  await later(400);
  tap('购买');
  await comeBack();
  expect([gold(), told]).toEqual([before, 1]);
});

test('each lantern that is caught on a dead line brings its prize', async () => {
  game = await played();
  game.wait(untilDay(game.world, 6));
  await later(500);
  const lottery = retrieveProxy(ActivityProxy).lotteryActivities[0]!;
  const prizes = lottery.rewards.slice(0, 3);
  const held = () => prizes.map(({ id }) => count(game.player, id!));
  const before = held();
  game.world.cut(game.player);
  for (const item of prizes) sendNotification(ActivityCommand.GET_LOTTERY_REWARD, { activityID: lottery.id, item });
  await later(5000);
  await comeBack();
  expect(held().map((now, i) => now - before[i]!)).toEqual(prizes.map(({ count }) => count));
});

test('a used item whose answer gets lost is told, and the next one can be used', async () => {
  game = await played();
  const id = itemID('挑战书');
  game.give(id, 2);
  game.way.isDeaf = true;
  sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID: id, count: 1 });
  await later(9500);
  expect(told).toBe(1);
  await comeBack();
  sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID: id, count: 1 });
  expect(sent(Action.USE_ITEM)).toBe(2);
});

test('a newcomer whose first fight got lost with its line is led to it once more', async () => {
  game = await played((player) => void (guide(player).done = [Guide.Type.HANDLE_ASSET, Guide.Type.UPGRADE_HERO]));
  await enter(SceneCommand.SHOW_FIGHT_DIALOG);
  await later(500);
  game.way.isDeaf = true;
  press('出战');
  await later(9500);
  await comeBack();
  await later(1000);
  expect([button('出战').isShown, views(GuidePage).length]).toEqual([true, 1]);
  press('出战');
  expect(sent(Action.START_STAGE_FIGHT)).toBe(2);
});

test('lessons that are learnt on a dead line are known for good', async () => {
  game = await played((player) => void (guide(player).done = []));
  const [first, second, third] = Object.values(Guide.Type);
  game.way.isDeaf = true;
  retrieveProxy(GuideProxy).learn(first!);
  game.world.cut(game.player);
  for (const lesson of [second!, third!]) retrieveProxy(GuideProxy).learn(lesson);
  await comeBack();
  expect(guide(game.player).done).toEqual(expect.arrayContaining([first, second, third]));
});

test('whoever has to ask for a new line himself hears then that his alliance is dissolved, and is led out', async () => {
  game = await played(ennoble);
  const president = founder('甲', game.world);
  game.happen((player) => seat(player, own(president), Union.Job.JOB_MEMBER));
  await enter(SceneCommand.SHOW_ALLIANCE);
  game.world.cut(game.player);
  while (!shows('网络出了点小问题，是否重试')) {
    if (!line().readyState) line().happen('error');
    await later(500);
  }
  president.ask(Action.DISSOLVE_UNION);
  await later();
  tap('确定');
  await comeBack();
  expect(shows('甲之盟 已被 甲 解散！')).toBe(true);
  tap('确定');
  await later(500);
  expect(views(AllianceUI)).toEqual([]);
});

test('a study group whose founding was lost with its answer is entered, and not founded once more', async () => {
  game = await played((player) => equip(player, 8));
  await enter(SceneCommand.SHOW_ACADEMY);
  tap('创建队伍');
  await later();
  game.way.isSlow = true;
  tap('创建');
  await game.lose();
  await later(1000);
  expect(views(AcademyCreateTeamDialog)).toEqual([]);
  expect([views(AcademyDetailPage).length, sent(Action.CREATE_ACADEMY_GROUP)]).toEqual([1, 1]);
});

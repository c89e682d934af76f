import { beforeEach, expect, test } from 'vitest';
import { affair } from '../../content/config/affair.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { PropId } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { addAffairs } from '../../world/features/home/affairs.ts';
import { career } from '../../world/features/home/career.ts';
import { count, receive, resources } from '../../world/features/items/purse.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { later, shows, tap } from '../screen.ts';

let game: Played;
const onDesk = () => affair[retrieveProxy(HomeProxy).data!.affairData!.affair!.id!]!;
const [selfish, upright] = [`1.${affair[1]!.bad_option}`, `2.${affair[1]!.good_option}`];

beforeEach(async () => {
  game = await played();
  sendNotification(SceneCommand.SHOW_PUBLIC_FUN);
  await later();
});

test.each([
  { answer: selfish, promise: '获得（银两+500）', gain: '+500', coin: 2500, merit: 0 },
  { answer: upright, promise: '获得（政绩+50）', gain: '+50', coin: 2000, merit: 50 },
])(
  'an answer brings $gain once, and its case stays on the desk while that shows',
  async ({ answer, promise, gain, coin, merit }) => {
    expect(['政务事件  3/3', promise].map(shows)).toEqual([true, true]);
    for (const each of [answer, selfish, upright]) tap(each);
    await later(349);
    expect([sent(Action.HANDLE_AFFAIR), count(game.player, resources.coin), career(game.player).merit]).toEqual([1, coin, merit]);
    expect([gain, `${merit}/190`, affair[1]!.desc].map(shows)).toEqual([true, true, true]);
    await later(1);
    expect([affair[1]!.desc, onDesk().desc, '政务事件  2/3'].map(shows)).toEqual([false, true, true]);
  },
);

test.each([200, 600])(
  'the next case waits for the gain, and no finger settles it before, also when the answer takes %i ms',
  async (ms) => {
    game.way.isSlow = true;
    tap(upright);
    await later(ms);
    game.way.arrive();
    for (const rest of [0, 100, 249]) {
      await later(rest);
      tap(upright);
    }
    expect([shows('+50'), sent(Action.HANDLE_AFFAIR)]).toEqual([true, 1]);
    await later(1);
    expect([shows(affair[1]!.desc), shows(onDesk().desc)]).toEqual([false, true]);
  },
);

test('a refusal is told, and after it, as after a lost answer, the player may choose again', async () => {
  game.way.isSlow = true;
  tap(upright);
  await game.lose();
  expect(['政务事件  2/3', '50/190'].map(shows)).toEqual([true, true]);

  game.way.isSlow = true;
  tap(`2.${onDesk().good_option}`);
  line().push(Response.STATUS, 'Status', { action: Action.HANDLE_AFFAIR, code: Code.AFFAIR_NO_REMAIN });
  await later(0);
  expect(shows(`处理政务失败 code = ${Code.AFFAIR_NO_REMAIN}`)).toBe(true);
  await later(350);
  tap(`2.${onDesk().good_option}`);
  expect(sent(Action.HANDLE_AFFAIR)).toBe(3);
});

test("whoever opens the page anew on a slow line settles no case that he hasn't read, and hears nothing of the other", async () => {
  game.way.isSlow = true;
  tap(upright);
  for (const notice of [SceneCommand.CLOSE_PUBLIC_FUN, SceneCommand.SHOW_PUBLIC_FUN]) {
    sendNotification(notice);
    await later();
  }
  tap(selfish);
  game.way.arrive();
  await later(0);
  expect([sent(Action.HANDLE_AFFAIR), shows('+50'), shows('+500'), shows(onDesk().desc)]).toEqual([1, false, false, true]);
  tap(`2.${onDesk().good_option}`);
  await later(250);
  expect(sent(Action.HANDLE_AFFAIR)).toBe(1);
  tap(`2.${onDesk().good_option}`);
  expect(sent(Action.HANDLE_AFFAIR)).toBe(2);
});

test('an empty desk counts down to the next case, and orders bring more, up to what it holds', async () => {
  game.world.happen(() => addAffairs(game.player, -3));
  await later(2500);
  expect(['暂时无政务需要处理', '（距离下次政务00:09:58）', '（数量: 0）', upright].map(shows)).toEqual([
    true,
    true,
    true,
    false,
  ]);
  tap('使用');
  expect(shows('政务令不足')).toBe(true);

  game.world.happen(() => receive(game.player, { id: PropId.zwl, count: 7 }));
  expect(shows('（数量: 7）')).toBe(true);
  tap('使用');
  await later();
  expect(shows('数量: 1/3')).toBe(true);
  tap('确定');
  expect(['处理政务次数 +1', '政务事件  1/3'].map(shows)).toEqual([true, true]);
});

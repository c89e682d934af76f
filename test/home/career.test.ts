import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { meritFor } from '../../content/config/pace.ts';
import { Action, type Code, Response, type UserInfo } from '../../content/proto/messages.ts';
import { ChatCommand } from '../../src/alliance/ChatCommand.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type BodyOf, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { leadOn } from '../../src/app/story.ts';
import { installViews } from '../../src/app/views.ts';
import type { AddLevelSuccessUI } from '../../src/home/career/AddLevelSuccessUI.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { listen, sendNotification } from '../../src/mvc/index.ts';
import { setRank } from '../../world/features/home/career.ts';
import { resources } from '../../world/features/items/purse.ts';
import { characters } from '../../world/people/people.ts';
import { type Played, played } from '../played.ts';
import { line, sent } from '../net/Line.ts';
import { enter, later, shows, tap, view } from '../screen.ts';

let game: Played;
let container: AppContainer;
const announced: number[] = [];
const promotions = (): number => sent(Action.UPGRADE_CAREER);

class StoryUI extends Box {
  onShow(request: BodyOf<'STORY'>): void {
    sendNotification(SceneCommand.CLOSE_STORY);
    leadOn(request);
  }
}
class GuestUnlockUI extends Box {
  onShow({ id, fun }: BodyOf<'GUEST_UNLOCK'>): void {
    announced.push(id);
    sendNotification(SceneCommand.CLOSE_GUEST_UNLOCK);
    fun?.();
  }
}

beforeAll(() => {
  installViews({ StoryUI, GuestUnlockUI });
});
beforeEach(async () => {
  game = await played();
  announced.length = 0;
  container = view(AppContainer);
});

async function openPromotion(): Promise<void> {
  sendNotification(SceneCommand.SHOW_USER_INFO);
  await later();
  sendNotification(SceneCommand.SHOW_ADD_LAVEL);
  await later();
}
async function leave(): Promise<void> {
  sendNotification(SceneCommand.CLOSE_ADD_LAVEL);
  sendNotification(SceneCommand.CLOSE_USER_INFO);
  await later();
}

test('merit buys one rank after another, and every hero it brings is announced when the player has left', async () => {
  game.give(itemID('政绩'), meritFor(2) + meritFor(3) - 1);
  await openPromotion();
  for (const rank of ['正九品', '从八品']) {
    expect(shows(rank)).toBe(true);
    tap('升官');
    await later(350);
    sendNotification(SceneCommand.CLOSE_ADD_LAVEL_SUCCESS);
  }
  expect([promotions(), shows('政绩不足，无法升官'), announced]).toEqual([1, true, []]);
  game.give(itemID('政绩'), 1);
  tap('升官');
  await later(350);
  sendNotification(SceneCommand.CLOSE_ADD_LAVEL_SUCCESS);
  expect([promotions(), shows('正八品')]).toEqual([2, true]);
  expect(stage.el.textContent).toContain('6、每日官品俸禄40元宝');
  await leave();
  expect(announced).toEqual([1005, 1003]);
});

test('a promotion whose answer gets lost is celebrated after the new login, before its hero is announced', async () => {
  game.give(itemID('政绩'), meritFor(2));
  await openPromotion();
  game.way.isSlow = true;
  tap('升官');
  await game.lose();
  expect(container.view(pages.ADD_LAVEL_SUCCESS)?.isShown).toBe(true);
  await enter(SceneCommand.CLOSE_ADD_LAVEL_SUCCESS);
  expect(['从九品', '从八品', `政绩: 0/${meritFor(3)}`].map(shows)).toEqual([false, true, true]);
  await enter(SceneCommand.CLOSE_ADD_LAVEL);
  expect([shows('官职: 正九品'), announced]).toEqual([true, []]);
  await leave();
  expect([container.view(pages.ADD_LAVEL_SUCCESS)?.isShown, announced]).toEqual([false, [1005]]);
});

test('a hasty official is promoted once, and a tap ends the celebration when the scroll is unrolled', async () => {
  game.give(itemID('政绩'), meritFor(2) + meritFor(3));
  await openPromotion();
  game.way.isSlow = true;
  for (let i = 0; i < 2; i++) tap('升官');
  game.way.arrive();
  await later(0);
  const feast = container.view(pages.ADD_LAVEL_SUCCESS) as AddLevelSuccessUI;
  for (const [ms, staysUp] of [
    [1699, true],
    [1, false],
  ] as const) {
    await later(ms);
    expect(stage.el.textContent).toMatch(/1、解锁门客 - .*6、每日官品俸禄20元宝/s);
    feast.btn.touch();
    expect(feast.isShown).toBe(staysUp);
  }
  await leave();
  expect([announced, promotions()]).toEqual([[1005], 1]);
});

test('a promotion that is answered late opens nothing over the page that the player has gone to, and waits for him at home', async () => {
  game.give(itemID('政绩'), meritFor(2));
  await openPromotion();
  game.way.isSlow = true;
  tap('升官');
  await leave();
  await enter(SceneCommand.SHOW_STORE);
  game.way.arrive();
  await later(1000);
  expect(container.view(pages.ADD_LAVEL_SUCCESS)).toBeUndefined();
  sendNotification(SceneCommand.CLOSE_STORE);
  await later(0);
  expect(container.view(pages.ADD_LAVEL_SUCCESS)?.isShown).toBe(true);
});

test('a refusal names its code and announces nobody', async () => {
  game.give(itemID('政绩'), meritFor(2));
  await openPromotion();
  game.way.isDeaf = true;
  tap('升官');
  line().push(Response.STATUS, 'Status', { action: Action.UPGRADE_CAREER, code: 18 as Code });
  await later(0);
  expect(shows('升官失败 code = 18')).toBe(true);
  await leave();
  expect(announced).toEqual([]);
});

test('at the top there is nothing more to climb', async () => {
  await openPromotion();
  game.world.happen(() => setRank(game.player, 18));
  expect(['升官', '正一品', '已满级'].map(shows)).toEqual([false, false, true]);
});

test('great fortunes are told in units', async () => {
  game.give(resources.coin, 1e8 - 2001);
  sendNotification(SceneCommand.SHOW_USER_INFO);
  await later();
  expect(['银两: 99999999', '官职: 从九品'].map(shows)).toEqual([true, true]);
  game.give(resources.coin, 1);
  expect(shows('银两: 1.00亿')).toBe(true);
});

test('the chat alone offers to silence somebody, and nobody silences himself', async () => {
  const shielded = vi.fn<(info: UserInfo) => void>();
  const stop = listen(ChatCommand.SHIELD_SOMEONE, shielded);
  const card = async (userNum: string, showShield?: true): Promise<boolean> => {
    sendNotification(SceneCommand.SHOW_OTHER_USER_INFO, {
      userInfo: { serverID: 'court3', userNum },
      ...(showShield && { showShield }),
    });
    await later();
    const offers = shows('屏蔽');
    if (!offers) sendNotification(SceneCommand.CLOSE_OTHER_USER_INFO);
    await later();
    return offers;
  };
  const { num, name } = characters[60]!;
  expect([await card(num), await card(game.player.num, true), await card(num, true)]).toEqual([false, false, true]);
  expect([name, `编号: ${num}`, '无称号'].map(shows)).toEqual([true, true, true]);
  tap('屏蔽');
  await later();
  tap('确定');
  await later(600);
  expect([shielded.mock.calls[0]?.[0].userNum, shows(name)]).toEqual([num, false]);
  stop();
});

test("a card never shows somebody else's data, neither while it waits nor when its answer got lost", async () => {
  const [first, second] = [characters[60]!, characters[61]!];
  const open = ({ num }: { readonly num: string }) =>
    enter(SceneCommand.SHOW_OTHER_USER_INFO, { userInfo: { serverID: 'court3', userNum: num } });
  await open(first);
  expect(shows(first.name)).toBe(true);
  await enter(SceneCommand.CLOSE_OTHER_USER_INFO);
  game.way.isSlow = true;
  await open(second);
  expect(shows(first.name)).toBe(false);
  await game.lose();
  expect([shows(first.name), shows(second.name)]).toEqual([false, true]);
});

test('a card that the server refuses says so once, however much else the player hears meanwhile', async () => {
  const said = vi.fn<(toast: { readonly text: string }) => void>();
  const stop = listen(SceneCommand.SHOW_NORMAL_TOAST, said);
  await enter(SceneCommand.SHOW_OTHER_USER_INFO, { userInfo: { serverID: 'court3', userNum: '1' } });
  for (let news = 0; news < 3; news++) {
    game.give(resources.coin, 1);
    await later(600);
  }
  expect(said.mock.calls.map(([{ text }]) => text)).toEqual(['获取信息失败']);
  stop();
});

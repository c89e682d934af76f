import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { installTexts } from '../../src/app/text.ts';
import { installViews } from '../../src/app/views.ts';
import { GiftCommand } from '../../src/items/GiftCommand.ts';
import { GiftProxy } from '../../src/items/GiftProxy.ts';
import { RechargeUI } from '../../src/items/recharge/RechargeUI.ts';
import { WelfareUIType } from '../../src/items/WelfareCommand.ts';
import { WelfareProxy } from '../../src/items/WelfareProxy.ts';
import { WelfareUI } from '../../src/items/welfare/WelfareUI.ts';
import { stage } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { Platform } from '../../src/app/settings.ts';
import { ZUZori } from '../../src/net/account/ZUZori.ts';
import { ShareCommand } from '../../src/net/ShareCommand.ts';
import { setRank } from '../../world/features/home/career.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { button, later, press, shows, tap } from '../screen.ts';
import { unseen as played } from '../unseen.ts';

let game: Awaited<ReturnType<typeof played>>;
/** As long as a reward is stamped and rises. */
const shown = 3000;

beforeAll(() => {
  installTexts({
    距离VIP_any_还需充值: { text: ['距离VIP', '_any_', '还需充值'] },
    _any_元宝: { text: ['_any_', '元宝'] },
    官品未达到_any_: { text: ['官品未达到', '_any_'] },
    官品达到_any_可领取: { text: ['官品达到', '_any_', '可领取'] },
  });
  installViews({ WelfareUI, RechargeUI });
});
beforeEach(async () => {
  game = await played();
  registerSceneCommand(stage.add(AppContainer));
});

const open = async (type: number): Promise<void> => {
  sendNotification(SceneCommand.SHOW_WELFARE, type);
  await later(0);
};
const isFree = (): boolean => !stage.el.querySelector('.locked');
const charge = (pack: number): void => game.world.happen(() => paid(game.player, pack));

test('the player stays on the calendar until the reward of the day has been shown', async () => {
  await open(WelfareUIType.SignIn);
  tap('4');
  expect([isFree(), retrieveProxy(WelfareProxy).hasSignInTip]).toEqual([true, true]);
  tap('1');
  expect([isFree(), retrieveProxy(WelfareProxy).hasSignInTip]).toEqual([false, false]);
  await later(shown);
  expect([isFree(), shows('+20')]).toEqual([true, false]);
});

test('an answer that is lost with the connection locks nobody in', async () => {
  await open(WelfareUIType.SignIn);
  game.way.isSlow = true;
  tap('1');
  expect(isFree()).toBe(false);
  await game.lose();
  expect(isFree()).toBe(true);
});

test("a refusal that doesn't say which gift it is about locks nobody in either", async () => {
  charge(1);
  await open(WelfareUIType.FirstRechargeGift);
  sendNotification(GiftCommand.GIFT_GET_REQ, 1);
  await later(shown);
  retrieveProxy(GiftProxy).firstRechargeData!.gotten = false;
  sendNotification(GiftCommand.FIRST_RECHARGE_UPDATE);
  tap('领取');
  expect([shows('领奖失败 code = 24'), isFree()]).toEqual([true, true]);
});

test("a VIP level's gift tells what is missing, and waits for the player's office", async () => {
  await open(WelfareUIType.VIP2);
  expect(shows('距离VIP2还需充值：100元宝（官品达到正九品可领取）')).toBe(true);
  charge(2);
  tap('领取');
  expect(shows('官品未达到正九品')).toBe(true);
  game.world.happen(() => setRank(game.player, 2));
  tap('领取');
  expect([isFree(), retrieveProxy(WelfareProxy).getVipLevelAwardById(2)!.gotten]).toEqual([false, true]);
  await later(shown);
  expect([isFree(), shows('领取')]).toEqual([true, false]);

  // Open already, the page keeps its tab.
  await open(WelfareUIType.VIP2 + 2);
  expect(shows('前往充值')).toBe(false);
  sendNotification(SceneCommand.CLOSE_WELFARE);
  await open(WelfareUIType.VIP2 + 2);
  tap('前往充值');
  await later(0);
  expect(shows('VIP3')).toBe(true);
});

test('the gift for following is there where the channel offers it, and for whoever follows', async () => {
  let follows = false;
  const channel = { haveFollow: () => true, isFollow: (tell: (does: boolean) => void) => tell(follows), follow: vi.fn() };
  Platform.current = Platform.dravik;
  ZUZori.platform = channel as never;
  await open(WelfareUIType.AddWX);
  tap('立即关注');
  expect(channel.follow).toHaveBeenCalledOnce();
  follows = true;
  sendNotification(ShareCommand.FOLLOW_UPDATE);
  tap('立即领取');
  await later(shown);
  expect([shows('立即领取'), isFree()]).toEqual([false, true]);
  press('次日');
  expect(button('次日').isShown && shows('立即领取')).toBe(true);
});

import { Action, Code, Gift, Response } from '../../content/proto/messages.ts';
import { vipLevels } from '../../content/config/vip.ts';
import { did } from '../../world/deeds.ts';
import { line, sent } from '../net/Line.ts';
import { beforeEach, expect, test, vi } from 'vitest';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestUnlockUI } from '../../src/heroes/unlock/GuestUnlockUI.ts';
import { WivesUnlockUI } from '../../src/household/wives/WivesUnlockUI.ts';
import { GiftCommand } from '../../src/items/GiftCommand.ts';
import { GiftProxy } from '../../src/items/GiftProxy.ts';
import { introduce } from '../../src/items/welfare/rewards.ts';
import { SignInUI } from '../../src/items/welfare/SignInUI.ts';
import { WelfareUI } from '../../src/items/welfare/WelfareUI.ts';
import { ZozuzGiftDialog } from '../../src/items/welfare/ZozuzGiftDialog.ts';
import { WelfareCommand, WelfareUIType } from '../../src/items/WelfareCommand.ts';
import { WelfareProxy } from '../../src/items/WelfareProxy.ts';
import { Dialog } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { Platform } from '../../src/app/settings.ts';
import { ZUZori } from '../../src/net/account/ZUZori.ts';
import { PaymentProxy } from '../../src/net/PaymentProxy.ts';
import { ShareCommand } from '../../src/net/ShareCommand.ts';
import { ItemInfoDialogUI } from '../../src/ui/common/dialogs/ItemInfoDialogUI.ts';
import { endOfDay } from '../../world/facts.ts';
import { setRank } from '../../world/features/home/career.ts';
import { hand, paid } from '../../world/features/items/recharge.ts';
import { button, enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { type Played, played } from '../played.ts';

let game: Played;
/** Milliseconds in which a reward is stamped and rises. */
const shown = 3000;

beforeEach(async () => {
  game = await played();
});

const open = async (type: number): Promise<void> => {
  sendNotification(SceneCommand.SHOW_WELFARE, type);
  await later(0);
};
const isFree = (): boolean => !view(WelfareUI).locked;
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

test('where the next calendar comes behind the last, the day of either can be signed', async () => {
  await open(WelfareUIType.SignIn);
  const { checkins } = retrieveProxy(WelfareProxy).signInData!;
  line().push(Response.CHECKIN, 'CheckinData', { checkins: checkins.map((day) => ({ ...day, id: day.id! + 100 })) });
  tap('1');
  await later(shown);
  expect([isFree(), view(SignInUI).list.getCell(0)!.stateImg.visible]).toEqual([true, true]);
});

test('a calendar may begin with the day 0, which its server leaves out', async () => {
  await open(WelfareUIType.SignIn);
  const { checkins } = retrieveProxy(WelfareProxy).signInData!;
  const days = checkins.map((each, day) => ({ ...each, id: day || null, day: day || null }));
  sendNotification(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, { today: null, todayGotten: null, checkins: days });
  tap('1');
  expect(sent(Action.GET_CHECKIN_REWARDS)).toBe(0);
  tap('0');
  expect(sent(Action.GET_CHECKIN_REWARDS)).toBe(1);
});

test('an answer that is lost with the connection locks nobody in', async () => {
  await open(WelfareUIType.SignIn);
  game.way.isSlow = true;
  tap('1');
  const { stateImg } = view(SignInUI).list.getCell(0)!;
  // The changed record comes before the answer. The stamp doesn't show yet.
  const { signInData } = retrieveProxy(WelfareProxy);
  signInData!.todayGotten = true;
  sendNotification(WelfareCommand.WELFARE_SIGN_IN_UPDATE);
  expect([isFree(), stateImg.visible]).toEqual([false, false]);
  await game.lose();
  expect([isFree(), stateImg.visible]).toEqual([true, true]);
});

test('an answer that comes while another page lies over the calendar locks nobody in', async () => {
  await open(WelfareUIType.SignIn);
  game.way.isSlow = true;
  tap('1');
  await enter(SceneCommand.SHOW_MISSION);
  game.way.arrive();
  await later(400);
  await enter(SceneCommand.CLOSE_MISSION);
  expect([isFree(), view(SignInUI).list.getCell(0)!.stateImg.visible]).toEqual([true, true]);
});

test("a refusal that doesn't say which gift it is about locks nobody in either", async () => {
  charge(1);
  await open(WelfareUIType.FirstRechargeGift);
  sendNotification(GiftCommand.GIFT_GET_REQ, 1);
  await later(shown);
  retrieveProxy(GiftProxy).firstRechargeData!.gotten = false;
  sendNotification(GiftCommand.FIRST_RECHARGE_UPDATE);
  tap('领取');
  await later(0);
  expect([shows('领奖失败 code = 24'), isFree()]).toEqual([true, true]);
});

test('the presents for coming back name their items, and a refusal is told once', async () => {
  game.world.happen(() => did(game.player, 'login', 7));
  await open(WelfareUIType.SecondLogin);
  press('七日');
  game.way.isDeaf = true;
  tap('立即领取');
  line().push(Response.STATUS, 'Status', { action: Action.GIFT_GET, code: Code.NO_DONE });
  await later(400);
  expect(texts().filter((text) => text.startsWith('领取失败'))).toHaveLength(1);
  game.way.isDeaf = false;
  tap('立即领取');
  await later(1000);
  const { items } = retrieveProxy(GiftProxy).data!.gifts.find(({ id }) => id === Gift.ID.SEVEN_DAY)!;
  expect(items.map(({ count }) => shows(`+${count}`))).toEqual(items.map(() => true));
});

test('the gold of a card rises where the card was bought, and nowhere else', async () => {
  await open(WelfareUIType.MonthCardGift);
  charge(1);
  await later(600);
  expect(shows('+300')).toBe(false);
  charge(7);
  await later(600);
  expect(shows('+300')).toBe(true);
  await later(shown);
  sendNotification(SceneCommand.CLOSE_WELFARE);
  charge(7);
  await later(600);
  expect(shows('+300')).toBe(false);

  // A card that brings gold only day by day shows none after the purchase.
  await open(WelfareUIType.MonthCardGift);
  retrieveProxy(PaymentProxy).data!.monthCard!.rewardGold = null;
  line().push(Response.NEW_PAYMENT, 'NewPayment', { id: 7 });
  await later(600);
  expect(shows('+0')).toBe(false);
});

test("a VIP level's gift tells what is missing, and waits for the player's office", async () => {
  await open(WelfareUIType.VIP2);
  expect(texts()).toContain('距离VIP2还需充值: 100元宝（官品达到正九品可领取）');
  charge(2);
  tap('领取');
  expect(shows('官品未达到正九品')).toBe(true);
  game.world.happen(() => setRank(game.player, 2));
  tap('领取');
  expect([isFree(), retrieveProxy(WelfareProxy).getVipLevelAwardById(2)!.gotten]).toEqual([false, true]);
  await later(shown);
  expect([isFree(), shows('领取')]).toEqual([true, false]);
  sendNotification(SceneCommand.CLOSE_WIVES_UNLOCK);

  // If the page is open already it stays at its tab.
  await open(WelfareUIType.VIP2 + 2);
  expect(shows('前往充值')).toBe(false);
  sendNotification(SceneCommand.CLOSE_WELFARE);
  await open(WelfareUIType.VIP2 + 2);
  tap('前往充值');
  await later(0);
  expect(shows('VIP3')).toBe(true);
});

test('a login without the calendar and the VIP gifts leaves nothing due, and the page opens as before', async () => {
  await open(WelfareUIType.VIP2);
  sendNotification(SceneCommand.CLOSE_WELFARE);
  line().push(Response.GAME, 'Game', { home: { user: { id: 'court3:1', num: '1' } } });
  await open(WelfareUIType.VIP2);
  expect([retrieveProxy(WelfareProxy).hasTip, view(WelfareUI).isShown]).toEqual([false, true]);
  tap('前往充值');
  await later(0);
  expect(shows(`0/${vipLevels[1]!.charge}`)).toBe(true);
});

test('the gift for following is there where the channel offers it, and for whoever follows', async () => {
  let follows = false;
  const channel = {
    haveShare: () => false,
    haveFollow: () => true,
    isFollow: (tell: (does: boolean) => void) => tell(follows),
    follow: vi.fn(),
  };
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

test('of a couple the hero is introduced first, and the wife when he has gone', async () => {
  const present = () => [views(GuestUnlockUI).length, views(WivesUnlockUI).length];
  const couple = { heroID: 1011, girlID: 2027 };
  game.happen((player) => hand(player, { ...couple, items: [] }));
  introduce(couple);
  await later(1500);
  expect(present()).toEqual([1, 0]);
  view(GuestUnlockUI).btn.touch();
  await later();
  expect(present()).toEqual([0, 1]);
});

test("the day's first login tells of its gift, also after a midnight online, and the gift's icons of their items", async () => {
  game.wait(endOfDay(game.world.now) - game.world.now);
  const told = [];
  for (let logins = 0; logins < 3; logins++) {
    game.wait(600);
    sendNotification(SceneCommand.CLOSE_ZOZUZ_GIFT_DIALOG);
    await game.lose();
    await later();
    told.push(['领取成功', '每天只能领取一次哦'].find(shows));
    if (logins) continue;
    view(ZozuzGiftDialog).rewardsBox.children[0]!.touch();
    await later();
    expect(view(Dialog)).toBeInstanceOf(ItemInfoDialogUI);
  }
  expect(told).toEqual(['领取成功', undefined, undefined]);
});

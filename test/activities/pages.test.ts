import { expect, test, vi } from 'vitest';
import { storeCreditGoods } from '../../content/config/activityPrizes.ts';
import { itemID, type ItemName } from '../../content/config/items/all.ts';
import { Action, ActivityRankingList, Code } from '../../content/proto/messages.ts';
import { ActivityProxy } from '../../src/activities/ActivityProxy.ts';
import { ChargeActivityDialog } from '../../src/activities/festival/ChargeActivityDialog.ts';
import { HeroActivityAuraUI } from '../../src/activities/heroes/HeroActivityAuraUI.ts';
import { RankActivitiesUI } from '../../src/activities/races/RankActivitiesUI.ts';
import { RankActivityUI } from '../../src/activities/races/RankActivityUI.ts';
import { StoreActivityFightResultUI } from '../../src/activities/store/StoreActivityFightResultUI.ts';
import { StoreActivityFightUI } from '../../src/activities/store/StoreActivityFightUI.ts';
import { StoreActivityRankAwardsUI } from '../../src/activities/store/StoreActivityRankAwardsUI.ts';
import { StoreActivityUI } from '../../src/activities/store/StoreActivityUI.ts';
import { TimeLimitRewardItemDialog } from '../../src/activities/targets/TimeLimitRewardItemDialog.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { GuestInfoUI } from '../../src/heroes/training/GuestInfoUI.ts';
import { GuestUnlockUI } from '../../src/heroes/unlock/GuestUnlockUI.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { did } from '../../world/deeds.ts';
import { shareOf } from '../../world/features/activities/scores.ts';
import { turnFor } from '../../world/features/activities/turns.ts';
import { allianceOf, alliancesOf } from '../../world/features/alliance/alliances.ts';
import { admit, release } from '../../world/features/alliance/membership.ts';
import { addHero } from '../../world/features/heroes/heroes.ts';
import { count } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { sendStatus } from '../net/court.ts';
import { played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { untilDay } from './records.ts';

const { USER, UNION } = ActivityRankingList.Type;

async function onDay(day: number) {
  const game = await played((player) => admit(alliancesOf(player)[0]!, player));
  const goTo = (to: number, hour?: number) => game.wait(untilDay(game.world, to, hour));
  goTo(day);
  async function arrive(ms = 1000): Promise<void> {
    game.way.isSlow = false;
    game.way.arrive();
    await later(ms);
  }
  return {
    ...game,
    goTo,
    arrive,
    has: (item: ItemName) => count(game.player, itemID(item)),
    grant: (item: ItemName, amount: number) => game.give(itemID(item), amount),
  };
}
const rising = (): string[] => texts().filter((text) => /^\+\d+$/.test(text));

// Targets

const stamps = (): boolean[] => [0, 1].map((row) => view(TimeLimitRewardItemDialog).list.getCell(row)!.stateImg.visible);

test('of two quick claims one goes out, and its answer stamps no other activity', async () => {
  const game = await onDay(0);
  game.happen((player) => (['business', 'affair'] as const).forEach((deed) => did(player, deed, 50)));
  await enter(SceneCommand.SHOW_TIME_LIMIT_REWARD);
  await enter(SceneCommand.SHOW_TIME_LIMIT_REWARD_ITEM_DIALOG, 8);
  game.way.isSlow = true;
  tap('领取', 1);
  tap('领取', 0);
  await enter(SceneCommand.CLOSE_TIME_LIMIT_REWARD_ITEM_DIALOG);
  await enter(SceneCommand.SHOW_TIME_LIMIT_REWARD_ITEM_DIALOG, 11);
  tap('领取', 0);
  await game.arrive();
  expect([game.has('元宝'), stamps(), rising()]).toEqual([110, [false, false], []]);
  tap('领取', 0);
  await later(1000);
  expect([stamps(), rising()]).toEqual([
    [true, false],
    ['+10', '+1', '+1'],
  ]);
});

test('the targets keep to their activity when others go, outlive a lost answer, and go with it', async () => {
  const game = await onDay(7);
  game.happen((player) => did(player, 'goldSpent', 500));
  await enter(SceneCommand.SHOW_TIME_LIMIT_REWARD);
  await enter(SceneCommand.SHOW_TIME_LIMIT_REWARD_ITEM_DIALOG, 1);
  game.goTo(8);
  game.way.isSlow = true;
  tap('领取', 0);
  await game.lose();
  expect(stamps()).toEqual([true, false]);
  tap('领取', 0);
  await later(1000);
  expect(stamps()).toEqual([true, true]);
  tap('玩家进度');
  await later();
  expect(texts()).toEqual(expect.arrayContaining(['消耗元宝: ', '500', '玩家昵称']));
  game.goTo(13);
  expect([shows('领取'), shows('活动已结束')]).toEqual([false, true]);
});

// Races

async function openRace(name: string): Promise<RankActivityUI> {
  await enter(SceneCommand.SHOW_RANK_ACTIVITIES);
  press(name);
  await later();
  return view(RankActivityUI);
}

test("a race that ends on the screen can be claimed, also after a look at an alliance's members", async () => {
  const game = await onDay(4);
  const page = await openRace('联盟经验冲榜');
  expect([page.getBtn.disabled, shows('尚未达到领奖时间'), shows('第4~10名'), shows('第三名')]).toEqual([true, true, true, true]);
  const rank = page.myRank.text;
  tap('冲榜榜单');
  await later();
  tap('清风社', 0);
  await later();
  expect(shows('联盟经验涨幅: ')).toBe(true);
  await enter(SceneCommand.CLOSE_UNION_RANK_ACTIVITY_INFO_DIALOG);
  await enter(SceneCommand.CLOSE_UNION_RANK_ACTIVITY_DIALOG);
  await later(1000);
  expect(page.myRank.text).toBe(rank);
  game.goTo(5);
  await later(1000);
  expect(page.statusLab.text).toBe('活动已结束');
  tap('领取奖励');
  await later(1000);
  expect([page.gettedImg.visible, rising().length > 2]).toEqual([true, true]);
});

test('a race that ends on the screen goes by the final rank, the list keeps its order, and a lost ranking is asked for again', async () => {
  const game = await onDay(3);
  const page = await openRace('银两消耗冲榜');
  expect(page.myRank.text).toBe('10000+');
  game.happen((player) => did(player, 'coinSpent', 1e12));
  game.goTo(4);
  expect([page.myRank.text, page.getBtn.disabled]).toEqual(['1', false]);

  await enter(SceneCommand.CLOSE_RANK_ACTIVITY);
  // The first and the last have the same id: one is a race of alliances, the other one of players.
  const listed = [0, 1, 2].map((row) => view(RankActivitiesUI).list.getCell(row)?.ariaLabel);
  expect(listed).toEqual(['联盟经验冲榜', '关卡进度冲榜', '银两消耗冲榜']);
  game.way.isSlow = true;
  const alliances = await openRace('联盟经验冲榜');
  await game.lose();
  expect(alliances.myRank.text).toMatch(/^\d+$/);
});

test('a race that goes while the line is down is over on its open page', async () => {
  const game = await onDay(3);
  const page = await openRace('银两消耗冲榜');
  expect(page.statusLab.text).toMatch('活动进行中');
  game.world.cut(game.player);
  game.goTo(6);
  await game.lose();
  expect([page.statusLab.text, page.getBtn.visible]).toEqual(['活动已结束', false]);
});

test("a store event's rank rewards go by the final ranks too, and outlive a lost ranking", async () => {
  const game = await onDay(2);
  game.way.isSlow = true;
  await enter(SceneCommand.SHOW_STORE_ACTIVITY, 2);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY_RANK_AWARDS, 2);
  await game.lose();
  const page = view(StoreActivityRankAwardsUI);
  tap('联盟排名');
  expect(page.myRank.text).toMatch(/^\d+$/);
  tap('个人排名');
  game.happen((player) => (shareOf(player, turnFor(game.world, 'store', 2)).score = 1e6));
  game.goTo(3);
  expect([page.myRank.text, page.getBtn.disabled]).toEqual(['1', false]);
  await enter(SceneCommand.CLOSE_STORE_ACTIVITY_RANK_AWARDS);
  expect(view(StoreActivityUI).rankTipImg.visible).toBe(true);
  // Some servers refuse a ranking. The page asks for it again after each push, and the player isn't told of these refusals.
  game.way.isDeaf = true;
  game.grant('铜锣', 1);
  await later();
  for (const _ of [USER, UNION]) sendStatus(Action.GET_ACTIVITY_RANKING_LIST, Code.INVALID_ID);
  await later();
  expect(texts().join()).not.toContain('失败');
});

test("the answer to a store event's claim isn't taken for a race's", async () => {
  const game = await onDay(6);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY, 5);
  expect(view(StoreActivityUI).rankTipImg.visible).toBe(true);
  press('排行奖励');
  await later();
  // The player has scored nothing himself, but his alliance has.
  expect(view(StoreActivityRankAwardsUI).getBtn.disabled).toBe(true);
  tap('联盟排名');
  game.way.isSlow = true;
  tap('领取奖励');
  await enter(SceneCommand.CLOSE_STORE_ACTIVITY_RANK_AWARDS);
  await game.arrive();
  expect(view(StoreActivityUI).rankTipImg.visible).toBe(false);

  game.goTo(9);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY_RANK_AWARDS, 7);
  tap('联盟排名');
  game.way.isSlow = true;
  tap('领取奖励');
  const race = await openRace('联盟势力冲榜');
  await game.arrive();
  expect([race.gettedImg.visible, rising()]).toEqual([false, []]);
});

test('whoever joins an alliance after an event reads what it has done there, and is offered nothing of what it has won', async () => {
  const game = await onDay(5);
  game.happen((player) => release(allianceOf(player)!, player));
  game.goTo(6);
  game.happen((player) => admit(alliancesOf(player)[0]!, player));
  await enter(SceneCommand.SHOW_STORE_ACTIVITY, 5);
  expect(view(StoreActivityUI).rankTipImg.visible).toBe(false);
  press('排行奖励');
  await later();
  tap('联盟排名');
  const page = view(StoreActivityRankAwardsUI);
  expect([page.myRank.text, page.getBtn.disabled]).toEqual(['10000+', true]);
});

// Store events

async function atTheBoss(day = 1, event = 2) {
  const game = await onDay(day);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY, event);
  press('进入活动');
  await later();
  return { ...game, page: view(StoreActivityFightUI) };
}

test('a tool is bought once for two taps, thrown once for two, and its credit is spent', async () => {
  const game = await atTheBoss();
  expect([shows('立即购买'), game.page.btn.disabled]).toEqual([true, true]);
  press('活动商店');
  await later();
  tap('购买', 0);
  expect(shows('银两不足')).toBe(true);
  game.way.isSlow = true;
  tap('购买', 1);
  tap('购买', 2);
  await game.arrive();
  const limits = () => texts().filter((text) => text.startsWith('限购数'));
  expect(limits()).toEqual(['限购数:20', '限购数:49', '限购数:50']);
  // Some servers don't push how many tools are left: only a refusal tells that one is sold out.
  const pushes = vi.spyOn(ActivityProxy.prototype, 'updateData').mockImplementation(() => {});
  shareOf(game.player, turnFor(game.world, 'store', 2)).tools[itemID('铜锣')] = 50;
  tap('购买', 1);
  await later(400);
  expect([shows('已达购买上限'), limits()[1]]).toEqual([true, '限购数:0']);
  pushes.mockRestore();
  game.grant('高头大马', 2);
  tap('仓库');
  tap('选择', 1);
  await later();
  game.way.isSlow = true;
  tap('使用');
  sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_FIGHT, 1);
  tap('使用');
  await game.arrive(2400);
  expect([game.has('高头大马'), shows('活动分数+300')]).toEqual([1, true]);
  view(StoreActivityFightResultUI).shape.touch();
  expect([game.page.prop.propImg.skin, game.page.prop.countLab.text, game.page.scoreLab.text]).toEqual([
    `item_${itemID('高头大马')}_png`,
    '1',
    '累计获得活动分数300',
  ]);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY_EXCHANGE_DIALOG, 2);
  const scrolls = storeCreditGoods.findIndex(({ item }) => item === '卷轴书箱');
  tap('兑换', scrolls);
  await later(400);
  tap('兑换', scrolls);
  expect([game.has('卷轴书箱'), shows(`活动积分: ${300 - storeCreditGoods[scrolls]!.credit}`), shows('积分不足')]).toEqual([
    1,
    true,
    true,
  ]);
});

test('a throw whose answer is lost frees the button; the daily closing takes it away, and the cover counts to the opening', async () => {
  const game = await atTheBoss();
  game.grant('铜锣', 3);
  await enter(SceneCommand.SHOW_STORE_ACTIVITY_FIGHT, undefined);
  game.way.isSlow = true;
  tap('使用');
  await game.lose();
  await later(400);
  expect([game.page.prop.countLab.text, game.page.scoreLab.text]).toEqual(['2', '累计获得活动分数20']);
  game.goTo(1, 23);
  await later();
  expect([game.page.btn.disabled, game.has('铜锣')]).toEqual([true, 2]);
  press('退出');
  await later(5000);
  expect(view(StoreActivityUI).countdownLab.text).toMatch(/^活动倒计时 {2}07:59:5\d$/);
  game.goTo(2, 7);
  expect(view(StoreActivityUI).enterBtn.visible).toBe(true);
});

test('the field empties with every cut, the more the better the tool, and stands so when the player comes back', async () => {
  const game = await atTheBoss(10, 9);
  const standing = () => game.page.rice.filter(({ visible }) => visible).length;
  const cuts: number[] = [standing()];
  for (const tool of ['镰刀', '连枷'] as const) {
    game.grant(tool, 1);
    await enter(SceneCommand.SHOW_STORE_ACTIVITY_FIGHT, undefined);
    tap('使用');
    await later(2000);
    cuts.push(standing());
    view(StoreActivityFightResultUI).shape.touch();
  }
  press('退出');
  press('进入活动');
  await later();
  expect([...cuts, standing()]).toEqual([12, 11, 6, 6]);
});

// Festival

test("a festival's target wants its special reward chosen, forgets the choice with the page, and gives what was chosen", async () => {
  const game = await onDay(6);
  game.happen((player) => paid(player, 2));
  await enter(SceneCommand.SHOW_CHARGE_ACTIVITY_DIALOG);
  const dialog = view(ChargeActivityDialog);
  const turn = async (arrow: string) => (press(arrow), await later());
  expect([shows('300/60'), dialog.leftBtn.visible]).toEqual([true, false]);
  await turn('下一档');
  press('巾帼帖');
  await turn('下一档');
  expect([shows('距离奖励还差680积分'), dialog.getBtnBox.disabled]).toEqual([true, true]);
  await turn('上一档');
  tap('领取');
  expect(shows('请先选择特殊奖励')).toBe(true);
  press('巾帼帖');
  game.way.isSlow = true;
  tap('领取');
  await turn('上一档');
  await game.arrive();
  expect([game.has('巾帼帖'), game.has('招贤榜'), dialog.gottenImg.visible, rising()[0]]).toEqual([3, 0, true, '+3']);
  press('累天充值');
  expect([shows('1/1天'), dialog.needLab.visible]).toEqual([true, false]);
  game.goTo(10);
  expect([shows('活动已结束: 00:00:00'), dialog.getBtnBox.disabled]).toEqual([true, true]);
});

// Heroes

test('a hero is recruited through story and splash to the halo of his group, which no early tap closes', async () => {
  const game = await onDay(2);
  game.grant('招贤榜', 5);
  await enter(SceneCommand.SHOW_HERO_ACTIVITY, 1);
  tap('5/6');
  expect(shows('招贤榜不足')).toBe(true);
  tap('5/3');
  await later();
  tap('确定');
  await later(1500);
  for (let taps = 0; taps < 20 && shows('【点击继续】'); taps++) {
    tap('【点击继续】');
    await later(1500);
  }
  view(GuestUnlockUI).btn.touch();
  await later(100);
  const aura = view(HeroActivityAuraUI);
  expect(texts().join('').replaceAll('\u00a0', '')).toContain('四大奸臣Lv:0Lv:1全属性增加0%5%');
  expect(aura.guestBox.children.map(({ gray }) => gray)).toEqual([true, true, true, false]);
  aura.shape.touch();
  await later(1500);
  expect(views(HeroActivityAuraUI)).toHaveLength(1);
  aura.shape.touch();
  expect([views(HeroActivityAuraUI), shows('5/3'), shows('2/6')]).toEqual([[], false, true]);
  await enter(SceneCommand.SHOW_HERO_ACTIVITY_AURA, undefined);
  expect(views(HeroActivityAuraUI)).toEqual([]);

  game.grant('招贤榜', 4);
  await later(1000);
  tap('6/6');
  await later();
  game.goTo(6);
  tap('确定');
  await later();
  expect([shows('活动已结束'), game.has('招贤榜')]).toEqual([true, 6]);
});

test('a halo that is bought shows its hero alone, also of a group that no activity offers', async () => {
  const game = await played((player) => addHero(player, 1043));
  game.give(itemID('狼头金符'), 1);
  sendNotification(GuestCommand.SELECTED_INFO, 1043);
  await enter(SceneCommand.SHOW_GUEST_INFO);
  tap('光环');
  for (const { btn } of view(GuestInfoUI).auraList.cells) if (btn.isShown) btn.touch();
  await later();
  expect(view(HeroActivityAuraUI).guestBox.children).toHaveLength(1);
  expect(texts().join('').replaceAll('\u00a0', '')).toContain('称雄西域Lv:0Lv:1武力属性增加0%10%');
});

import { beforeEach, expect, test, vi } from 'vitest';
import { goldPacks } from '../../content/config/shopPayment.ts';
import {
  type AcademyData,
  Action,
  type ActivityData,
  Channel,
  Gift,
  type GiftData,
  Guide,
  HandleAffair,
  type Matchmaker,
  type Nursery,
  type Sentence,
  Sex,
  type VIPData,
} from '../../content/proto/messages.ts';
import { ActivityCommand } from '../../src/activities/ActivityCommand.ts';
import { ChatCommand } from '../../src/alliance/ChatCommand.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import type { GuideOverlay } from '../../src/app/guideOverlay.ts';
import { tutorial } from '../../src/app/tutorial.ts';
import { AcademyCommand } from '../../src/gatherings/AcademyCommand.ts';
import { AchieveCommand } from '../../src/home/AchieveCommand.ts';
import { GuideProxy } from '../../src/home/guide/GuideProxy.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { MailCommand } from '../../src/home/MailCommand.ts';
import { MailProxy } from '../../src/home/MailProxy.ts';
import { MissionCommand } from '../../src/home/MissionCommand.ts';
import { GiftCommand } from '../../src/items/GiftCommand.ts';
import { WelfareCommand, WelfareUIType } from '../../src/items/WelfareCommand.ts';
import { type Box, nodeOf, stage } from '../../src/kit/index.ts';
import { BuildingUI } from '../../src/layouts/home/screen/BuildingUI.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { PaymentProxy } from '../../src/net/PaymentProxy.ts';
import { did } from '../../world/deeds.ts';
import { setRank } from '../../world/features/home/career.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { tapOn } from '../finger.ts';
import { type Played, unseen } from '../played.ts';
import { bodies, endStory, pages } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { later, press } from '../screen.ts';

let game: Played;
let screen: HomeUI;
/** The pages and messages that a tap opens. Those that it closes begin with "-" and are left out. */
function opened(button: Box): string[] {
  pages.length = 0;
  button.touch();
  return pages.filter((page) => !page.startsWith('-'));
}

beforeEach(async () => {
  game = await unseen();
  sendNotification(GuideCommand.DATA_INIT, Object.values(Guide.Type));
  screen = stage.add(HomeUI);
  screen.onUpdate({ show: true });
  screen.onShow();
});

test('bubbles and red dots are there for exactly as long as there is work', () => {
  const { home, map, missionTipImg, achieveTipImg } = screen;
  const signs = [home.guanjiaTips, home.shiyeTips, missionTipImg, map.mailTipImg];
  const shown = () => signs.map(({ visible }) => visible);
  expect(shown()).toEqual([true, true, false, true]);

  expect(achieveTipImg.visible).toBe(true);
  sendNotification(AchieveCommand.ACHIEVE_GET_AEARD, { achievementID: 1, targetID: 1 });
  expect(achieveTipImg.visible).toBe(false);

  const { assetData, affairData } = retrieveProxy(HomeProxy).data!;
  const work = assetData!.assets.flatMap(({ type, handleRemain }) => Array.from({ length: handleRemain! }, () => type));
  for (const [i, type] of work.entries()) {
    expect(home.guanjiaTips.visible, `${work.length - i} left`).toBe(true);
    sendNotification(HomeCommand.HOME_HANDLE_ASSET_REQ, type as 'business');
  }
  for (let left = affairData!.handleRemain!; left > 0; left--) {
    sendNotification(HomeCommand.HOME_HANDLE_AFFAIR_REQ, HandleAffair.Option.GOOD);
  }
  expect(shown()).toEqual([false, false, false, true]);

  game.world.happen(() => did(game.player, 'bookUpgrade'));
  expect(shown()).toEqual([false, false, true, true]);
  sendNotification(MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_REQ, 9);
  expect(shown()).toEqual([false, false, false, true]);

  for (const { id } of retrieveProxy(MailProxy).data) {
    sendNotification(MailCommand.GET_MAIL_CONTENT, id!);
    sendNotification(MailCommand.GET_ATTACHMENT, id!);
  }
  expect(shown()).toEqual([false, false, false, false]);

  const gift = home.vipGiftTipImg;
  expect(gift.visible).toBe(false);
  game.world.happen(() => paid(game.player, goldPacks[0]!.id));
  expect(gift.visible).toBe(true);
  sendNotification(GiftCommand.GIFT_GET_REQ, Gift.ID.FIRST_CHARGE);
  expect(gift.visible).toBe(false);
});

test('the first row holds six buttons, and whatever leaves it makes room for the next', () => {
  const { home } = screen;
  const running = [{ id: 1, info: null, targets: [] }];
  const push = (more: object) =>
    sendNotification(ActivityCommand.DATA_INIT, {
      timeActivities: running,
      chargeActivities: running,
      rankActivities: running,
      unionRankActivities: [],
      storeActivities: [{ id: 7 }, { id: 9 }],
      heroActivities: [],
      lotteryActivities: [],
      unionChargeActivities: [],
      ...more,
    } as unknown as ActivityData);
  const boxes = [home.funBtnBox, home.funBtnBox2];
  const fieldOf = (button: unknown) => Object.entries(home).find(([, part]) => part === button)?.[0];
  const rows = () => boxes.map(({ children }) => children.map((button) => fieldOf(button) ?? button.name));
  push({});
  const [own, events] = [
    ['timeLimitRewardBtn', 'vipGiftBtn', 'secondLoginBtn', 'cardGiftBtn', 'activityBtn', 'rechargeRewardBtn'],
    ['7', '9'],
  ];
  expect(rows()).toEqual([own, events]);
  expect(opened(home.funBtnBox2.children[1]!)).toEqual(['StoreActivityUI']);

  push({ rankActivities: [] });
  expect(rows()).toEqual([[...own.filter((name) => name !== 'activityBtn'), '7'], ['9']]);
});

test.each([
  ['before the first recharge', false, 5, [], WelfareUIType.FirstRechargeGift],
  ['below the first level with a reward', true, 1, [], WelfareUIType.VIP2],
  ['with a reward to take', true, 5, [2, 3], WelfareUIType.VIP2 + 2],
  ['with the next level still to reach', true, 5, [2, 3, 4, 5], WelfareUIType.VIP2 + 4],
  ['at a level without a tab of its own', true, 10, [2, 3, 4, 5, 6, 7, 8], WelfareUIType.VIP8],
  ['with everything taken', true, 10, [2, 3, 4, 5, 6, 7, 8, 9], undefined],
])('the gift button leads where the next gift is, %s', (_, hasFirst, level, taken, tab) => {
  const levelRewards = [2, 3, 4, 5, 6, 7, 8, 9].map((each) => ({ level: each, gotten: taken.includes(each) }));
  sendNotification(GiftCommand.DATA_INIT, { gifts: [{ id: 1, canGet: hasFirst, gotten: hasFirst }] } as unknown as GiftData);
  sendNotification(WelfareCommand.WELFARE_VIP_DATA_INIT, { level, levelRewards } as unknown as VIPData);
  expect(opened(screen.home.vipGiftBtn)).toEqual(tab === undefined ? [] : ['WelfareUI']);
  if (tab !== undefined) expect(bodies['WelfareUI']).toBe(tab);
});

test('a locked building says what opens it, and opens then; whoever has an academy group asks for that', () => {
  screen.onUpdate({ show: false });
  const { imperialAcademyBtn, academyImg, levelBtn } = screen.map;
  expect(opened(levelBtn)).toEqual(['LevelUI']);
  expect(opened(imperialAcademyBtn)).toEqual(['解锁条件: 官品达到从六品']);
  expect(academyImg.gray).toBe(true);

  game.world.happen(() => setRank(game.player, 7));
  expect(academyImg.gray).toBe(false);
  expect(opened(imperialAcademyBtn)).toEqual(['AcademyUI']);

  sendNotification(AcademyCommand.DATA_INIT, { myGroupID: 3, hasResult: false, groups: [] } as unknown as AcademyData);
  game.way.isSlow = true;
  expect([opened(imperialAcademyBtn), sent(Action.ENTER_ACADEMY_GROUP)]).toEqual([[], 1]);
});

test('every door leads to a page of its own, or says what opens it', () => {
  const { home, map, uiBtnG, chatG } = screen;
  const people = [home.guanjia, home.shiye, home.zisi, home.meipo];
  const buildings = map.mapContentBox.children.filter((building) => building !== map.homeBtn);
  const doors = [...people, ...buildings, ...uiBtnG.children, home.mainlineTask, chatG, map.mailsBtn, map.settingBtn];
  const answers = doors.map(opened);
  expect(answers.map(({ length }) => length)).toEqual(doors.map(() => 1));
  const led = answers.flat().filter((answer) => !answer.startsWith('解锁条件'));
  expect([new Set(led).size, doors.length - led.length]).toEqual([led.length, 8]);
});

test('the welfare dot stays while any gift waits, and the bought cards leave the row', () => {
  const { welfareTipImg, home } = screen;
  expect(welfareTipImg.visible).toBe(true);
  sendNotification(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, { today: 1, todayGotten: true, checkins: [] });
  const gifts = (id: number, gotten: boolean) => {
    sendNotification(GiftCommand.DATA_RESP, { gifts: [{ id, canGet: true, gotten }] } as unknown as GiftData);
    return [welfareTipImg.visible, home.secondLoginTipImg.visible, !!home.secondLoginBtn.parent];
  };
  expect([gifts(2, false), gifts(2, true), gifts(3, false), gifts(3, true)]).toEqual([
    [true, true, true],
    [false, false, false],
    [true, false, false],
    [false, false, false],
  ]);

  const cards = (bought: object) => {
    Object.assign(retrieveProxy(PaymentProxy).data!, bought);
    screen.onShow();
    return home.cardGiftBtn.parent && home.cardImg.skin;
  };
  expect(cards({ monthCard: { bought: true } })).toBe('btn_card_gift_year_png');
  expect(cards({ yearCard: { bought: true } })).toBeUndefined();
});

test('children and matchmaker come with their records, and speak only when they have something to say', () => {
  const { zisi, zisiTips, meipo, meipoTips } = screen.home;
  const shown = () => [zisi, zisiTips, meipo, meipoTips].map(({ visible }) => visible);
  const push = (remain: number, hasNewMarriage: boolean) => {
    const nursery = { isUnlocked: true, children: [{ id: 1, vigor: { remain, limit: 2 } }] };
    sendNotification(HomeCommand.HOME_NURSERY_RESP, nursery as unknown as Nursery);
    sendNotification(HomeCommand.HOME_MEIPO_DATA_RESP, {
      single: [],
      married: [{ id: 2 }],
      hasNewMarriage,
    } as unknown as Matchmaker);
  };
  expect(shown()).toEqual([false, false, false, false]);
  push(1, false);
  expect(shown()).toEqual([true, true, true, false]);
  push(0, true);
  expect(shown()).toEqual([true, false, true, true]);
});

/** The node that takes a tap in the middle of `node`, among all in the same scene. */
function tapped(node: Box, scene: Box): Box | undefined {
  const { x, y, width, height } = node.stageArea;
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  const takers = Array.from(scene.el.querySelectorAll('.taps:not(.through)'), (el) => nodeOf(el)!).filter((each) => each.isShown);
  return takers.findLast(({ stageArea: area }) =>
    [middleX - area.x, area.x + area.width - middleX, middleY - area.y, area.y + area.height - middleY].every((gap) => gap > 0),
  );
}

test('in the middle of each figure and sign of mansion and map a tap means what it shows', async () => {
  const { home, map } = screen;
  game.world.happen(() => {
    addWife(game.player, 2018);
    for (const sex of [Sex.MALE, Sex.FEMALE]) bringUp(game.player, 2018, sex, sex === Sex.MALE ? 0 : 3);
  });
  await later(100);
  const people = [home.shiye, home.meipo, home.hongyan, home.zisi, home.guanjia];
  for (const person of people) {
    for (const part of [person.figure, person.tag])
      expect(person.contains(tapped(part, home.homePanel)), person.btn.name).toBe(true);
  }
  screen.showHome({ show: false });
  const buildings = map.mapContentBox.children.filter((child) => child instanceof BuildingUI);
  expect(buildings).toHaveLength(14);
  for (const building of buildings) {
    for (const part of [building, ...building.children.filter(({ name }) => name === 'qvTag')])
      expect(building.contains(tapped(part, map.mapPanel)), building.ariaLabel!).toBe(true);
  }
});

test.each([100, 841])('the words of her who is no wife yet are on the screen, wherever it is scrolled to: %i', async (scroll) => {
  const { homePanel, hongyan, hongyanTips } = screen.home;
  await later(100);
  homePanel.scroll = scroll;
  hongyan.touch();
  const { x, width } = hongyanTips.bg.stageArea;
  expect([x >= 0, x + width <= 1080, width]).toEqual([true, true, 594]);
});

test('a building shines for as long as it is pressed', () => {
  const { schoolBtn } = screen.map;
  const shines = (['press', 'release'] as const).map((touch) => {
    schoolBtn.touch(touch);
    return schoolBtn.light.visible;
  });
  expect(shines).toEqual([true, false]);
});

test('without a wife a tap only shows her words, and the next tap lets them stay longer', async () => {
  const { hongyan, hongyanTips } = screen.home;
  expect([hongyanTips.visible, opened(hongyan)]).toEqual([false, []]);
  await later(1000);
  hongyan.touch();
  await later(2900);
  expect([hongyanTips.visible, hongyanTips.alpha]).toEqual([true, expect.closeTo(0.2, 1)]);
  await later(100);
  expect(hongyanTips.visible).toBe(false);

  hongyan.touch();
  game.world.happen(() => addWife(game.player, 2018));
  expect([hongyanTips.visible, hongyanTips.alpha]).toEqual([true, 1]);
  expect(opened(hongyan)).toEqual(['WivesUI']);
});

test('a tap on an arrow shows more of the scene', async () => {
  const { panel } = screen.vistas.home;
  await later(100);
  for (const [arrow, scroll] of [
    ['向右看', 841],
    ['向左看', 139],
    ['向左看', 0],
  ] as const) {
    press(arrow);
    await later(500);
    expect(Math.round(panel.scroll)).toBe(scroll);
  }
});

test("the map's two buttons go while the tutorial points into the map, and come back", async () => {
  const { settingBtn, mailsBtn } = screen.map;
  const shown = () => [settingBtn, mailsBtn].map(({ alpha }) => !!alpha);
  screen.showHome({ show: false });
  sendNotification(GuideCommand.SHOW_YAMUN);
  await later(200);
  expect(shown()).toEqual([false, false]);
  sendNotification(SceneCommand.CLOSE_GUIDE_PAGE);
  expect(shown()).toEqual([true, true]);
});

test('two quick taps on the gate lead out, and not back in again', async () => {
  await later(500);
  tapOn(screen.moveBtnBox);
  tapOn(screen.moveBtnBox);
  expect(screen.isHomeShown).toBe(false);
  await later(500);
  tapOn(screen.moveBtnBox);
  expect(screen.isHomeShown).toBe(true);
});

test('scenes scroll from end to end, and the arrows tell where more is to be seen', async () => {
  const { vistas, leftArrow, rightArrow } = screen;
  const arrows = () => [leftArrow.visible, rightArrow.visible];
  expect(Object.values(vistas).map(({ panel }) => panel.maxScroll)).toEqual([841, 1286]);
  await later(100);
  expect([vistas.home.panel.scroll, vistas.map.panel.scroll, arrows()]).toEqual([160, 730, [true, true]]);
  void screen.scrollPanel('matchmaker');
  expect(screen.moveBtnBox.locked).toBe(true);
  await later(100);
  expect([vistas.home.panel.scroll, arrows(), screen.moveBtnBox.locked]).toEqual([841, [true, false], false]);
  void screen.scrollPanel('visits');
  screen.showHome({ show: false });
  await later(100);
  expect(arrows()).toEqual([false, true]);
});

test('the chat strip shows the newest words, and makes room for faces', () => {
  const { chatNameLab, chatPanel } = screen.chatG;
  const say = (text: string) =>
    sendNotification(ChatCommand.CHAT_SENTENCE_DATA_RESP, {
      id: 900,
      channelId: Channel.ID.LOCAL,
      text,
      user: { name: '沈明' },
    } as unknown as Sentence);
  say('早');
  expect([chatNameLab.text, chatPanel.height, chatPanel.y]).toEqual(['沈明: ', 40, 20]);
  say('早#01#');
  expect(chatPanel.height).toBe(56);
});

test('on its way to the steward the screen takes no tap, and neither the task nor his own words lie in his hole', async () => {
  const { guanjia, guanjiaTips, mainlineTask } = screen.home;
  sendNotification(GuideCommand.DATA_INIT, []);
  tutorial.leadFrom('HomeUI');
  expect(opened(screen.guestBtn)).toEqual([]);
  await later(150);
  expect([pages.at(-1), mainlineTask.alpha, guanjiaTips.visible]).toEqual(['GuidePage', 0, false]);
  expect([opened(guanjia), mainlineTask.alpha, guanjiaTips.visible]).toEqual([['StewardUI'], 1, true]);
});

test('the hero who comes with the first wife lets her lesson begin, with its story', async () => {
  sendNotification(GuideCommand.DATA_INIT, [Guide.Type.HANDLE_ASSET, Guide.Type.UPGRADE_HERO, Guide.Type.STAGE]);
  game.world.happen(() => setRank(game.player, 2));
  tutorial.leadFrom('HomeUI');
  expect(bodies['StoryUI']).toMatchObject({ option: { res: 'guide_story_json', tag: 'girl' } });
  endStory();
  await later(150);
  expect(screen.home.hongyan.contains((bodies['GuidePage'] as GuideOverlay).shadow?.around)).toBe(true);
});

test.each([
  ['CLICK_STEWARD', 'guanjia'],
  ['CLICK_GIRL', 'hongyan'],
  ['SHOW_CHILDREN', 'zisi'],
  ['SHOW_MEIPO', 'meipo'],
] as const)('the finger of %s lies on its person and on the stage, above the chat', async (step, person) => {
  vi.spyOn(retrieveProxy(GuideProxy), 'step', 'get').mockReturnValue(GuideCommand[step]);
  sendNotification(GuideCommand[step]);
  await later(150);
  const hole = (bodies['GuidePage'] as GuideOverlay).shadow!.around.stageArea;
  const [x, y] = [hole.x + hole.width / 2, hole.y + hole.height / 2];
  for (const area of [screen.home[person].btn.stageArea, screen.stageArea]) {
    expect([x > area.x && x < area.x + area.width, y > area.y && y < area.y + area.height]).toEqual([true, true]);
  }
  expect(y).toBeLessThan(screen.chatG.stageArea.y);
});

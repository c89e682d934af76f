import { ActivityHeroID } from '../../activities/ActivityCommand.ts';
import { UnionProxy } from '../../alliance/UnionProxy.ts';
import { say } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { enterGroup } from '../../gatherings/academy/enterGroup.ts';
import { AcademyProxy } from '../../gatherings/AcademyProxy.ts';
import { GiftProxy } from '../../items/GiftProxy.ts';
import { WelfareUIType } from '../../items/WelfareCommand.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import type { Box } from '../../kit/index.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { PaymentProxy } from '../../net/PaymentProxy.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';
import type { HomeUI } from '../HomeUI.ts';
import { MapUnlockType } from '../unlock.ts';

const show =
  <Body>(notice: Notice<Body>) =>
  (): void =>
    sendNotification(notice as Notice<unknown>);
const endGuide = show(GuideCommand.CLOSE_GUIDE);
const click = (): void => sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Click);

/** Binds all buttons of the home screen that lead somewhere. */
export function openDoors(screen: HomeUI): void {
  const { home, map, household } = screen;
  const doors: readonly (readonly [button: Box, ...steps: (() => void)[]])[] = [
    [home.guanjia, endGuide, show(SceneCommand.SHOW_STEWARD)],
    [home.shiye, show(SceneCommand.SHOW_PUBLIC_FUN)],
    [home.zisi, endGuide, show(SceneCommand.SHOW_CHILDREN)],
    [home.hongyan, () => (household.hasWife ? goWives() : void household.putOff())],
    [home.meipo, endGuide, show(SceneCommand.SHOW_MARRIAGE)],
    [home.mainlineTask, click, show(SceneCommand.SHOW_MAINLINE_TASK), endGuide],

    [screen.chatG, click, show(SceneCommand.SHOW_CHAT)],
    [screen.moveBtnBox, endGuide, () => screen.showHome({ show: !home.parent })],
    [screen.guestBtn, endGuide, show(SceneCommand.SHOW_GUEST)],
    [screen.propBtn, show(SceneCommand.SHOW_PROP)],
    [screen.missionBtn, show(SceneCommand.SHOW_MISSION)],
    [screen.achieveBtn, show(SceneCommand.SHOW_ACHIEVE)],
    [screen.storeBtn, show(SceneCommand.SHOW_STORE)],
    [screen.welfareBtn, () => sendNotification(SceneCommand.SHOW_WELFARE, WelfareUIType.SignIn)],

    [home.timeLimitRewardBtn, show(SceneCommand.SHOW_TIME_LIMIT_REWARD)],
    [home.vipGiftBtn, goVipGift],
    [home.secondLoginBtn, goToSecondLogin],
    [home.cardGiftBtn, goToCards],
    [home.activityBtn, show(SceneCommand.SHOW_RANK_ACTIVITIES)],
    [home.rechargeRewardBtn, show(SceneCommand.SHOW_RECHARGE_REWARD)],
    [home.shareBtn, show(SceneCommand.SHOW_SHARE_DIALOG)],
    [home.heroActivityBtn1, () => sendNotification(SceneCommand.SHOW_HERO_ACTIVITY, ActivityHeroID.MaleHero)],
    [home.heroActivityBtn2, () => sendNotification(SceneCommand.SHOW_HERO_ACTIVITY, ActivityHeroID.FemaleHero)],
    [home.festivalBtn, show(SceneCommand.SHOW_CHARGE_ACTIVITY_DIALOG)],

    [map.mailsBtn, show(SceneCommand.SHOW_MAILS_DIALOG)],
    [map.settingBtn, show(SceneCommand.SHOW_SETTING)],
    [map.rankBtn, show(SceneCommand.SHOW_RANKING)],
    [map.homeBtn, endGuide, () => screen.showHome({ show: true })],
  ];
  for (const [button, ...steps] of doors) for (const step of steps) button.onTap(step);

  /** A player can enter these only when he has come far enough. The doors above are always open. */
  const buildings: readonly (readonly [building: Box, type: MapUnlockType, enter: () => void])[] = [
    [map.royalPalaceBtn, MapUnlockType.Palace, show(SceneCommand.SHOW_PALACE)],
    [map.schoolBtn, MapUnlockType.School, show(SceneCommand.SHOW_SCHOOL)],
    [map.copyBtn, MapUnlockType.Copy, show(SceneCommand.SHOW_COPY)],
    [map.imperialAcademyBtn, MapUnlockType.Academy, () => goAcademy(map.imperialAcademyBtn)],
    [map.yamenBtn, MapUnlockType.Yamun, show(SceneCommand.SHOW_YAMUN)],
    [map.restaurantBtn, MapUnlockType.Restaurant, show(SceneCommand.SHOW_RESTAURANT)],
    [map.levelBtn, MapUnlockType.Level, show(SceneCommand.SHOW_LEVEL)],
    [map.allianceBtn, MapUnlockType.Alliance, goToAlliance],
    [map.crusadeBtn, MapUnlockType.Crusade, show(SceneCommand.SHOW_AGGRESS)],
    [map.cellBtn, MapUnlockType.Cell, show(SceneCommand.SHOW_CELL)],
    [map.searchBtn, MapUnlockType.Search, show(SceneCommand.SHOW_SEARCH)],
    [map.businessBtn, MapUnlockType.Business, show(SceneCommand.SHOW_TRADE)],
  ];
  for (const [building, type, enter] of buildings) {
    building.onTap(() => {
      endGuide();
      if (doCheck(type, screen)) enter();
    });
  }
}

/** Whether a building is open. If it isn't, the player is told what opens it. */
function doCheck(type: MapUnlockType, screen: HomeUI): boolean {
  const { unlock, text } = retrieveProxy(HomeProxy).checkUnlock(type);
  if (!unlock) say(text, screen);
  return unlock;
}

function goWives(): void {
  endGuide();
  sendNotification(SceneCommand.SHOW_WIVES);
}

function goToAlliance(): void {
  if (retrieveProxy(UnionProxy).data?.union) sendNotification(SceneCommand.SHOW_ALLIANCE);
  else sendNotification(SceneCommand.SHOW_NO_ALLIANCE);
}

/** Enters the player's own study group. If he has none, or a result that he hasn't seen, the page of the academy opens. */
function goAcademy(building: Box): void {
  const { hasResult, myGroupID } = retrieveProxy(AcademyProxy).data ?? {};
  if (myGroupID && !hasResult) void enterGroup(building, myGroupID);
  else sendNotification(SceneCommand.SHOW_ACADEMY);
}

function goToSecondLogin(): void {
  const gift = retrieveProxy(ShareProxy).secondLoginGift;
  if (gift && !(gift.canGet && gift.gotten)) sendNotification(SceneCommand.SHOW_WELFARE, WelfareUIType.SecondLogin);
}

function goToCards(): void {
  const hasMonthCard = !!retrieveProxy(PaymentProxy).data?.monthCard?.bought;
  sendNotification(SceneCommand.SHOW_WELFARE, hasMonthCard ? WelfareUIType.YearCardGift : WelfareUIType.MonthCardGift);
}

/**
 * Opens the gift for the first recharge or, once he has claimed it, that of the first VIP level whose reward he hasn't claimed.
 */
function goVipGift(): void {
  if (!retrieveProxy(GiftProxy).firstRechargeData?.gotten) {
    return sendNotification(SceneCommand.SHOW_WELFARE, WelfareUIType.FirstRechargeGift);
  }
  const { level, levelRewards = [] } = retrieveProxy(WelfareProxy).vipData ?? {};
  const vip = level ?? 0;
  if (vip < 2) return sendNotification(SceneCommand.SHOW_WELFARE, WelfareUIType.VIP2);
  const next = levelRewards.find((reward) => vip < reward.level! || !reward.gotten);
  if (!next) return;
  const tab = next.level! >= 2 && next.level! <= 8 ? WelfareUIType.VIP2 + next.level! - 2 : WelfareUIType.VIP8;
  sendNotification(SceneCommand.SHOW_WELFARE, tab);
}

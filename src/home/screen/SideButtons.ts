import { ActivityHeroID, StoreActivityId } from '../../activities/ActivityCommand.ts';
import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import { isAlive } from '../../activities/records.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { Ornament } from '../../app/widgets/AtlasLoop.ts';
import { canTake, GiftProxy } from '../../items/GiftProxy.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import type { Box } from '../../kit/index.ts';
import type { MansionUI } from '../../layouts/home/screen/MansionUI.ts';
import { StoreActivityBtnUI } from '../../layouts/home/screen/StoreActivityBtnUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PaymentProxy } from '../../net/PaymentProxy.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';

/** How far below the button's middle the picture of a store activity lies. */
const iconShifts: Readonly<Record<number, number>> = {
  [StoreActivityId.dfs]: -8,
  [StoreActivityId.wbz]: 1,
  [StoreActivityId.zzd]: -1,
};

const mostInRow = 6;

/** Adds or removes a light that runs round a button. */
function glow(button: Box, isOn = true): void {
  const light = button.children.find(({ name }) => name === 'animation');
  if (!isOn) light?.dispose();
  if (!isOn || light) return;
  const ring = new Ornament();
  ring.set({ name: 'animation', centerX: 0, centerY: 0, scale: 1.08 });
  ring.key = 'home_icon_atlas';
  button.addChildAt(ring, 0);
}

/**
 * Two rows of buttons over the mansion: gifts, cards, and activities that last some days. A button shows only while there is
 * something behind it.
 */
export class SideButtons {
  readonly #home: MansionUI;
  readonly #stores = new Map<number, StoreActivityBtnUI>();

  constructor(home: MansionUI) {
    this.#home = home;
  }

  check(): void {
    const shown = this.#candidates().flatMap(([isShown, button]) => (isShown ? [button] : []));
    const { funBtnBox, funBtnBox2 } = this.#home;
    this.#fill(funBtnBox, shown.slice(0, mostInRow));
    this.#fill(funBtnBox2, shown.slice(mostInRow));
    this.#dress();
  }

  /** A button that stays where it is isn't touched: the player may be pressing it. */
  #fill(row: Box, buttons: readonly Box[]): void {
    for (const button of row.children) if (!buttons.includes(button)) button.removeSelf();
    buttons.forEach((button, i) => {
      if (row.children[i] !== button) row.addChildAt(button, i);
    });
  }

  #candidates(): readonly (readonly [isShown: boolean, button: Box])[] {
    const home = this.#home;
    const [activities, share] = [retrieveProxy(ActivityProxy), retrieveProxy(ShareProxy)];
    const { monthCard, yearCard } = retrieveProxy(PaymentProxy).data ?? {};
    const { secondLoginGift } = share;
    return [
      [activities.timeActivityData.length > 0, home.timeLimitRewardBtn],
      [true, home.vipGiftBtn],
      [!!secondLoginGift && !(secondLoginGift.canGet && secondLoginGift.gotten), home.secondLoginBtn],
      [!(monthCard?.bought && yearCard?.bought), home.cardGiftBtn],
      [activities.races.length > 0, home.activityBtn],
      [activities.hasRechargeAwardAct && !activities.isChargeActivityDead, home.rechargeRewardBtn],
      [share.hasShare, home.shareBtn],
      [activities.hasHeroActivity(ActivityHeroID.MaleHero), home.heroActivityBtn1],
      [activities.hasHeroActivity(ActivityHeroID.FemaleHero), home.heroActivityBtn2],
      ...activities.storeActivityData.map((event) => [isAlive(event), this.#storeButton(event.id!)] as const),
      [activities.hasRechargeFestivalAct && !activities.isFestivalChargeActivityDead, home.festivalBtn],
    ];
  }

  #storeButton(id: number): StoreActivityBtnUI {
    let button = this.#stores.get(id);
    if (!button) {
      button = new StoreActivityBtnUI();
      button.name = String(id);
      button.btn.ariaLabel = tables.activityConfig.store[id]?.name ?? '';
      button.iconImg.set({ skin: `btn_store_activity_tip_${id}_png`, centerY: iconShifts[id] ?? 0 });
      button.onTap(() => sendNotification(SceneCommand.SHOW_STORE_ACTIVITY, id));
      glow(button);
      this.#stores.set(id, button);
    }
    return button;
  }

  #dress(): void {
    const home = this.#home;
    const [activities, share, gifts] = [retrieveProxy(ActivityProxy), retrieveProxy(ShareProxy), retrieveProxy(GiftProxy)];
    const hasFirstGift = !!gifts.firstRechargeData?.gotten;
    home.timeLimitRewardTipImg.visible = activities.hasTimeLimitTip;
    home.vipGiftTipImg.visible = hasFirstGift ? retrieveProxy(WelfareProxy).hasVipTips : gifts.hasFirstRechargeGiftTip;
    home.secondLoginTipImg.visible = canTake(share.secondLoginGift);
    home.rechargeRewardTipImg.visible = activities.hasChargeTip;
    home.shareTipImg.visible = share.hasTip;
    home.heroActivitiesBtnTip1.visible = activities.hasHeroActivityTip(ActivityHeroID.MaleHero);
    home.heroActivitiesBtnTip2.visible = activities.hasHeroActivityTip(ActivityHeroID.FemaleHero);
    home.festivalTipImg.visible = activities.hasRechargeFestivalTip;

    glow(home.vipGiftBtn, !hasFirstGift);
    glow(home.activityBtn);
    glow(home.festivalBtn);
    const hasMonthCard = !!retrieveProxy(PaymentProxy).data?.monthCard?.bought;
    home.cardImg.skin = hasMonthCard ? 'btn_card_gift_year_png' : 'btn_card_gift_month_png';
    home.cardGiftBtn.btn.ariaLabel = hasMonthCard ? '年卡' : '月卡';
    // The gift's page sends its notice only if it has got an answer, so this button is checked here too.
    this.showVipGIftBtn();
  }

  /** Gives the button the picture of the first recharge's gift or, once that has been claimed, of the VIP levels' gifts. */
  showVipGIftBtn(): void {
    const { vipGiftBtn, vipGiftImg } = this.#home;
    const isTaken = !!retrieveProxy(GiftProxy).firstRechargeData?.gotten;
    vipGiftImg.skin = isTaken ? 'btn_vip_gift_png' : 'btn_first_recharge_gift_png';
    vipGiftImg.centerY = isTaken ? -4 : -10;
    vipGiftBtn.btn.ariaLabel = isTaken ? '贵宾' : '首充';
  }
}

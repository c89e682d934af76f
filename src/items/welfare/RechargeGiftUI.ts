import { say, succeeded, toastFailure } from '../../app/answers.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { RechargeGiftPageUI } from '../../layouts/items/welfare/RechargeGiftPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import { WelfareProxy } from '../WelfareProxy.ts';
import { Claim } from './Claim.ts';
import { RechargeGiftUIMediator } from './RechargeGiftUIMediator.ts';
import { showItems, stampClaim } from '../../ui/common/rewards.ts';
import { above, introduce } from './rewards.ts';
import { fitScene, namePeople, showPeople } from './scene.ts';

/** The heights of the figures. If a gift brings a wife and a hero, she stands on the left, a little smaller than he. */
const [wifeHeight, heroHeight, aloneHeight] = [723, 783, 820];
const wifeBottom = 490;
const lowestGift = 2;
/** At this level's gift the hero stands on the left and the wife on the right. */
const highestGift = 9;

/** The gift of a VIP level. */
export class RechargeGiftUI extends RechargeGiftPageUI {
  readonly #welfare = retrieveProxy(WelfareProxy);
  readonly #claim = new Claim(this);
  readonly #id: number;

  /** `id` is that of the level's reward. */
  constructor(id: number) {
    super();
    this.#id = id;
    new RechargeGiftUIMediator(this, String(id));
    fitScene(this, this.bgImg);
    this.bgImg.skin = `bg_welfare_V${this.#level}_jpg`;
    this.#showPeople();
    this.btn.onTap(() => this.#tap());
    this.update();
  }

  get #reward() {
    return this.#welfare.getVipLevelAwardById(this.#id);
  }
  get #level(): number {
    return this.#reward?.level ?? 0;
  }
  get #isReached(): boolean {
    // A later login may not bring this reward any more.
    return !!this.#reward && this.#welfare.vipLevel >= this.#level;
  }
  /** The office that the player needs for any of these gifts. */
  get #neededOffice(): string {
    return rankTitle(this.#welfare.vipData?.getRewardsNeedCareerLevel);
  }

  #showPeople(): void {
    const { heroID = 0, girlID = 0 } = this.#reward ?? {};
    if (girlID) this.leftBox.bottom = this.rightBox.bottom = wifeBottom;
    if (!heroID || !girlID) return showPeople(this, { heroID, girlID }, aloneHeight);
    const [wife, hero] = this.#level === highestGift ? [this.rightIcon, this.leftIcon] : [this.leftIcon, this.rightIcon];
    setImgSkin(wife, { height: wifeHeight }, `wife_full_${girlID}_png`);
    setImgSkin(hero, { height: heroHeight }, `gd_full_${heroID}_png`);
    if (this.#level === highestGift) wife.skewY = 180;
    namePeople(this, { heroID, girlID }, wife === this.leftIcon);
  }

  update(): void {
    if (this.#claim.isInFlight) return;
    const isTaken = !!this.#reward?.gotten;
    this.stateImg.visible = this.#isReached && isTaken;
    this.btn.visible = !this.stateImg.visible;
    this.btnLab.qvKey = this.#isReached ? '领取' : '前往充值';
    const isNext = this.#level === lowestGift || this.#level === this.#welfare.vipLevel + 1;
    this.tipLab.visible = !this.#isReached && isNext;
    this.tipLab.text = this.#tip();
    showItems(this.itemG, this.#reward?.items ?? [], !isTaken);
  }

  /** How much gold the player still has to buy for this level, and which office he needs. */
  #tip(): string {
    const missing = (this.#welfare.getNeedCharge(this.#level) ?? 0) - (this.#welfare.vipData?.currentCharge ?? 0);
    const charge = caption(qvConcatText('距离VIP_any_还需充值', this.#level), qvConcatText('_any_元宝', missing));
    const office = this.#neededOffice;
    return office ? charge + inBrackets(qvConcatText('官品达到_any_可领取', office)) : charge;
  }

  #tap(): void {
    if (!this.#isReached) return sendNotification(SceneCommand.SHOW_RECHARGE);
    if ((this.#welfare.vipData?.getRewardsNeedCareerLevel ?? 0) > retrieveProxy(HomeProxy).level) {
      return say(qvConcatText('官品未达到_any_', this.#neededOffice), this);
    }
    const reward = this.#reward!;
    void this.#claim.make(this.btn, WelfareCommand.WELFARE_VIP_GET_AWARD_REQ, { level: this.#level }, async (status) => {
      if (!succeeded(status)) return toastFailure('领奖失败', status, this);
      this.tipLab.visible = false;
      await stampClaim(this.btn, this.stateImg, reward.items, above(this.btn));
      introduce(reward);
    });
  }
}

import { Gift } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { HomeUIMediator } from '../../home/HomeUIMediator.ts';
import { RechargeGiftPageUI } from '../../layouts/items/welfare/RechargeGiftPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GiftCommand } from '../GiftCommand.ts';
import { GiftProxy } from '../GiftProxy.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import { Claim } from './Claim.ts';
import { FirstRechargeGiftUIMediator } from './FirstRechargeGiftUIMediator.ts';
import { showItems, stampClaim } from '../../ui/common/rewards.ts';
import { above, introduce } from './rewards.ts';
import { fitScene, showPeople } from './scene.ts';

const figureHeight = 820;

/** The gift that the first recharge opens. */
export class FirstRechargeGiftUI extends RechargeGiftPageUI {
  readonly #gifts = retrieveProxy(GiftProxy);
  readonly #claim = new Claim(this);

  constructor() {
    super();
    new FirstRechargeGiftUIMediator(this);
    fitScene(this, this.bgImg);
    this.bgImg.skin = 'bg_welfare_first_recharge_jpg';
    const { heroID = 0, girlID = 0 } = this.#gifts.firstRechargeData ?? {};
    showPeople(this, { heroID, girlID }, figureHeight);
    this.btn.onTap(() => this.#tap());
    this.update();
  }

  update(): void {
    if (this.#claim.isInFlight) return;
    const { canGet, gotten, items = [] } = this.#gifts.firstRechargeData ?? {};
    this.stateImg.visible = !!canGet && !!gotten;
    this.btn.visible = !this.stateImg.visible;
    this.btnLab.qvKey = canGet ? '领取' : '前往充值';
    showItems(this.itemG, items, !gotten);
  }

  #tap(): void {
    if (!this.#gifts.firstRechargeData?.canGet) return sendNotification(SceneCommand.SHOW_RECHARGE);
    void this.#claim.make(this.btn, GiftCommand.GIFT_GET_REQ, Gift.ID.FIRST_CHARGE, async (status) => {
      const gift = this.#gifts.firstRechargeData;
      if (!succeeded(status) || !gift) return toastFailure('领奖失败', status, this);
      await stampClaim(this.btn, this.stateImg, gift.items, above(this.btn));
      sendNotification(HomeUIMediator.SHOW_VIP_GIFT_BTN);
      sendNotification(WelfareCommand.WELFARE_UPDATE);
      sendNotification(HomeCommand.HOME_WELFARE_UPDATE);
      introduce(gift);
    });
  }
}

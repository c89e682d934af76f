import type { Gift } from '../../../content/proto/messages.ts';
import { Claim } from './Claim.ts';
import { above, introduce } from './rewards.ts';
import { stampClaim } from '../../ui/common/rewards.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { FollowPageUI } from '../../layouts/items/welfare/FollowPageUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { FollowUIMediator } from './FollowUIMediator.ts';
import { fitScene, showPeople } from './scene.ts';

const presents = {
  secondLoginGift: { background: 'bg_welfare_second_login_jpg', tip: 'qv_cd_gift_tip_2' },
  sevenLoginGift: { background: 'bg_welfare_seven_login_jpg', tip: 'qv_qr_gift_tip' },
} as const;

const figureHeight = 820;

/** The gift for coming back on the second or the seventh day: a hero or a wife who joins the player. */
export class FollowUI extends FollowPageUI {
  readonly #share = retrieveProxy(ShareProxy);
  readonly #claim = new Claim(this);
  readonly #present: keyof typeof presents;

  constructor(present: keyof typeof presents) {
    super();
    this.#present = present;
    new FollowUIMediator(this, present);
    fitScene(this, this.bgImg);
    this.bgImg.skin = presents[present].background;
    this.psLab.text = caption('注', qvConcatText(presents[present].tip));
    this.btnLab.qvKey = '立即领取';
    this.btn.onTap(() => this.#take(this.#gift!));
    this.update();
  }

  get #gift() {
    return this.#share[this.#present];
  }

  update(): void {
    if (this.#claim.isInFlight) return;
    const { canGet = false, gotten = false, heroID = 0, girlID = 0 } = this.#gift ?? {};
    this.stateImg.visible = !!canGet && !!gotten;
    this.btn.visible = !this.stateImg.visible;
    this.btn.disabled = !canGet;
    showPeople(this, { heroID, girlID }, figureHeight);
  }

  #take(gift: Gift): void {
    void this.#claim.make(this.btn, ShareCommand.GET_FOLLOW_AEARD_REQ, gift.id!, async (status) => {
      if (!succeeded(status)) return toastFailure('领取失败', status, this);
      await stampClaim(this.btn, this.stateImg, gift.items, above(this.btn));
      introduce(gift);
    });
  }
}

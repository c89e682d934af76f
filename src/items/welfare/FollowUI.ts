import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { StateTween } from '../../app/StateTween.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { FollowPageUI } from '../../layouts/welfare/FollowPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { FollowUIMediator } from './FollowUIMediator.ts';
import { introduce } from './rewards.ts';
import { fitScene, showPeople } from './scene.ts';

const presents = {
  secondLoginGift: { background: 'bg_welfare_second_login_jpg', tip: 'qv_cd_gift_tip_2' },
  sevenLoginGift: { background: 'bg_welfare_seven_login_jpg', tip: 'qv_qr_gift_tip' },
} as const;

const figureHeight = 820;

/** Whoever joins players that come back on the second or the seventh day. */
export class FollowUI extends FollowPageUI {
  readonly #share = retrieveProxy(ShareProxy);
  readonly #present: keyof typeof presents;

  constructor(present: keyof typeof presents) {
    super();
    this.#present = present;
    new FollowUIMediator(this, present);
    fitScene(this, this.bgImg);
    this.bgImg.skin = presents[present].background;
    this.psLab.text = caption('注', qvConcatText(presents[present].tip));
    this.btnLab.qvKey = '立即领取';
    this.btn.onTap(() => this.#claim());
    this.update();
  }

  get #gift() {
    return this.#share[this.#present];
  }

  update(): void {
    const { canGet = false, gotten = false, heroID = 0, girlID = 0 } = this.#gift ?? {};
    this.stateImg.visible = !!canGet && !!gotten;
    this.btn.visible = !this.stateImg.visible;
    this.btn.disabled = !canGet;
    showPeople(this, { heroID, girlID }, figureHeight);
  }

  #claim(): void {
    lockUntil(this.btn, ShareCommand.GET_FOLLOW_AEARD_STATUS);
    sendNotification(ShareCommand.GET_FOLLOW_AEARD_REQ, this.#gift!.id!);
  }

  async getAwardStatus(status: Status): Promise<void> {
    const gift = this.#gift;
    if (!gift) return;
    if (!succeeded(status)) return toastFailure('领取失败', status, this);
    if (Number(status.desc) !== gift.id) return;
    this.btn.visible = false;
    this.stateImg.visible = true;
    await StateTween(this.stateImg);
    introduce(gift);
  }
}

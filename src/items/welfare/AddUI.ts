import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { AddPageUI } from '../../layouts/welfare/AddPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { FollowUIMediator } from './FollowUIMediator.ts';
import { showItems, stampClaim } from '../../ui/common/rewards.ts';
import { above, introduce } from './rewards.ts';
import { fitScene, showPeople } from './scene.ts';

const figureHeight = 750;

/** The gift for following the game's official account. Whether the player does, his channel tells. */
export class AddUI extends AddPageUI {
  readonly #share = retrieveProxy(ShareProxy);

  constructor() {
    super();
    new FollowUIMediator(this, 'wxGiftData');
    fitScene(this, this.bgImg);
    this.bgImg.skin = 'bg_welfare_add_jpg';
    this.psLab.text = caption('注', qvConcatText('qv_wx_gift_tip_2'));
    this.btn.onTap(() => this.#share.checkFollow((follows) => (follows ? this.#claim() : this.#follow())));
    this.update();
  }

  update(): void {
    const { gotten = false, heroID = 0, girlID = 0, items = [] } = this.#share.wxGiftData ?? {};
    showPeople(this, { heroID, girlID }, figureHeight);
    showItems(this.itemBox, items, !gotten);
    this.#share.checkFollow((follows) => {
      this.stateImg.visible = follows && !!gotten;
      this.btn.visible = !this.stateImg.visible;
      this.btnLab.qvKey = follows ? '立即领取' : '立即关注';
    });
  }

  #follow(): void {
    sendNotification(ShareCommand.FOLLOW_GAME);
  }
  #claim(): void {
    const gift = this.#share.wxGiftData;
    if (!gift || gift.gotten) return;
    lockUntil(this.btn, ShareCommand.GET_FOLLOW_AEARD_STATUS);
    sendNotification(ShareCommand.GET_FOLLOW_AEARD_REQ, gift.id!);
  }

  async getAwardStatus(status: Status): Promise<void> {
    const gift = this.#share.wxGiftData;
    if (!gift) return;
    if (!succeeded(status)) return toastFailure('领取失败', status, this);
    if (Number(status.desc) !== gift.id) return;
    await stampClaim(this.btn, this.stateImg, gift.items, above(this.btn));
    introduce(gift);
  }
}

import { succeeded, toastFailure } from '../../app/answers.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AddPageUI } from '../../layouts/items/welfare/AddPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { Claim } from './Claim.ts';
import { FollowUIMediator } from './FollowUIMediator.ts';
import { showItems, stampClaim } from '../../ui/common/rewards.ts';
import { above, introduce } from './rewards.ts';
import { fitScene, showPeople } from './scene.ts';

const figureHeight = 750;

/** The gift for following the game's official account. Only the channel knows whether the player follows it. */
export class AddUI extends AddPageUI {
  readonly #share = retrieveProxy(ShareProxy);
  readonly #claim = new Claim(this);

  constructor() {
    super();
    new FollowUIMediator(this, 'wxGiftData');
    fitScene(this, this.bgImg);
    this.bgImg.skin = 'bg_welfare_add_jpg';
    this.psLab.text = caption('注', qvConcatText('qv_wx_gift_tip_2'));
    this.btn.onTap(() => this.#share.checkFollow((follows) => (follows ? this.#take() : this.#follow())));
    this.update();
  }

  update(): void {
    if (this.#claim.isInFlight) return;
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
  #take(): void {
    const gift = this.#share.wxGiftData;
    if (!gift || gift.gotten) return;
    void this.#claim.make(this.btn, ShareCommand.GET_FOLLOW_AEARD_REQ, gift.id!, async (status) => {
      if (!succeeded(status)) return toastFailure('领取失败', status, this);
      await stampClaim(this.btn, this.stateImg, gift.items, above(this.btn));
      introduce(gift);
    });
  }
}

import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { ShareDialogUI } from '../../layouts/net/screens/ShareDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { rewardRows } from '../../ui/common/rewards.ts';
import { ShareCommand } from '../ShareCommand.ts';
import { ShareDialogMediator } from './ShareDialogMediator.ts';
import { ShareProxy } from '../ShareProxy.ts';

/** Shares the game through the channel, once a day for a reward. */
export class ShareDialog extends ShareDialogUI {
  readonly #share = retrieveProxy(ShareProxy);

  constructor() {
    super();
    this.shareBtn.onTap(() => {
      if (this.#share.hasSharedToday) return toast('今天已分享', this);
      outlastDoubleTap(this.shareBtn);
      sendNotification(ShareCommand.SHARE_GAME);
    });
    new ShareDialogMediator(this);
    this.refresh();
  }

  refresh(): void {
    for (const icon of this.awardList.children) icon.dispose();
    for (const { id, count } of this.#share.rewards) this.awardList.add(new PropItem(id, count, { click: true, light: true }));
    this.#showShared(this.#share.hasSharedToday);
  }

  #showShared(hasShared: boolean): void {
    this.shareBtn.visible = !hasShared;
    this.tipLab.visible = hasShared;
  }

  awardStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('领取失败', status, this);
    this.#showShared(true);
    const { x, y } = this.shareBtn.toStage(this.shareBtn.width / 2, this.shareBtn.height);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x, y, ...rewardRows(this.#share.rewards) });
  }
}

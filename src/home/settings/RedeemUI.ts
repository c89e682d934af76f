import { readRecords, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize, GirlIDConstant, GuestIDConstant, PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { lockForRequest, stayingAt } from '../../app/waiting.ts';
import { doubleTapMs, pause } from '../../kit/index.ts';
import { RedeemDialogUI } from '../../layouts/home/settings/RedeemDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import type { RedeemAnswer } from '../../net/account/replies.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { GameProxy } from '../../net/GameProxy.ts';
import { type Gain, gainRows } from '../../ui/common/rewards.ts';
import { RedeemUIMediator } from './RedeemUIMediator.ts';

/**
 * Two items stand for a hero and a wife who join the house. If the player has left the dialog (`isThere` is false), they are
 * announced later on the home screen. So is a hero whom the game server hasn't reported yet.
 */
const people: Readonly<Record<number, (isThere: boolean) => void>> = {
  [PropId.drj]: (isThere) => {
    if (!isThere) return;
    sendNotification(SceneCommand.CLOSE_REDEEM);
    sendNotification(SceneCommand.CLOSE_SETTING);
    sendNotification(GameCommand.UNLOCK_GUEST, { id: GuestIDConstant.drj, showUnlock: true });
  },
  [PropId.sgwe]: (isThere) => {
    sendNotification(GameCommand.UNLOCK_WIVES_ID, GirlIDConstant.sgwe);
    if (isThere) sendNotification(GameCommand.UNLOCK_WIVES, GirlIDConstant.sgwe);
  },
};

/**
 * Turns gift codes into gifts. The answer may take its time, so what it brings shows on the screen, whether the dialog is still
 * open or not.
 */
export class RedeemUI extends RedeemDialogUI implements PageHooks {
  /** Whether the player still looks at the dialog in which he asked. */
  #isThere = (): boolean => false;

  constructor() {
    super();
    new RedeemUIMediator(this);
    this.redeemBtn.onTap(() => this.#redeem(this.inputText.text.trim()));
  }

  onUpdate(): void {
    this.inputText.text = '';
  }

  #redeem(code: string): void {
    if (!code) return toast('请输入正确的兑换码');
    this.#isThere = stayingAt(this.redeemBtn);
    const answer = retrieveProxy(GameProxy).redeemReq(code);
    lockForRequest(this.redeemBtn, Promise.all([answer, pause(this, doubleTapMs)]));
  }

  getRedeemUpdate({ code, data }: RedeemAnswer): void {
    if (code !== 0) return toast('兑换失败');
    toast('兑换成功');
    const rewards = readRecords<Gain>(data, 'a gift code');
    const isThere = this.#isThere();
    for (const { id } of rewards) people[id]?.(isThere);
    const items = rewards.filter(({ id }) => !people[id]);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
      x: GameSize.width / 2,
      y: GameSize.height / 2,
      ...gainRows(items),
    });
  }
}

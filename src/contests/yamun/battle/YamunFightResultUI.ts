import type { PageHooks } from '../../../app/AppContainer.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { YamunFightResultPageUI } from '../../../layouts/contests/yamun/battle/YamunFightResultPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { goOn } from './goOn.ts';

const bandHeight = { won: 540, lost: 300 };

/** Shows what a debate has brought, and how many wins are still missing for the lottery. */
export class YamunFightResultUI extends YamunFightResultPageUI implements PageHooks {
  constructor() {
    super();
    this.shape.onTap(() => this.#close());
  }

  onShow(): void {
    const yamen = retrieveProxy(YamunProxy);
    const { win, score, bookExp, orbs, winNum, lotteryRemainNum } = yamen.getFightResult()!;
    this.resultBox.height = win ? bandHeight.won : bandHeight.lost;
    this.title.show(win ? 'text_level_success_png' : 'text_level_fail_png', !!win);
    this.successBox.visible = !!win;
    this.failBox.visible = !win;
    this.chaseBox.visible = yamen.wasHunt;
    this.infoBox.set(yamen.wasHunt ? { top: 170, space: 20 } : { top: 120, space: 30 });
    this.yamenNumLab.text = `+${score ?? 0}`;
    this.bookNumLab.text = `+${bookExp ?? 0}`;
    this.danNumLab.text = `+${orbs ?? 0}`;
    this.lotteryBox.value = winNum ?? 0;
    this.remainWinBox.value = lotteryRemainNum ?? 0;
    this.tipImgBox.visible = !!lotteryRemainNum;
    this.tipImg.visible = !lotteryRemainNum;
  }

  onDismiss(): void {
    this.title.hide();
  }

  #close(): void {
    const { win, lotteryRemainNum } = retrieveProxy(YamunProxy).getFightResult()!;
    sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT_RESULT);
    if (win && !lotteryRemainNum) sendNotification(SceneCommand.SHOW_YAMUN_LOTTERY_AWARD);
    else goOn();
  }
}

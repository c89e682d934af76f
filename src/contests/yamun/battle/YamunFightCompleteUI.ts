import type { PageHooks } from '../../../app/AppContainer.ts';
import { setImgSkin } from '../../../app/resources.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { YamunFightCompletePageUI } from '../../../layouts/contests/yamun/battle/YamunFightCompletePageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { figureOf } from '../words.ts';

/** Shows the hero's report at the end of a dispatch, and the player's answer to it. */
export class YamunFightCompleteUI extends YamunFightCompletePageUI implements PageHooks {
  constructor() {
    super();
    this.select1Btn.onTap(() => sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT_COMPLETE));
  }

  onShow(): void {
    const { judge, desc, id } = retrieveProxy(YamunProxy).getFightResultJudge()!;
    setImgSkin(this.guestImg, { height: this.guestPanel.height }, figureOf(id));
    this.tipsLab.text = desc;
    this.select1Lab.text = judge;
  }
}

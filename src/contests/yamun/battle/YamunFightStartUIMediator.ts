import { SceneCommand } from '../../../app/SceneCommand.ts';
import { GuideCommand } from '../../../home/GuideCommand.ts';
import { Mediator, sendNotification } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunFightStartUI } from './YamunFightStartUI.ts';

export class YamunFightStartUIMediator extends Mediator<YamunFightStartUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.DATA_INIT, () => view.loggedIn());
    this.on(YamunCommand.DATA_UPDATE, () => view.updateView());
    this.on(YamunCommand.START_FIGHT_STATUS_NOTIF, (status) => view.onStartFightStatus(status));
    this.on(YamunCommand.FIGHT_RESULT_RESP_NOTIF, () => view.onFightResult());
    this.on(YamunCommand.ONE_KEY_STATUS, (status) => view.oneKeyStatus(status));
    this.on(YamunCommand.ONE_KEY_RESP_UPDATE, () => sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_ONEKEY_RESULT));
    this.on(GuideCommand.SHOW_YAMUN_FIGHT_INFO, () => view.showGuideInfo());
  }
}

import { SceneCommand } from '../../../app/SceneCommand.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { YamunProxy } from '../../YamunProxy.ts';

/** Leaves the page of a debate. If the dispatch goes on, the next enemy is chosen; else the hero's report shows over the hall. */
export function goOn(): void {
  const yamen = retrieveProxy(YamunProxy);
  const result = yamen.getFightResult();
  if (!result) return;
  yamen.isFightView = !!result.win && !result.killAll;
  if (yamen.isFightView) {
    sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_START);
    if (!yamen.shouldHideAttribute()) sendNotification(SceneCommand.SHOW_YAMUN_STORE_DIALOG);
    sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT);
  } else {
    sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT);
    sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_COMPLETE);
  }
}

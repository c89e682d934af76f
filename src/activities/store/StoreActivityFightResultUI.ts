import type { PageHooks } from '../../app/AppContainer.ts';
import { PropType } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { StoreActivityFightResultPageUI } from '../../layouts/activities/store/StoreActivityFightResultPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PropItem, showItemPicture } from '../../ui/common/PropItem.ts';
import { ActivityProxy } from '../ActivityProxy.ts';

type Outcome = BodyOf<'STORE_ACTIVITY_FIGHT_RESULT'>;

/** Shows what the player has won with one throw at a store event's boss. */
export class StoreActivityFightResultUI extends StoreActivityFightResultPageUI implements PageHooks {
  #outcome: Outcome | undefined;

  constructor() {
    super();
    this.shape.onTap(() => this.#close());
    this.prop.onTap(() =>
      sendNotification(SceneCommand.SHOW_ITEM_INFO_DIALOG, { id: this.#outcome?.result.reward?.id ?? 0, type: PropType.prop }),
    );
  }

  onUpdate(outcome: Outcome): void {
    const { score, credit, reward, storeActivity } = outcome.result;
    this.#outcome = outcome;
    this.title.show('bg_store_activity_fight_success_png');
    this.lable1.text = `${qvConcatText('活动分数')}+${score ?? 0}`;
    this.lable2.text = `${qvConcatText('活动积分')}+${credit ?? 0}`;
    this.prop.visible = !!reward;
    showItemPicture(this.prop, reward?.id);
    this.prop.countLab.text = reward?.count ?? '';
    this.prop.btn.ariaLabel = PropItem.getPropName(reward?.id ?? 0);
    if (storeActivity) retrieveProxy(ActivityProxy).updateCurrentStoreActivity(storeActivity);
  }

  #close(): void {
    const { command, mCommandData } = this.#outcome!;
    sendNotification(SceneCommand.CLOSE_STORE_ACTIVITY_FIGHT_RESULT);
    sendNotification(command, mCommandData);
  }
}

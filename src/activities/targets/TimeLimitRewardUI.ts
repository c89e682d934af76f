import type { TargetActivity } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDay, convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { designHeight } from '../../kit/index.ts';
import { TimeLimitRewardPageUI } from '../../layouts/activities/targets/TimeLimitRewardPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { timeLeft } from '../records.ts';
import { TimeLimitRewardUIMediator } from './TimeLimitRewardUIMediator.ts';
import { eventOf } from './wording.ts';

/** Lists the time-limited activities. */
export class TimeLimitRewardUI extends TimeLimitRewardPageUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #rows = this.list.of<TargetActivity>({
    build: (cell, activity) =>
      cell.btn.onTap(() => sendNotification(SceneCommand.SHOW_TIME_LIMIT_REWARD_ITEM_DIALOG, activity().id!)),
    render: (cell, activity) => {
      cell.nameLab.text = qvConcatText('限时') + eventOf(activity.id);
      cell.dataLab.text = `${convertDay(activity.info?.startTime ?? 0)} - ${convertDay(activity.info?.endTime ?? 0)}`;
      cell.timeLab.text = convertTime(timeLeft(activity));
      cell.btnTipImg.visible = this.#activities.hasTargetActivityTip(activity);
    },
  });

  constructor() {
    super();
    new TimeLimitRewardUIMediator(this);
    this.onResize(() => {
      this.tipImg.top = (280 * this.height) / designHeight;
      this.list.top = (380 * this.height) / designHeight;
      this.#showPrizes();
    });
  }

  /** Shows the picture of prizes only below a short list: with a long one it would shine through between the rows. */
  #showPrizes(): void {
    this.prizesImg.visible = this.list.room > 400;
  }

  onRenew(): void {
    this.onUpdate();
  }
  onUpdate(): void {
    this.#rows.follow(this.#activities.timeActivityData);
    this.overNote.visible = !this.#rows.array.length;
    this.#showPrizes();
  }
}

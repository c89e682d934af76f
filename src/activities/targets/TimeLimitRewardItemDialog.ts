import { type ActivityTarget, Code, type TargetActivity } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { formatAmount } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';
import { designHeight, stage } from '../../kit/index.ts';
import type { TimeLimitRewardItemDialogItemUI } from '../../layouts/activities/targets/TimeLimitRewardItemDialogItemUI.ts';
import { TimeLimitRewardItemDialogUI } from '../../layouts/activities/targets/TimeLimitRewardItemDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { shrinkTo } from '../../ui/common/fitText.ts';
import { riseRewards, stampClaim } from '../../ui/common/rewards.ts';
import { ActivityCommand, ActivityType } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { TimeLimitRewardItemDialogMediator } from './TimeLimitRewardItemDialogMediator.ts';
import { eventOf } from './wording.ts';

const [rewardsShown, conditionWidth] = [4, 545];

/** The targets of one time-limited activity. */
export class TimeLimitRewardItemDialog extends TimeLimitRewardItemDialogUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #designedHeight = this.height;
  readonly #rows = this.list.of<ActivityTarget>({
    build: (cell, target) => cell.btn.onTap(() => void this.#claim(target())),
    render: (cell, target) => this.#showTarget(cell, target),
  });
  #id = 0;

  constructor() {
    super();
    new TimeLimitRewardItemDialogMediator(this);
    this.rankBtn.onTap(() => void this.#showRanking());
    this.resize();
  }

  get #activity(): TargetActivity | undefined {
    return this.#activities.timeActivityData.find(({ id }) => id === this.#id);
  }

  resize(): void {
    this.height = (this.#designedHeight * stage.height) / designHeight;
  }

  onUpdate(id: BodyOf<'TIME_LIMIT_REWARD_ITEM_DIALOG'>): void {
    this.#id = id;
    this.titleLab.text = eventOf(id);
    this.showTargets();
    const next = this.#rows.array.findIndex(({ gotten }) => !gotten);
    this.list.scrollTo(Math.max(0, next));
  }

  onRenew(): void {
    this.showTargets();
  }

  onDismiss(): void {
    this.#id = 0;
    for (const { list } of this.list.cells) list.stopAll();
  }

  showTargets(): void {
    if (!this.#id) return;
    this.#rows.array = this.#activity?.targets ?? [];
    this.overLab.visible = !this.#activity;
    this.rankBtn.disabled = !this.#activity;
  }

  #showTarget(cell: TimeLimitRewardItemDialogItemUI, { id, score, canGet, gotten, rewards }: ActivityTarget): void {
    cell.titleLab.text = qvConcatText('第_any_档', (id ?? 0) + 1);
    cell.list.show(rewards.slice(0, rewardsShown), !gotten);
    cell.nameLab.text = eventOf(this.#id);
    cell.valueLab.text = inBrackets(`${formatAmount(this.#activity?.progress)}/${formatAmount(score, 1)}`);
    cell.valueLab.color = canGet ? Color.green : Color.red;
    shrinkTo(cell.conditionBox, conditionWidth);
    cell.stateImg.visible = !!canGet && !!gotten;
    cell.btn.visible = !cell.stateImg.visible;
    cell.btn.disabled = !canGet;
  }

  async #claim({ id: targetID, canGet, rewards }: ActivityTarget): Promise<void> {
    if (!canGet) return;
    const claim = { activityType: ActivityType.Time, activityID: this.#id, targetID };
    const status = await ask(this.list, ActivityCommand.GET_ACTIVITY_REWARDS, claim);
    const cell = this.list.getCell(this.#rows.array.findIndex(({ id }) => id === targetID));
    if (status.code === Code.ALREADY_GOTTEN) return toast('已领取', this);
    if (!succeeded(status)) return toastFailure('领取失败', status, cell ?? this);
    const from = { x: 400, y: 700, root: this };
    void (cell ? stampClaim(cell.btn, cell.stateImg, rewards, from) : riseRewards(rewards, from));
  }

  async #showRanking(): Promise<void> {
    const ranking = { activityType: ActivityType.Time, activityID: this.#id };
    const status = await ask(this.rankBtn, ActivityCommand.GET_ACTIVITY_RANKING_LIST, ranking);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_TIME_LIMIT_RANK_DIALOG, this.#id);
    else toast('获取排行榜数据失败', this);
  }
}

import { Code, type TargetActivity } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { isTweened } from '../../kit/index.ts';
import { ChargeActivityDialogUI } from '../../layouts/activities/festival/ChargeActivityDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { stampClaim } from '../../ui/common/rewards.ts';
import { ActivityCommand, ActivityType, FestivalChargeID } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { isAlive, timeLeft } from '../records.ts';
import { ChargeActivityDialogMediator } from './ChargeActivityDialogMediator.ts';
import { Ladder } from './Ladder.ts';

/** The activity of each tab. */
const ids = [FestivalChargeID.points, FestivalChargeID.days];

/**
 * A festival's rewards: on one tab for the gold that the player buys, on the other for the number of days on which he buys any.
 */
export class ChargeActivityDialog extends ChargeActivityDialogUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #ladders = ids.map(() => this.viewStack.add(Ladder));

  constructor() {
    super();
    new ChargeActivityDialogMediator(this);
    this.tab.selectHandler = () => this.#showTab();
    this.leftBtn.onTap(() => void this.#slide(-1));
    this.rightBtn.onTap(() => void this.#slide(1));
    this.getBtnBox.onTap(() => void this.#claim());
    this.helpBtn.onTap(() =>
      sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText(this.#isPoints ? '累计充值' : '累天充值') }),
    );
    this.rechargeBtn.onTap(() => sendNotification(SceneCommand.SHOW_RECHARGE));
  }

  get #isPoints(): boolean {
    return this.tab.selectedIndex === 0;
  }
  get #ladder(): Ladder {
    return this.#ladders[this.tab.selectedIndex]!;
  }
  get #activity(): TargetActivity | undefined {
    return this.#activities.getRechargeActivity(ids[this.tab.selectedIndex]!);
  }

  onUpdate(): void {
    this.checkState();
    for (const ladder of this.#ladders) ladder.turnToNext();
    this.tab.selectedIndex = 0;
    this.#showTab();
  }

  onRenew(): void {
    this.checkState();
  }

  onDismiss(): void {
    this.#ladder.page?.choose();
  }

  #showTab(): void {
    for (const { page } of this.#ladders) page?.choose();
    this.viewStack.selectedIndex = this.tab.selectedIndex;
    this.checkState();
  }

  async #slide(step: number): Promise<void> {
    const sliding = this.#ladder.slide(step);
    for (const arrow of [this.leftBtn, this.rightBtn]) lockUntil(arrow, sliding);
    this.getBtnBox.visible = false;
    await sliding;
    this.checkState();
  }

  checkState(): void {
    for (const [tab, id] of ids.entries()) this.#ladders[tab]!.targets = this.#activities.getRechargeActivity(id)?.targets ?? [];
    const [ladder, isPoints] = [this.#ladder, this.#isPoints];
    if (isTweened(ladder)) return;
    const { target } = ladder;
    const [progress, score] = [this.#activity?.progress ?? 0, target?.score ?? 0];
    this.leftBtn.visible = ladder.has(-1);
    this.rightBtn.visible = ladder.has(1);
    this.descLab.text = qvConcatText(isPoints ? '累计获得_any_积分，可获得该档位奖励' : '累天充值可获得该档位奖励', score);
    this.needLab.text = qvConcatText('距离奖励还差_any_积分', Math.max(0, score - progress));
    this.needLab.visible = this.tipsLab.visible = isPoints;
    this.progressBar.value = score ? Math.min(1, progress / score) : 0;
    this.progressLab.text = `${progress}/${score}${isPoints ? '' : qvConcatText('天')}`;
    this.gottenImg.visible = !!target?.gotten;
    this.getBtnBox.visible = !target?.gotten;
    this.getBtnBox.disabled = !target?.canGet;
    this.updateTimer();
  }

  updateTimer(): void {
    const activity = this.#activity;
    const state = activity && isAlive(activity) ? '剩余时间' : '活动已结束';
    this.remainTimeLab.text = caption(state, convertTime(activity ? timeLeft(activity) : 0));
  }

  async #claim(): Promise<void> {
    const { target, page } = this.#ladder;
    if (!target || !page) return;
    const special = target.specialRewards[page.chosen];
    if (target.specialRewards.length && !special) return toast('请先选择特殊奖励');
    const claim = {
      activityType: ActivityType.Charge,
      activityID: ids[this.tab.selectedIndex]!,
      targetID: target.id,
      ...(special && { specialRewardID: page.chosen }),
    };
    const gains = special ? [special, ...target.rewards] : target.rewards;
    const { getBtnBox: button } = this;
    // Tabs and arrows are locked too, so that the claimed target stays in sight until the answer has come.
    const shown = [button, this.viewStack, this.tab, this.leftBtn, this.rightBtn];
    const status = await ask(shown, ActivityCommand.GET_ACTIVITY_REWARDS, claim);
    if (!succeeded(status)) return toast(status.code === Code.ALREADY_GOTTEN ? '已领取' : '领取失败', this);
    void stampClaim(button, this.gottenImg, gains, button.toStage(button.width / 2, button.height / 2));
    this.#ladder.page?.choose();
  }
}

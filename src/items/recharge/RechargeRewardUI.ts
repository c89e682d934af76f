import { type ActivityTarget, Code, type Item, type TargetActivity } from '../../../content/proto/messages.ts';
import { ActivityCommand } from '../../activities/ActivityCommand.ts';
import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDay, convertDayTime, convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import type { Box } from '../../kit/index.ts';
import { RechargeRewardItem0UI } from '../../layouts/items/recharge/RechargeRewardItem0UI.ts';
import type { RechargeRewardItem1UI } from '../../layouts/items/recharge/RechargeRewardItem1UI.ts';
import { RechargeRewardItem2UI } from '../../layouts/items/recharge/RechargeRewardItem2UI.ts';
import { RechargeRewardPageUI } from '../../layouts/items/recharge/RechargeRewardPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { stampClaim } from '../../ui/common/rewards.ts';
import { RechargeRewardUIMediator } from './RechargeRewardUIMediator.ts';

type Row = RechargeRewardItem1UI | RechargeRewardItem2UI;

const Tabs = { daily: 0, total: 1, days: 2 } as const;
const rewardsInLine = 5;
/** What a row grows by with every further line of rewards. */
const lineHeight = 198;

const isDead = ({ info }: TargetActivity): boolean => !!info?.isDead;

/** Rewards for buying gold: for the amount of one day, for the whole amount, and for the number of days. */
export class RechargeRewardUI extends RechargeRewardPageUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  /** The activity of each tab. If a later login doesn't bring it any more, the tab keeps the last one. */
  readonly #found: (TargetActivity | undefined)[] = [];
  readonly #rowHeight = new RechargeRewardItem2UI().height;

  constructor() {
    super();
    new RechargeRewardUIMediator(this);
    this.btnTab.selectHandler = (tab) => {
      this.viewStack.selectedIndex = tab;
      this.onUpdate();
    };
    this.list1.cellHandler = (cell) => cell.btnImg.onTap(() => this.#tap(this.list1.indexOf(cell)));
    this.list1.renderHandler = (cell, index) => this.#showTotal(cell, this.#activity(Tabs.total)!, index);
  }

  /** The activities are numbered as their tabs are, from 1. */
  #activity(tab: number): TargetActivity | undefined {
    this.#found[tab] = this.#activities.chargeActivityData.findLast(({ id }) => id === tab + 1) ?? this.#found[tab];
    return this.#found[tab];
  }
  get #shown(): TargetActivity | undefined {
    return this.#activity(this.btnTab.selectedIndex);
  }

  onUpdate(): void {
    const shown = this.btnTab.selectedIndex;
    for (const [tab, { itemLab, itemTip }] of this.tabs.entries()) {
      const activity = this.#activity(tab);
      itemLab.skin = `gd_bg_recharge_reward_tab${tab === shown ? '0' : ''}${tab}_png`;
      itemTip.visible = this.#activities.hasTargetActivityTip(activity);
    }
    const activity = this.#shown;
    if (!activity) return;
    if (!isDead(activity)) this.#showHead(activity);
    if (shown === Tabs.total) this.list1.array = isDead(activity) ? [] : activity.targets;
    else if (shown === Tabs.daily) this.#showRows(this.vbox0, RechargeRewardItem0UI, activity, '今日充值满_any_元宝');
    else this.#showRows(this.vbox2, RechargeRewardItem2UI, activity, '累计充值_any_天');
    this.timerUpdate();
  }

  #showHead({ info, progress }: TargetActivity): void {
    const isDaily = this.btnTab.selectedIndex === Tabs.daily;
    this.tipImg.skin = `bg_recharge_reward_tip${this.btnTab.selectedIndex + 1}_png`;
    const day = (stamp: number | null): string => (isDaily ? convertDay(stamp ?? 0) : convertDayTime(stamp ?? 0, '', 'date'));
    const dates = caption('活动日期', `${day(info?.startTime ?? 0)}-${day(info?.endTime ?? 0)}`);
    const note = `${qvConcatText('（')}${caption('注', qvConcatText('充值金额每日凌晨重置'))}${qvConcatText('）')}`;
    this.timeLab.text = isDaily ? dates + note : dates;
    if (isDaily) this.scoreLab.text = `${caption('本日充值', progress ?? 0)}${qvConcatText('元宝')}`;
  }

  timerUpdate(): void {
    const activity = this.#shown;
    if (!activity || isDead(activity)) return;
    const left = activity.info?.remainTime ?? 0;
    if (this.btnTab.selectedIndex !== Tabs.daily) this.scoreLab.text = caption('距结束时间', convertTime(left));
    else if (left > 0) {
      for (const row of this.vbox0.children as RechargeRewardItem0UI[]) row.timeLab.text = caption('倒计时', convertTime(left));
    }
  }

  #showRows(box: Box, type: new () => RechargeRewardItem2UI, activity: TargetActivity, title: string): void {
    const targets = isDead(activity) ? [] : activity.targets;
    for (const surplus of box.children.slice(targets.length)) surplus.dispose();
    for (const [index, target] of targets.entries()) {
      const row = (box.children[index] as RechargeRewardItem2UI | undefined) ?? this.#addRow(box, type, index);
      const { score, rewards } = target;
      const progress = activity.progress ?? 0;
      row.height = this.#rowHeight + lineHeight * Math.max(0, Math.ceil(rewards.length / rewardsInLine) - 1);
      row.titleLab.text = qvConcatText(title, score ?? 0);
      row.proBar.value = score ? progress / score : 1;
      row.proBarValue.text = `${progress}/${score}`;
      row.list.renderHandler = (place, at) => this.#showReward(place, rewards[at]!);
      row.list.array = rewards;
      this.#showButton(row, target);
    }
  }

  #addRow(box: Box, type: new () => RechargeRewardItem2UI, index: number): RechargeRewardItem2UI {
    const row = box.add(type);
    row.btnImg.onTap(() => this.#tap(index));
    return row;
  }

  #showReward(place: Box, { id, count }: Item): void {
    const icon = (place.children[0] as PropItem | undefined) ?? place.add(new PropItem(id, count, { click: true, light: true }));
    icon.propId = id;
    icon.propCount = count;
  }

  #showTotal(cell: RechargeRewardItem1UI, { progress, targets }: TargetActivity, index: number): void {
    const target = targets[index]!;
    cell.titleLab.text = `${target.score}${qvConcatText('元宝')}`;
    cell.currentLab.text = `${Math.round(progress ?? 0)}/${target.score}${qvConcatText('元宝')}`;
    cell.rewardLab.text = `+${target.rewards[0]?.count ?? 0}`;
    this.#showButton(cell, target);
  }

  #showButton(row: Row, { canGet, gotten }: ActivityTarget): void {
    row.stateImg.visible = !!canGet && !!gotten;
    row.btn.visible = !row.stateImg.visible;
    row.btnImg.skin = canGet ? 'btn_yellow_png' : 'btn_red_png';
    row.btnLab.qvKey = canGet ? '领取' : '前往充值';
  }

  #tap(index: number): void {
    const activity = this.#shown!;
    if (activity.targets[index]?.canGet) void this.#claim(activity, index);
    else sendNotification(SceneCommand.SHOW_RECHARGE);
  }

  async #claim({ id: activityID, targets }: TargetActivity, index: number): Promise<void> {
    const { id: targetID, rewards } = targets[index]!;
    const claim = { activityType: 'charge', activityID, targetID };
    // The tabs and lists are locked until the answer has come, so that the reward's row stays in sight.
    const status = await ask([this.viewStack, this.btnTab], ActivityCommand.GET_ACTIVITY_REWARDS, claim);
    const boxes: Readonly<Record<number, Box>> = { [Tabs.daily]: this.vbox0, [Tabs.days]: this.vbox2 };
    const row = (boxes[this.btnTab.selectedIndex]?.children[index] ?? this.list1.getCell(index)) as Row | undefined;
    if (status.code === Code.ALREADY_GOTTEN) return toast('已领取', this);
    if (!succeeded(status)) return toastFailure('领取失败', status, row ?? this);
    if (row) await stampClaim(row.btn, row.stateImg, rewards, row.toStage(row.width / 2, row.height / 2));
  }
}

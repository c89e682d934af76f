import {
  type ActivityTarget,
  Code,
  type Item,
  type UnionChargeActivity,
  type UnionMemberRankUser,
} from '../../../content/proto/messages.ts';
import { ActivityCommand, ActivityType } from '../../activities/ActivityCommand.ts';
import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import { timeLeft } from '../../activities/records.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDay, convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import type { AllianceRechargeRewardItemUI } from '../../layouts/alliance/recharge/AllianceRechargeRewardItemUI.ts';
import { AllianceRechargeRewardPageUI } from '../../layouts/alliance/recharge/AllianceRechargeRewardPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { emptyIcon } from '../../ui/common/PropItem.ts';
import { showItems, stampClaim } from '../../ui/common/rewards.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceRechargeRewardUIMediator } from './AllianceRechargeRewardUIMediator.ts';

const slots = 5;
const refusals = { [Code.ALREADY_GOTTEN]: '已领取', [Code.REWARDS_EMPTY]: '已达领取上限' };

/** Rewards that every member may claim once enough of them have recharged. */
export class AllianceRechargeRewardUI extends AllianceRechargeRewardPageUI implements PageHooks {
  readonly #tiers = this.list.of<ActivityTarget>({
    build: (cell, tier) => {
      cell.btnImg.onTap(() => void this.#claim(tier()));
      cell.getRecordBtn.onTap(() => void this.#askRecords(tier()));
    },
    render: (cell, tier) => this.#showTier(cell, tier),
  });
  readonly #members = this.recordList.of<UnionMemberRankUser>({
    render: (cell, { name, job, score }, index) => {
      cell.userNameLab.text = `${index + 1}.${name ?? ''}`;
      cell.positionLab.text = retrieveProxy(UnionProxy).getJobStr(job) ?? '';
      cell.scoreLab.text = qvConcatText('累计充值_any_元宝', score ?? 0);
    },
  });

  constructor() {
    super();
    new AllianceRechargeRewardUIMediator(this);
  }

  /** Undefined when the activity has ended. */
  get #activity(): UnionChargeActivity | undefined {
    return retrieveProxy(ActivityProxy).unionChargeActivityData[0];
  }

  onShow(): void {
    const { info, targets = [], chargeMembers: members = [] } = this.#activity ?? {};
    const day = (stamp: number | null): string => convertDay(stamp ?? 0, true);
    const total = members.reduce((sum, { score }) => sum + (score ?? 0), 0);
    this.dateLab.text = info ? caption('活动日期', `${day(info.startTime)}-${day(info.endTime)}`) : '';
    this.#tiers.array = targets;
    this.#members.array = members.toSorted((a, b) => (b.score ?? 0) - (a.score ?? 0));
    this.tipLab.visible = !members.length;
    this.totalScoreLab.text = caption('累计充值金额', `${total}${qvConcatText('元宝')}`);
    this.totalMemberNum.text = caption('累计充值人数', `${members.length}${qvConcatText('人')}`);
    this.topBand.visible = this.lowerPanel.visible = !!info;
    this.overNote.visible = !info;
    this.updateTimer();
  }

  /** Closes the page if the player has left his alliance. */
  onRenew(): void {
    if (retrieveProxy(UnionProxy).data?.union) return this.onShow();
    sendNotification(SceneCommand.CLOSE_ALLIANCE_RECHARGE_GET_REWARDS_RECORD_DIALOG);
    sendNotification(SceneCommand.CLOSE_ALLIANCE_RECHARGE_REWARD);
  }

  /** Empties all slots, which also ends the light effects around their icons. */
  onDismiss(): void {
    for (const slot of this.list.cells.flatMap(({ list }) => list.cells)) showItems(slot, []);
  }

  updateTimer(): void {
    const activity = this.#activity;
    this.timeLab.text = activity ? caption('活动倒计时', convertTime(timeLeft(activity))) : '';
  }

  #showTier(cell: AllianceRechargeRewardItemUI, { rewards, score, canGet, gotten }: ActivityTarget): void {
    const progress = this.#activity?.progress ?? 0;
    const places = cell.list.of<Item | undefined>({
      render: (slot, reward) => {
        showItems(slot, reward ? [reward] : [], !gotten);
        if (!reward) slot.add(emptyIcon());
      },
    });
    places.array = Array.from({ length: slots }, (_, index) => rewards[index]);
    cell.stateImg.visible = !!canGet && !!gotten;
    cell.btn.visible = !cell.stateImg.visible;
    cell.btnImg.skin = canGet ? 'btn_yellow_png' : 'btn_red_png';
    cell.btnLab.qvKey = canGet ? '领取' : '前往充值';
    cell.proBar.value = score ? progress / score : 1;
    cell.proBarValue.text = `${progress}/${score ?? 0}`;
  }

  /** The ids that a request about a tier needs. If the activity has ended, closes the page and says so. */
  #keyOf(id: number | null): { activityID: number; targetID: number } | undefined {
    const activity = this.#activity;
    if (activity) return { activityID: activity.id ?? 0, targetID: id ?? 0 };
    sendNotification(SceneCommand.CLOSE_ALLIANCE_RECHARGE_REWARD);
    toast('活动已结束');
    return undefined;
  }

  async #claim({ id: targetID, canGet, rewards }: ActivityTarget): Promise<void> {
    const key = this.#keyOf(targetID);
    if (!key) return;
    if (!canGet) return sendNotification(SceneCommand.SHOW_RECHARGE);
    const claim = { activityType: ActivityType.unionCharge, ...key };
    const status = await ask(this.list, ActivityCommand.GET_ACTIVITY_REWARDS, claim);
    if (!succeeded(status)) return toastFailure('领取失败', status, this, refusals);
    const cell = this.list.getCell(this.#tiers.array.findIndex(({ id }) => id === targetID));
    if (cell) void stampClaim(cell.btn, cell.stateImg, rewards, { x: 400, y: 700, root: this });
    sendNotification(AllianceUIMediator.CHECK_RECHARGE_ACTIVITY);
  }

  async #askRecords({ id }: ActivityTarget): Promise<void> {
    const key = this.#keyOf(id);
    if (!key) return;
    const status = await ask(this.list, ActivityCommand.UNION_CHARGE_ACTIVITY_GET_RECORDS_REQ, key);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_ALLIANCE_RECHARGE_GET_REWARDS_RECORD_DIALOG);
    else toastFailure('获取领取列表失败', status, this);
  }
}

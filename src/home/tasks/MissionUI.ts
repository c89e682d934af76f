import { type ActiveTarget, DailyTask } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import type { Box } from '../../kit/index.ts';
import type { MissionItemUI } from '../../layouts/home/tasks/MissionItemUI.ts';
import { chestPlaces, MissionPageUI } from '../../layouts/home/tasks/MissionPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { type Reward, rewardRows, rewardsOf } from '../../ui/common/rewards.ts';
import { MissionCommand } from '../MissionCommand.ts';
import { MissionProxy } from '../MissionProxy.ts';
import { ClaimRows } from '../../ui/common/ClaimRows.ts';
import { isDone } from './isDone.ts';
import { MissionPbItem } from './MissionPbItem.ts';
import { MissionUIMediator } from './MissionUIMediator.ts';
import { share } from './share.ts';

const pbTickWidth = 1 / chestPlaces.length;

const isShareTask = (task: DailyTask): boolean => task.id === DailyTask.ID.SHARE && !isDone(task);

/** How full the bar is, up to the last chest: each chest takes a fifth of it, however many points lie between two. */
function barShare(points: number, chests: readonly ActiveTarget[]): number {
  if (!points) return 0;
  const limits = chests.map((chest) => chest.points ?? 0);
  const next = limits.findIndex((limit) => points <= limit);
  const last = limits[next - 1] ?? 0;
  return pbTickWidth * (next + (points - last) / (limits[next]! - last));
}

/** The tasks of the day, and the chests that open for a busy player. */
export class MissionUI extends MissionPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(MissionProxy);
  readonly #tasks = new ClaimRows<DailyTask>();
  readonly #chests = chestPlaces.map((x) => this.pbG.add(MissionPbItem, { x, y: 0 }));
  readonly #rows = this.missionList.of<DailyTask>({
    build: (cell, task) => cell.btn.onTap(() => void this.#onSelectItem(task(), cell.btn)),
    render: (cell, row) => this.#showTask(cell, row),
  });

  constructor() {
    super();
    new MissionUIMediator(this);
    this.dialog.title.qvKey = '任务';
    for (const [index, chest] of this.#chests.entries())
      chest.onTap(() => void this.#goAwardDialog(chest, this.#targets[index]!));
  }

  get #targets(): readonly ActiveTarget[] {
    return this.#proxy.data?.targets ?? [];
  }
  get #points(): number {
    return this.#proxy.data?.activePoints ?? 0;
  }

  onUpdate(): void {
    this.#tasks.arrange(this.#proxy.getOrderArr());
    this.updateData();
    this.missionList.scrollTo(0);
  }

  onRenew(): void {
    this.updateData();
  }

  updateData(): void {
    this.todyLab.text = this.#points;
    if (this.#points > (this.#targets.at(-1)?.points ?? 0)) this.pb.jumpTo(1);
    else this.pb.qvValue = barShare(this.#points, this.#targets);
    for (const [index, chest] of this.#chests.entries()) {
      const target = this.#targets[index];
      chest.visible = !!target;
      if (target) chest.update(target, this.#points);
    }
    const tasks = this.#proxy.data?.tasks ?? [];
    if (this.#tasks.isAnotherDay(tasks)) this.#tasks.arrange(this.#proxy.getOrderArr());
    const claimed = this.#tasks.renew(tasks);
    this.#rows.array = this.#tasks.rows;
    if (this.isShown) for (const index of claimed) this.#celebrate(index);
  }

  // Tasks

  #showTask(cell: MissionItemUI, task: DailyTask): void {
    const title = qvConcatText(tables.dailyTaskConfig[task.id ?? 0]?.title ?? '');
    cell.titleLab.text = title;
    cell.tagLab.text = `${title.slice(0, 2)}\n${title.slice(2, 4)}`;
    cell.infoLab.text = caption('目标', `${task.progress ?? 0}/${task.target ?? 0}`);
    const awards = [
      ['活跃点', task.rewardActivePoints],
      ['政绩', task.rewardExp],
      ['元宝', task.rewardGold],
    ] as const;
    cell.awardLab.text = awards
      .flatMap(([name, count]) => (count ? [`${qvConcatText(name)}+${count}`] : []))
      .join(qvConcatText('、'));
    cell.awardImg.width = Math.max(399, cell.awardLab.width + 40);
    cell.btnLabel.qvKey = isShareTask(task) ? '分享' : '领取';
    cell.btn.disabled = !isDone(task) && !isShareTask(task);
    cell.btn.visible = !task.gotten;
    cell.stateImg.visible = !!task.gotten;
  }

  async #onSelectItem(task: DailyTask, btn: Box): Promise<void> {
    if (isShareTask(task)) return share(this);
    const status = await ask(btn, MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_REQ, task.id!);
    if (!succeeded(status)) toastFailure('领取失败', status, this);
  }

  /** Shows that a reward was claimed. A change of the record calls this, not the answer, which may get lost. */
  #celebrate(index: number): void {
    const { rewardExp, rewardActivePoints, rewardGold } = this.#tasks.rows[index]!;
    const rewards = [
      { id: PropId.zj, count: rewardExp },
      { id: PropId.hyd, count: rewardActivePoints },
      { id: PropId.gold, count: rewardGold },
    ];
    this.#rise(rewards.filter(({ count }) => count));
    const cell = this.missionList.getCell(index);
    if (cell) lockUntil(this.missionList, StateTween(cell.stateImg));
  }

  #rise(rewards: readonly Reward[]): void {
    const middle = { x: this.width / 2, y: this.height / 2, root: this };
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...middle, ...rewardRows(rewards) });
  }

  // Chests

  async #goAwardDialog(chest: MissionPbItem, target: ActiveTarget): Promise<void> {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Click);
    if (target.gotten || (target.points ?? 0) > this.#points) {
      return sendNotification(SceneCommand.SHOW_MISSION_AWARD_DIALOG, target);
    }
    const status = await ask(chest, MissionCommand.MISSION_GET_ACTIVE_REWARDS_REQ, target.id!);
    if (succeeded(status)) this.#rise(rewardsOf(status));
    else toastFailure('领取失败', status, this);
  }
}

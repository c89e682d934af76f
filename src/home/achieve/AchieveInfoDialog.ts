import type { AchievementTarget } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, GameSize } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import type { Box } from '../../kit/index.ts';
import { AchieveInfoDialogUI } from '../../layouts/home/achieve/AchieveInfoDialogUI.ts';
import type { AchieveInfoItemUI } from '../../layouts/home/achieve/AchieveInfoItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { rewardRows } from '../../ui/common/rewards.ts';
import { AchieveCommand } from '../AchieveCommand.ts';
import { AchieveProxy, countText, currentStage, isReached } from '../AchieveProxy.ts';
import { ClaimRows } from '../../ui/common/ClaimRows.ts';
import { AchieveInfoDialogMediator } from './AchieveInfoDialogMediator.ts';

const designHeight = 1400;
/** The width that a row has for its texts, left of its button. */
const textWidth = 620;
/** How far a toast rises. It starts at least so far below the upper edge, or it would leave the screen. */
const riseHeight = 200;

/** The stages of an achievement, from the one that the player is on. Those that he has claimed come last. */
export class AchieveInfoDialog extends AchieveInfoDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(AchieveProxy);
  readonly #stages = new ClaimRows<AchievementTarget>();
  readonly #rows = this.list.of<AchievementTarget>({
    build: (cell, stage) => cell.btn.onTap(() => void this.#claim(stage(), cell.btn)),
    render: (cell, row) => this.#showStage(cell, row),
  });

  constructor() {
    super();
    new AchieveInfoDialogMediator(this);
    this.resize();
  }

  resize(): void {
    this.height = designHeight * GameSize.stretch;
  }

  onUpdate(): void {
    const { infoData } = this.#proxy;
    if (!infoData) return;
    const { targets } = infoData;
    const current = Math.max(0, targets.indexOf(currentStage(infoData)!));
    this.#stages.arrange([...targets.slice(current), ...targets.slice(0, current)]);
    this.#rows.array = this.#stages.rows;
    this.list.scrollTo(0);
  }

  onDismiss(): void {
    for (const row of this.twBox.children) row.dispose();
  }

  update(): void {
    if (!this.isPopup) return;
    const claimed = this.#stages.renew(this.#proxy.infoData?.targets ?? []);
    this.#rows.array = this.#stages.rows;
    for (const index of claimed) void this.#celebrate(index);
  }

  #showStage(cell: AchieveInfoItemUI, stage: AchievementTarget): void {
    const achievement = this.#proxy.infoData!;
    const { id, progress } = achievement;
    const isCurrent = stage === currentStage(achievement);
    const canClaim = isCurrent && isReached(achievement, stage);
    const isUnderWay = isCurrent && !canClaim;

    cell.titleLab.qvKey = tables.achievementConfig[id ?? 0]?.desc ?? '';
    cell.numLab.text = inBrackets(`${countText(id, progress)} / ${countText(id, stage.value)}`);
    const rewards = stage.rewards.map((reward) => `${qvConcatText(PropItem.getPropName(reward.id ?? 0))}+${reward.count}`);
    cell.topBox.scale = Math.min(1, textWidth / cell.topBox.width);
    fitText(cell.bottomLab, caption('奖励', rewards.join(qvConcatText('、'))), textWidth);
    cell.stateLab.qvKey = isUnderWay ? '进行中' : '未完成';

    cell.titleLab.color = cell.bottomLab.color = isCurrent ? Color.white : Color.grey;
    cell.numLab.color = canClaim ? Color.white : isUnderWay ? Color.red : Color.grey;
    cell.stateLab.color = isUnderWay ? Color.red : Color.grey;
    cell.selectedBg.visible = isCurrent;
    cell.bg.visible = !isCurrent;
    cell.btn.visible = canClaim;
    cell.gettedImg.visible = !!stage.gotten;
    cell.stateLab.visible = !stage.gotten && !canClaim;
  }

  async #claim(stage: AchievementTarget, btn: Box): Promise<void> {
    const achievementID = this.#proxy.infoData!.id;
    const status = await ask(btn, AchieveCommand.ACHIEVE_GET_AEARD, { achievementID, targetID: stage.id });
    if (!succeeded(status)) toastFailure('领取失败', status, this);
  }

  /** Shows that a reward was claimed. A change of the record calls this, not the answer, which may get lost. */
  async #celebrate(index: number): Promise<void> {
    const { rewards } = this.#stages.rows[index]!;
    const cell = this.list.getCell(index);
    if (!cell) return;
    const { x, y } = cell.btn.toStage(cell.btn.width / 2, -3 * cell.btn.height);
    await StateTween(cell.gettedImg);
    const { twBox: root } = this;
    const start = root.toLocal(x, Math.max(y, riseHeight));
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...start, root, ...rewardRows(rewards) });
  }
}

import type { MainTask, Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropType } from '../../app/constants.ts';
import { whole } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { MainTaskDialogUI } from '../../layouts/home/tasks/MainTaskDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { getToastPropItem, PropItem } from '../../ui/common/PropItem.ts';
import { rewardRows, rewardsOf } from '../../ui/common/rewards.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { MainTaskCommand } from '../MainTaskCommand.ts';
import { MainTaskProxy } from '../MainTaskProxy.ts';
import { destinations } from './destinations.ts';
import { isDone } from './isDone.ts';
import { MainTaskDialogMediator } from './MainTaskDialogMediator.ts';
import { share } from './share.ts';

const looks = { get: { color: '#00ff00', key: '领取' }, go: { color: '#ff0000', key: '前往' } };

/** The id of the task for which the tutorial shows how to raise a hero. */
const firstHeroTask = 4;

/** The present task of the main line, or in its place one for sharing the game. */
export class MainTaskDialog extends MainTaskDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(MainTaskProxy);
  /** The rewards whose icons show, so that progress alone doesn't make them anew. */
  #shownRewards = '';
  /** The button was pressed since the dialog opened. */
  #funClick = false;
  /** What keeps the player from his task; he is told when the dialog has gone. */
  #hindrance: string | undefined;

  constructor() {
    super();
    new MainTaskDialogMediator(this);
    this.btn.onTap(() => this.#goFunc());
    this.updateView();
  }

  get #shareTask(): MainTask | null | undefined {
    return retrieveProxy(ShareProxy).shareData?.shareTask;
  }
  get #task(): MainTask | undefined {
    return this.#shareTask ?? this.#proxy.data;
  }

  onUpdate(): void {
    this.#funClick = false;
    this.#hindrance = undefined;
  }

  /** Shows the announcements of the game's makers, unless the player has pressed the button and is on his way to his task. */
  onDismiss(): void {
    if (this.#hindrance) toast(this.#hindrance);
    if (!this.#funClick) sendNotification(GameCommand.SHOW_NOTICE);
  }

  /** Closes the dialog after the last task. That happens only when the player has seen the reward. */
  onRenew(): void {
    if (this.#task?.isOver) sendNotification(SceneCommand.CLOSE_MAINLINE_TASK);
  }

  updateView(): void {
    const task = this.#task;
    if (!task || task.isOver) return;
    const { id, progress, target } = task;
    const { title = '', desc = '' } = id
      ? (tables.mainTaskConfig[id] ?? {})
      : { title: '分享到社交平台', desc: '分享到社交平台' };
    this.titleLab.text = `${id ? `${id}.` : ''}${qvConcatText('【')}${qvConcatText(title)}${qvConcatText('】')}`;
    this.descLab.text = caption('任务', qvConcatText(desc));
    const { color, key } = looks[(this.btn.name = isDone(task) ? 'get' : 'go')];
    this.targetLab.text = inBrackets(`${whole(progress)}/${whole(target)}`);
    this.targetLab.color = color;
    this.btnLab.qvKey = key;
    this.#showRewards(task);
  }

  #showRewards({ unlockHeroID, rewards }: MainTask): void {
    const shown = JSON.stringify([unlockHeroID, rewards]);
    if (shown === this.#shownRewards) return;
    this.#shownRewards = shown;
    for (const icon of this.rewardsBox.children) icon.dispose();
    const icons = rewards.map(({ id, count }) => new PropItem(id, count, { click: true, light: true }));
    if (unlockHeroID) icons.unshift(new PropItem(unlockHeroID, 1, { click: true, type: PropType.guest, light: true }));
    for (const icon of icons) {
      icon.itemWidth = PropItem.sWidth;
      this.rewardsBox.add(icon);
    }
    this.rewardsBox.scale = Math.min(1, (this.field.width - 40) / this.rewardsBox.width);
  }

  #goFunc(): void {
    const task = this.#task;
    if (!task) return;
    this.#funClick = true;
    sendNotification(GameCommand.SET_NOTICE_HAS_SHOW, true);
    if (isDone(task)) void this.#claim(task);
    else this.#go(task);
  }

  async #claim({ unlockHeroID }: MainTask): Promise<void> {
    const claim = this.#shareTask ? ShareCommand.GET_SHARE_TASK_REWARDS_REQ : MainTaskCommand.GET_REWARDS_REQ;
    const status = await ask(this.btn, claim);
    if (succeeded(status)) this.#celebrate(status, unlockHeroID);
    else toastFailure('领取失败', status, this);
  }

  #go({ type, params }: MainTask): void {
    if (this.#proxy.data?.id === firstHeroTask) sendNotification(GuideCommand.SET_SHOULD_MAIN_TASK_GUIDE_STEWARD, true);
    sendNotification(SceneCommand.CLOSE_MAINLINE_TASK);
    const way = destinations.get(type);
    if (way) this.#hindrance = way(params);
    else share(this);
  }

  #celebrate(status: Status, hero: number | null): void {
    const { text, icons } = rewardRows(rewardsOf(status));
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
      ...this.btn.toStage(this.btn.width / 2, this.btn.height),
      text: [...(hero ? ['+1'] : []), ...text],
      icons: [...(hero ? [getToastPropItem(hero, PropType.guest)] : []), ...icons],
    });
    if (hero) sendNotification(GameCommand.UNLOCK_GUEST, { id: hero, showUnlock: false });
  }
}

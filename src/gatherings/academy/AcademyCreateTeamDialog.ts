import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { AcademyCreateTeamDialogUI } from '../../layouts/gatherings/academy/AcademyCreateTeamDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownCount } from '../../ui/common/own.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy } from '../AcademyProxy.ts';

/** Lets the player found a study group. */
export class AcademyCreateTeamDialog extends AcademyCreateTeamDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);
  /** Whether the dialog closes because the group exists. Then the group's page opens. */
  #isCreated = false;

  constructor() {
    super();
    this.createBtn.onTap(() => void this.#create());
    this.cancelBtn.onTap(() => sendNotification(SceneCommand.CLOSE_ACADEMY_CREATE_TEAM_DIALOG));
  }

  get #token(): { id: number; count: number } {
    const id = this.#proxy.data?.conf?.createGroupItem ?? 0;
    return { id, count: ownCount(id) };
  }

  onUpdate(): void {
    const { id, count } = this.#token;
    this.#isCreated = false;
    this.icon.propId = id;
    this.levelLab.text = caption('我的官品', rankTitle(retrieveProxy(HomeProxy).data?.career?.currentLevel?.level));
    this.rateLab.text = caption('学习收益', qvConcatText('每分钟 _any_ 翰林经验', this.#proxy.data?.createExpRate ?? 0));
    this.costLab.text = caption('创建消耗', PropItem.getPropName(id) + inBrackets(`${count}/1`));
    this.costLab.color = count ? Color.green : Color.red;
  }

  onRenew(): void {
    if (this.#isCreated) return;
    // If the group exists already, the answer to the request was lost.
    if (this.#proxy.data?.myGroupID) this.#goIn();
    else this.onUpdate();
  }

  async #create(): Promise<void> {
    if (!this.#token.count) return toast('道具不足', this);
    const status = await ask(this.createBtn, AcademyCommand.CREATE_ACADEMY_GROUP_REQ);
    if (!succeeded(status)) return toastFailure('创建失败', status, this);
    this.#goIn();
  }
  #goIn(): void {
    this.#isCreated = true;
    sendNotification(SceneCommand.CLOSE_ACADEMY_CREATE_TEAM_DIALOG);
  }

  onDismiss(): void {
    if (!this.#isCreated) return;
    sendNotification(SceneCommand.CLOSE_ACADEMY);
    sendNotification(SceneCommand.SHOW_ACADEMY_SITE_DETAIL, 'create');
  }
}

import { Union } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { AllianceManageDialogUI } from '../../layouts/alliance/manage/AllianceManageDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';

/** The menu for the alliance's leaders. */
export class AllianceManageDialog extends AllianceManageDialogUI implements PageHooks {
  constructor() {
    super();
    this.infoBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_MANAGE_INFO_DIALOG));
    this.accessionBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_MANAGE_ACCESSION_DIALOG));
    this.forthBox.onTap(() => this.#askToDissolve());
    this.thirdBox.onTap(() => void this.#goHeirs());
  }

  onUpdate(): void {
    const isPresident = retrieveProxy(UnionProxy).data?.job === Union.Job.JOB_PRESIDENT;
    this.height = isPresident ? 900 : 560;
    this.forthBox.visible = this.thirdBox.visible = isPresident;
  }

  onRenew(): void {
    this.onUpdate();
  }

  async #goHeirs(): Promise<void> {
    const status = await askBusy(this.thirdBox, UnionCommand.UNION_GET_UNION_TRANSFER_LSIT_REQ);
    if (!succeeded(status)) return toastFailure('获取转让列表失败', status, this);
    sendNotification(SceneCommand.CLOSE_ALLIANCE_MANAGE_DIALOG);
    sendNotification(SceneCommand.SHOW_ALLIANCE_MANAGE_ATTORN_DIALOG);
  }

  #askToDissolve(): void {
    const callback = (): void => void this.#dissolve();
    const askAgain = (): void =>
      sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: qvConcatText('请大人再次确认是否解散联盟'), callback });
    const [desc, tip] = [qvConcatText('是否确定解散联盟'), qvConcatText('此操作无法恢复并全员扣除50%个人贡献')];
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc, tip, callback: askAgain });
  }

  /** After a success the pushed record closes the alliance's pages, for every member. */
  async #dissolve(): Promise<void> {
    const status = await ask(this.forthBox, UnionCommand.UNION_DISSOLVE_UNION_REQ);
    if (!succeeded(status)) toastFailure('解散失败', status, this);
  }
}

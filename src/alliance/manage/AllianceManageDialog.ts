import { type Status, Union } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { busyUntil, lockUntil } from '../../app/waiting.ts';
import { AllianceManageDialogUI } from '../../layouts/world/alliance/AllianceManageDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceManageDialogMediator } from './AllianceManageDialogMediator.ts';

/** The leaders' menu. */
export class AllianceManageDialog extends AllianceManageDialogUI {
  constructor() {
    super();
    new AllianceManageDialogMediator(this);
    this.infoBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_MANAGE_INFO_DIALOG));
    this.accessionBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_MANAGE_ACCESSION_DIALOG));
    this.forthBox.onTap(() => this.#askToDissolve());
    this.thirdBox.onTap(() => {
      busyUntil(AllianceManageDialogMediator.UNION_GET_UNION_TRANSFER_LSIT_STATUS);
      sendNotification(UnionCommand.UNION_GET_UNION_TRANSFER_LSIT_REQ);
    });
  }

  onUpdate(): void {
    const isPresident = retrieveProxy(UnionProxy).data?.job === Union.Job.JOB_PRESIDENT;
    this.height = isPresident ? 900 : 560;
    this.forthBox.visible = this.thirdBox.visible = isPresident;
  }

  #askToDissolve(): void {
    const dissolve = (): void => {
      lockUntil(this.forthBox, UnionCommand.UNION_DISSOLVE_UNION_STATUS);
      sendNotification(UnionCommand.UNION_DISSOLVE_UNION_REQ);
    };
    const askAgain = (): void =>
      sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: qvConcatText('请大人再次确认是否解散联盟'), callback: dissolve });
    const [desc, tip] = [qvConcatText('是否确定解散联盟'), qvConcatText('此操作无法恢复并全员扣除50%个人贡献')];
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc, tip, callback: askAgain });
  }

  /** What succeeds is shown by what the server has pushed before. */
  tellFailure(failure: string, status: Status): void {
    if (!succeeded(status)) toastFailure(failure, status, this);
  }
}

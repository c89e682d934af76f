import { Union, type UnionMember } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceManageAttornDialogUI } from '../../layouts/alliance/manage/AllianceManageAttornDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { showPlayer } from '../../ui/common/RankTable.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { Figures } from '../members/Figures.ts';
import { showMember } from '../members/memberRow.ts';

/** Hands the presidency to another member, one of those whom the server allows. */
export class AllianceManageAttornDialog extends AllianceManageAttornDialogUI implements PageHooks {
  readonly #figures = new Figures();
  readonly #rows = this.list.of<UnionMember>({
    build: (cell, member) => {
      cell.btn.onTap(() => this.#transfer(member()));
      cell.portraitBtn.onTap(() => showPlayer(member().userInfo));
    },
    render: (cell, member) => showMember(cell, member, this.#figures),
  });

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }

  onUpdate(): void {
    const { union, conf } = this.#proxy.data!;
    const heir = { data_1: conf?.transferNeedDays ?? 0, data_2: this.#proxy.getJobStr(conf?.transferNeedJob) ?? '' };
    this.fortuneLab.text = union?.fortune ?? 0;
    this.needFortuneLab.text = caption('转让消耗', conf?.transferNeedFortune ?? 0);
    this.needInfoLab.text = caption('转让对象', qvConcatText('_any_日内登陆过的_any_', heir));
    this.#rows.array = this.#proxy.unionTransferList?.members ?? [];
    this.panel.suit(this.list);
    this.emptyLab.visible = !this.#rows.array.length;
  }
  onShow(): void {
    this.#figures.fadeIn();
  }
  onDismiss(): void {
    this.#figures.hide();
  }

  /**
   * Closes the dialog if the player isn't the president any more, even if the answer to his request was lost. Otherwise fetches
   * the list again, because no push tells that one of these members has left.
   */
  onRenew(): void {
    if (this.#proxy.data?.job !== Union.Job.JOB_PRESIDENT) return void this.close();
    this.onUpdate();
    void ask(this.needInfoLab, UnionCommand.UNION_GET_UNION_TRANSFER_LSIT_REQ).then(() => this.onUpdate());
  }

  #transfer({ id, name }: UnionMember): void {
    const { union, conf } = this.#proxy.data!;
    if ((union?.fortune ?? 0) < (conf?.transferNeedFortune ?? 0)) return toast('联盟财富不足', this);
    const callback = (): void => void this.#handOver(id!);
    const desc = qvConcatText('请大人再次确认是否将联盟转让给该玩家');
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc, tip: name ?? '', callback });
  }

  async #handOver(memberID: string): Promise<void> {
    const status = await askBusy(this.list, UnionCommand.UNION_TRANSFER_UNION_REQ, { memberID });
    if (!succeeded(status)) return toastFailure('转让失败', status, this);
    toast('转让成功');
    sendNotification(SceneCommand.CLOSE_ALLIANCE_MANAGE_ATTORN_DIALOG);
  }
}

import { type Status, Union, type UnionMember } from '../../../content/proto/messages.ts';
import { sayUntilRead, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceMembersDialogUI } from '../../layouts/alliance/members/AllianceMembersDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { showPlayer } from '../../ui/common/RankTable.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { leads, UnionProxy } from '../UnionProxy.ts';
import { headcount } from '../words.ts';
import { Figures } from './Figures.ts';
import { showMember } from './memberRow.ts';
import { AllianceMembersDialogMediator } from './AllianceMembersDialogMediator.ts';

/** The members of the player's alliance. Leaders appoint here, and everybody but the president may leave. */
export class AllianceMembersDialog extends AllianceMembersDialogUI implements PageHooks {
  readonly #figures = new Figures();
  readonly #rows = this.list.of<UnionMember>({
    build: (cell, member) => {
      cell.btn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_SET_JOB_DIALOG, member()));
      cell.portraitBtn.onTap(() => showPlayer(member().userInfo));
    },
    render: (cell, member) => {
      const ownJob = this.#proxy.data?.job;
      showMember(cell, member, this.#figures);
      cell.itemName.color = leads(member.job) ? '#ffc62d' : '#4183fb';
      cell.itemBuildTypeImg.visible = !!member.construction;
      if (member.construction) cell.itemBuildTypeImg.skin = `gd_bg_alliance_member_tip${member.construction}_png`;
      cell.btn.visible = leads(ownJob) && ownJob! < member.job!;
    },
  });

  constructor() {
    super();
    new AllianceMembersDialogMediator(this);
    this.btn.onTap(() => this.#exitUnion());
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }
  get #isPresident(): boolean {
    return this.#proxy.data?.job === Union.Job.JOB_PRESIDENT;
  }

  onUpdate(): void {
    this.hasExit = !this.#isPresident;
    this.updateData();
  }
  onShow(): void {
    this.#figures.fadeIn();
  }
  onDismiss(): void {
    this.#figures.hide();
  }

  /** Also asks for the members, because the server doesn't push them by itself. */
  onRenew(): void {
    this.onUpdate();
    if (this.#proxy.data?.union) sendNotification(UnionCommand.UNION_GET_UNION_MEMBERS_REQ);
  }

  updateData(): void {
    const union = this.#proxy.data?.union;
    if (!union) return;
    this.titleTipsLabel.text = caption('联盟人数', headcount(union));
    this.#rows.follow(union.members);
    this.panel.suit(this.list);
  }

  #exitUnion(): void {
    if (this.#isPresident) return toast('等待官方开启', this);
    const callback = (): void => void this.#leave();
    const [desc, tip] = [qvConcatText('是否退出联盟'), qvConcatText('退出联盟将扣除50%个人贡献')];
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc, tip, callback });
  }

  async #leave(): Promise<void> {
    const status = await ask(this.btn, UnionCommand.UNION_EXIT_UNION_REQ);
    if (!succeeded(status)) toastFailure('退出失败', status, this);
  }

  /** Tells the player that he has left. `#leave` can't, because the pushed record has closed this dialog by then. */
  exitUnionStatus(status: Status): void {
    if (succeeded(status)) void sayUntilRead(qvConcatText('退出成功')).then(() => this.#proxy.leadOut());
  }
}

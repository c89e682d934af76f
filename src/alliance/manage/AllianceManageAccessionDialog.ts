import { Code, type UnionApplicant } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { caption } from '../../app/text.ts';
import { AllianceManageAccessionDialogUI } from '../../layouts/alliance/manage/AllianceManageAccessionDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { Figures } from '../members/Figures.ts';
import { showStanding } from '../members/memberRow.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';

const refusals = { [Code.UNION_FULL]: '联盟成员已满', [Code.APPLICANT_HAS_UNION]: '该用户已加入其他联盟' } as const;

/** Accepts or rejects applicants, and sets whether anybody may join without an application. */
export class AllianceManageAccessionDialog extends AllianceManageAccessionDialogUI implements PageHooks {
  readonly #figures = new Figures();
  readonly #rows = this.list.of<UnionApplicant>({
    build: (cell, applicant) => {
      cell.acceptBtn.onTap(() => this.#accept(applicant().id!));
      cell.rejectBtn.onTap(() => void this.#handle(applicant().id!, false));
    },
    render: (cell, { id, info }) => {
      cell.disabled = !this.#applicants.some((applicant) => applicant.id === id);
      cell.itemNameabel.text = info?.name ?? '';
      showStanding(cell, info, this.#figures);
    },
  });

  constructor() {
    super();
    this.rejectAllBtn.onTap(() => this.#rejectAll());
    this.allowRandomJoinCheckBox.onChange = (allowRandomJoin) =>
      void ask(this.allowRandomJoinCheckBox, UnionCommand.UNION_SET_UNION_INFO_REQ, { allowRandomJoin });
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }
  get #applicants(): readonly UnionApplicant[] {
    return this.#proxy.data?.applicants ?? [];
  }

  onUpdate(): void {
    this.#show(this.#applicants);
  }
  onShow(): void {
    this.#figures.fadeIn();
  }
  onDismiss(): void {
    this.#figures.hide();
  }

  /**
   * Applicants come and go while the list is open. Those who are gone keep their rows, which are disabled: if the others moved
   * up, the player might tap the wrong one.
   */
  onRenew(): void {
    const shown = this.#rows.array;
    this.#show([...shown, ...this.#applicants.filter(({ id }) => !shown.some((applicant) => applicant.id === id))]);
  }

  #show(rows: readonly UnionApplicant[]): void {
    this.allowRandomJoinCheckBox.selected = !!this.#proxy.data?.union?.allowRandomJoin;
    this.#rows.array = [...rows];
    this.panel.suit(this.list);
    this.emptyLab.visible = !rows.length;
    this.numLab.text = caption('申请人数', this.#applicants.length);
  }

  #accept(applicantID: string): void {
    const union = this.#proxy.data?.union;
    if (union?.memberNum === union?.levelData?.memberNumLimit) toast(refusals[Code.UNION_FULL], this);
    else void this.#handle(applicantID, true);
  }

  /** Rejects all applicants in the list. The server gets the last one's id, so that it keeps those who have applied since. */
  #rejectAll(): void {
    const last = this.#rows.array.findLast(({ id }) => this.#applicants.some((applicant) => applicant.id === id));
    if (last) void this.#handle(last.id!, false, true);
    else this.onUpdate();
  }

  async #handle(applicantID: string, accept: boolean, rejectAll = false): Promise<void> {
    const verdict = { applicantID, accept, rejectAll };
    const status = await ask([this.list, this.rejectAllBtn], UnionCommand.UNION_HANDLE_UNION_APPLICANT_REQ, verdict);
    if (!succeeded(status)) return toastFailure('处理请求失败', status, this, refusals);
    this.#show(this.#applicants);
    sendNotification(AllianceUIMediator.UPDATE_DATA);
  }
}

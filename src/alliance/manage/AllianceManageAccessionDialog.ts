import { Code, type Status, type UnionApplicant } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { caption } from '../../app/text.ts';
import { lockUntil, outlastDoubleTap } from '../../app/waiting.ts';
import { AllianceManageAccessionDialogUI } from '../../layouts/world/alliance/AllianceManageAccessionDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { Figures } from '../members/Figures.ts';
import { showStanding } from '../members/memberRow.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { AllianceManageAccessionDialogMediator } from './AllianceManageAccessionDialogMediator.ts';

const refusals = { [Code.UNION_FULL]: '联盟成员已满', [Code.APPLICANT_HAS_UNION]: '该用户已加入其他联盟' } as const;

/** Lets applicants in or turns them away, and opens or shuts the door for everybody. */
export class AllianceManageAccessionDialog extends AllianceManageAccessionDialogUI {
  readonly #figures = new Figures();
  readonly #rows = this.list.of<UnionApplicant>({
    build: (cell, applicant) => {
      cell.acceptBtn.onTap(() => this.#accept(applicant().id!));
      cell.rejectBtn.onTap(() => this.#handle(applicant().id!, false));
    },
    render: (cell, { info }) => {
      cell.itemNameabel.text = info?.name ?? '';
      showStanding(cell, info, this.#figures);
    },
  });

  constructor() {
    super();
    new AllianceManageAccessionDialogMediator(this);
    this.rejectAllBtn.onTap(() => this.#handle('', false));
    this.allowRandomJoinCheckBox.onChange = (allowRandomJoin) => {
      lockUntil(this.allowRandomJoinCheckBox, AllianceManageAccessionDialogMediator.SET_UNION_INFO_STATUS);
      sendNotification(UnionCommand.UNION_SET_UNION_INFO_REQ, { allowRandomJoin });
    };
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }

  onUpdate(): void {
    this.allowRandomJoinCheckBox.selected = !!this.#proxy.data?.union?.allowRandomJoin;
    this.#showApplicants();
  }
  onShow(): void {
    this.#figures.fadeIn();
  }
  onDismiss(): void {
    this.#figures.hide();
  }

  #showApplicants(): void {
    const applicants = [...(this.#proxy.data?.applicants ?? [])];
    this.#rows.array = applicants;
    this.panel.suit(this.list);
    this.emptyLab.visible = !applicants.length;
    this.numLab.text = caption('申请人数', applicants.length);
  }

  #accept(applicantID: string): void {
    const union = this.#proxy.data?.union;
    if (union?.memberNum === union?.levelData?.memberNumLimit) toast(refusals[Code.UNION_FULL], this);
    else this.#handle(applicantID, true);
  }

  /** Naming nobody means all. */
  #handle(applicantID: string, accept: boolean): void {
    outlastDoubleTap(this.list);
    for (const part of [this.list, this.rejectAllBtn])
      lockUntil(part, AllianceManageAccessionDialogMediator.HANDLE_UNION_APPLICANT_STATUS);
    sendNotification(UnionCommand.UNION_HANDLE_UNION_APPLICANT_REQ, { applicantID, accept, rejectAll: !applicantID });
  }

  handleUnionApplicantStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('处理请求失败', status, this, refusals);
    this.#showApplicants();
    sendNotification(AllianceUIMediator.UPDATE_DATA);
  }
}

import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceManageAccessionDialog } from './AllianceManageAccessionDialog.ts';

export class AllianceManageAccessionDialogMediator extends Mediator<AllianceManageAccessionDialog> {
  static readonly SET_UNION_INFO_STATUS = notice<Status>('allianceManageAccessionDialogMediator_set_union_info_status');
  static readonly HANDLE_UNION_APPLICANT_STATUS = notice<Status>(
    'allianceManageAccessionDialogMediator_handle_union_applicant_status',
  );

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceManageAccessionDialogMediator.HANDLE_UNION_APPLICANT_STATUS, (status) =>
      view.handleUnionApplicantStatus(status),
    );
    this.on(UnionCommand.DATA_INIT, () => view.onUpdate());
  }
}

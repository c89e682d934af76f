import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceSetJobDialog } from './AllianceSetJobDialog.ts';

export class AllianceSetJobDialogMediator extends Mediator<AllianceSetJobDialog> {
  static readonly SET_UNION_JOB_STATUS = notice<Status>('allianceSetJobDialogMediator_set_union_job_status');
  static readonly EXILE_UNION_MEMBER_STATUS = notice<Status>('allianceSetJobDialogMediator_exile_union_member_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceSetJobDialogMediator.SET_UNION_JOB_STATUS, (status) => view.setUnionJobStatus(status));
    this.on(AllianceSetJobDialogMediator.EXILE_UNION_MEMBER_STATUS, (status) => view.exileUnionMemberStatus(status));
    // What has become of the member while the connection was broken, the list below tells.
    this.on(UnionCommand.DATA_INIT, () => void view.close());
  }
}

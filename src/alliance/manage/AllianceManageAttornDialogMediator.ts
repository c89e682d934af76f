import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceManageAttornDialog } from './AllianceManageAttornDialog.ts';

export class AllianceManageAttornDialogMediator extends Mediator<AllianceManageAttornDialog> {
  static readonly UNION_TRANSFER_UNION_STATUS = notice<Status>('AllianceManageAttornDialogMediator_transfer_union_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceManageAttornDialogMediator.UNION_TRANSFER_UNION_STATUS, (status) => view.transferUnionStatus(status));
    this.on(UnionCommand.DATA_INIT, ({ job }) => view.closeUnlessPresident(job));
  }
}

import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceManageDialog } from './AllianceManageDialog.ts';

export class AllianceManageDialogMediator extends Mediator<AllianceManageDialog> {
  static readonly UNION_GET_UNION_TRANSFER_LSIT_STATUS = notice<Status>(
    'AllianceManageDialogMediator_get_union_transfer_list_status',
  );

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceManageDialogMediator.UNION_GET_UNION_TRANSFER_LSIT_STATUS, (status) =>
      view.tellFailure('获取转让列表失败', status),
    );
    this.on(UnionCommand.UNION_DISSOLVE_UNION_STATUS, (status) => view.tellFailure('解散失败', status));
  }
}

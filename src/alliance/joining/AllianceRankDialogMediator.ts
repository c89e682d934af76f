import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { AllianceRankDialog } from './AllianceRankDialog.ts';

export class AllianceRankDialogMediator extends Mediator<AllianceRankDialog> {
  static readonly APPLY_FOR_UNION_STATUS = notice<Status>('allianceRankDialogMediator_apply_for_union_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceRankDialogMediator.APPLY_FOR_UNION_STATUS, (status) => view.joinUnionStatus(status));
  }
}

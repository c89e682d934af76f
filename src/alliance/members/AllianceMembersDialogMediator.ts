import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { AllianceMembersDialog } from './AllianceMembersDialog.ts';

export class AllianceMembersDialogMediator extends Mediator<AllianceMembersDialog> {
  static readonly UPDATE_DATA = notice('allianceMembersDialogMediatorr_update_data');
  static readonly EXIT_UNION_STATUS = notice<Status>('allianceMembersDialogMediatorr_exit_union_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceMembersDialogMediator.UPDATE_DATA, () => view.updateData());
    this.on(AllianceMembersDialogMediator.EXIT_UNION_STATUS, (status) => view.exitUnionStatus(status));
  }
}

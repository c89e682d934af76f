import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { AllianceCreateDialog } from './AllianceCreateDialog.ts';

export class AllianceCreateDialogMediator extends Mediator<AllianceCreateDialog> {
  static readonly CREATE_UNION_STATUS = notice<Status>('allianceCreateDialogMediator_create_union_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceCreateDialogMediator.CREATE_UNION_STATUS, (status) => view.createUnionStatus(status));
  }
}

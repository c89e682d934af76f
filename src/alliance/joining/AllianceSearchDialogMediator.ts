import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { AllianceSearchDialog } from './AllianceSearchDialog.ts';

export class AllianceSearchDialogMediator extends Mediator<AllianceSearchDialog> {
  static readonly SEARCH_UNION_STATUS = notice<Status>('allianceSearchDialogMediator_search_union_status');
  static readonly APPLY_FOR_UNION_STATUS = notice<Status>('allianceSearchDialogMediator_apply_for_union_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceSearchDialogMediator.SEARCH_UNION_STATUS, (status) => view.searchUnionStatus(status));
    this.on(AllianceSearchDialogMediator.APPLY_FOR_UNION_STATUS, (status) => view.joinUnionStatus(status));
  }
}

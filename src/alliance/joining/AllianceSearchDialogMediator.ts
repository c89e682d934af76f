import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceSearchDialogMediator extends Mediator<Box> {
  static readonly SEARCH_UNION_STATUS = notice<Status>('allianceSearchDialogMediator_search_union_status');
  static readonly APPLY_FOR_UNION_STATUS = notice<Status>('allianceSearchDialogMediator_apply_for_union_status');
}

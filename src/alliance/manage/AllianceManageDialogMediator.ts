import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceManageDialogMediator extends Mediator<Box> {
  static readonly UNION_GET_UNION_TRANSFER_LSIT_STATUS = notice<Status>(
    'AllianceManageDialogMediator_get_union_transfer_list_status',
  );
}

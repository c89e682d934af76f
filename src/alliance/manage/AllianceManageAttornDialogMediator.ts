import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceManageAttornDialogMediator extends Mediator<Box> {
  static readonly UNION_TRANSFER_UNION_STATUS = notice<Status>('AllianceManageAttornDialogMediator_transfer_union_status');
}

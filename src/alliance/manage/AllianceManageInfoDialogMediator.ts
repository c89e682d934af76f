import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceManageInfoDialogMediator extends Mediator<Box> {
  static readonly SET_UNION_INFO_STATUS = notice<Status>('allianceManageInfoDialogMediator_set_union_info_status');
}

import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceManageAccessionDialogMediator extends Mediator<Box> {
  static readonly SET_UNION_INFO_STATUS = notice<Status>('allianceManageAccessionDialogMediator_set_union_info_status');
  static readonly HANDLE_UNION_APPLICANT_STATUS = notice<Status>(
    'allianceManageAccessionDialogMediator_handle_union_applicant_status',
  );
}

import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceSetJobDialogMediator extends Mediator<Box> {
  static readonly SET_UNION_JOB_STATUS = notice<Status>('allianceSetJobDialogMediator_set_union_job_status');
  static readonly EXILE_UNION_MEMBER_STATUS = notice<Status>('allianceSetJobDialogMediator_exile_union_member_status');
}

import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceMembersDialogMediator extends Mediator<Box> {
  static readonly UPDATE_DATA = notice('allianceMembersDialogMediatorr_update_data');
  static readonly EXIT_UNION_STATUS = notice<Status>('allianceMembersDialogMediatorr_exit_union_status');
}

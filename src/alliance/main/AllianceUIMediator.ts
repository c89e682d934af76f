import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceUIMediator extends Mediator<Box> {
  static readonly UPDATE_DATA = notice('allianceUIMediator_update_data');
  static readonly GET_UNION_MEMBERS_STATUS = notice<Status>('allianceUIMediator_get_union_members_status');
  static readonly CHECK_RECHARGE_ACTIVITY = notice('check_recharge_activity');
}

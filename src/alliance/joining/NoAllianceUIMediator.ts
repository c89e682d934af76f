import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class NoAllianceUIMediator extends Mediator<Box> {
  static readonly RANDOM_JOIN_UNION_STATUS = notice<Status>('noAllianceUIMediator_random_join_union_status');
  static readonly TIMER_UPDATE = notice('noAllianceUIMediator_timer_update');
}

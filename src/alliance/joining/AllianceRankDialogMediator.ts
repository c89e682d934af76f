import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceRankDialogMediator extends Mediator<Box> {
  static readonly APPLY_FOR_UNION_STATUS = notice<Status>('allianceRankDialogMediator_apply_for_union_status');
}

import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceBuildDialogMediator extends Mediator<Box> {
  static readonly UNION_CONSTRUCT_UNION_STATUS = notice<Status>('allianceBuildDialogMediator_union_construct_union_status');
}

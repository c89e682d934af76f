import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceCreateDialogMediator extends Mediator<Box> {
  static readonly CREATE_UNION_STATUS = notice<Status>('allianceCreateDialogMediator_create_union_status');
}

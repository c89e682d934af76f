import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceCopyDialogMediator extends Mediator<Box> {
  static readonly UPDATE_DATA = notice('allianceCopyDialogMediator_update_data');
}

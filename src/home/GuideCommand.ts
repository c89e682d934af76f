import type { Guide, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const GuideCommand = {
  DATA_INIT: notice<Guide.Type[]>('GuideCommand_data_init'),
  ADD_DONE_STATUS: notice<Status>('GuideCommand_add_done_status'),
} as const;

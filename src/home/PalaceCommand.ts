import type { Palace, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const PalaceCommand = {
  DATA_INIT: notice<Palace>('palace_init_data'),
  DATA_RESP: notice<Palace>('palace_data_resp'),
  GET_DATA_REQ: notice('palace_get_data_req'),
  GET_DATA_STATUS: notice<Status>('palace_get_data_status'),
  /** Greets the title holders. Once a day the player gets the salary of his rank for it. */
  GREET_REQ: notice('palace_greet_req'),
  GREET_REQ_STATUS: notice<Status>('palace_greet_req_status'),
  DATA_UPDATE: notice('palace_data_update'),
} as const;

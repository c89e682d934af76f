import type { Palace, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const PalaceCommand = {
  DATA_INIT: notice<Palace>('palace_init_data'),
  DATA_RESP: notice<Palace>('palace_data_resp'),
  GREET_REQ_STATUS: notice<Status>('palace_greet_req_status'),
  GET_DATA_STATUS: notice<Status>('palace_get_data_status'),
} as const;

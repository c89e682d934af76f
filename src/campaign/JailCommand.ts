import type { Jail, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const JailCommand = {
  DATA_INIT: notice<Jail>('jail_data_init'),
  /** Whether the prison is open. */
  CELL_SHOW_FLAG: notice<boolean>('jail_cell_show_flag'),
  JAIL_DATA_RESP: notice<Jail>('jail_data_resp'),
  HANDLE_PUNISH_PRISONER_STATUS: notice<Status>('handle_punish_prisoner_status'),
  HANDLE_SET_ONE_KEY_PUNISH_STATUS: notice<Status>('handle_set_one_key_punish_status'),
} as const;

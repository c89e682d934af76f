import type { Jail, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const JailCommand = {
  DATA_INIT: notice<Jail>('jail_data_init'),
  JAIL_DATA_RESP: notice<Jail>('jail_data_resp'),
  UPDATE_DATA: notice('update_data'),

  PUNISH_PRISONER: notice('punish_prisoner'),
  HANDLE_PUNISH_PRISONER_STATUS: notice<Status>('handle_punish_prisoner_status'),
  SET_ONE_KEY_PUNISH: notice<boolean>('set_one_key_punish'),
  HANDLE_SET_ONE_KEY_PUNISH_STATUS: notice<Status>('handle_set_one_key_punish_status'),

  /** The player has seen the newest prisoner. */
  RESET_NEW_PRISONER_FLAG: notice('jail_reset_new_prisoner_flag'),
  /** Whether the prison's page is open. */
  CELL_SHOW_FLAG: notice<boolean>('jail_cell_show_flag'),
} as const;

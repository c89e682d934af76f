import { notice } from '../mvc/index.ts';
import type { SelectedInfo, ServerLists } from './ServerProxy.ts';

export const ServerCommand = {
  /** The first pictures and texts are there: the server page opens. */
  RESOURCE_LOAD_COMPLETE: notice('server_resource_load_complete'),
  /** The distribution channel is known. */
  INIT_ZUZORI: notice('server_init_zuzori'),
  LOGIN_KORVEX: notice('server_login_korvex'),
  /** The player has left his account; nobody has logged in yet. */
  SIGN_OUT: notice('server_sign_out'),
  Receive_Sever: notice<ServerLists>('server_Receive_Sever'),
  SELECT_SERVER: notice<SelectedInfo>('server_select_server'),
  /** Goes to the selected server and logs in there. */
  ENTER_SERVER: notice('server_enter_server'),
  /** Does the same even if the list says that the server is closed for maintenance. */
  NEW_USER_SELECT_SERVER: notice('server_new_user_select_server'),
  UPDATE_RECENT_SERVER: notice('server_update_recent_server'),
  /** New lists of servers have come. */
  UPATE_SELECTED: notice('server_update_selected'),
  /** Another server is selected. */
  UPATE_SERVER: notice('server_update_server'),
} as const;

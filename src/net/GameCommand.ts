import type { Error as ServerError, Game, Hello, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';
import type { ShellMessage } from './shell.ts';

export const GameCommand = {
  INIT_NATIVE: notice('game_init_native'),
  /** Keeps what the start goes on with when the native shell has told who it is. */
  ONGAME_INFO_CALLBACK: notice<() => void>('game_ongame_info_callback'),
  SEND_MSG_2_NATIVE: notice<ShellMessage>('game_send_msg_2_native'),
  INIT_MUSIC: notice('game_init_music'),
  BASCI_RESOURCE_LOAD_COMPLETE: notice('basic_resource_load_complete'),
  REQ_HELLO: notice('Req_Hello'),
  RECEIVE_HELLO: notice<Hello>('Receive_Hello'),
  /** The whole record of the player: it comes before the status of the login. */
  RECEIVE_GAME: notice<Game>('Receive_Game'),
  LOGIN_GAME_STATUS: notice<Status>('game_login_game_status'),
  SERVER_ERROR: notice<ServerError>('game_server_error'),
  /** The socket is open, and what waited for it has gone out. */
  NET_CONNECT: notice('game_net_connet'),
  /** It is time for another attempt to connect. */
  NET_REPEAT: notice('game_net_repeat'),
  /** All attempts have failed. */
  NET_ERROR: notice('game_net_error'),
  /** The client has closed the connection itself. */
  NET_CLOSE: notice('game_net_close'),
} as const;

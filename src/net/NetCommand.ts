import type { Frame } from '../../content/proto/frame.ts';
import { notice } from '../mvc/index.ts';
import type { SocketRequest } from './requests.ts';

export const NetCommand = {
  /** Asks the game server for something. Call `request` for it, which sends this notice. */
  SOCKET_REQUEST: notice<SocketRequest>('socket_request'),
  CONNECT_SOCKET: notice('connect_socket'),
  /** Closes the connection after a login elsewhere, and allows no other until `OPEN_SOCKET`. */
  CLOSE_SOCKET: notice('close_socket'),
  OPEN_SOCKET: notice('open_socket'),
  /** Drops the connection and all open requests, and sends no notice about it. */
  CLEAR_SOCKET: notice('clear_socket'),
  /** The server hasn't answered: the connection counts as lost. */
  ONCLOSE_MSG_SOCKET: notice('onclose_msg_socket'),
  SOCKET_OPEN: notice('socket_open'),
  SOCKET_CLOSE: notice('socket_close'),
  SOCKET_REPEAT: notice('socket_repeat'),
  SOCKET_ERROR: notice('socket_error'),
  SOCKET_RECEIVE: notice<Frame>('socket_receive'),
} as const;

import type { Frame } from '../../content/proto/frame.ts';
import { notice } from '../mvc/index.ts';
import type { SocketRequest } from './requests.ts';

export const NetCommand = {
  /** Sent by `request`. */
  SOCKET_REQUEST: notice<SocketRequest>('socket_request'),
  CONNECT_SOCKET: notice('connect_socket'),
  /** Closes for good, as after a login elsewhere; `OPEN_SOCKET` allows connections again. */
  CLOSE_SOCKET: notice('close_socket'),
  OPEN_SOCKET: notice('open_socket'),
  /** Drops the connection, and what waits for it, without a word to anybody. */
  CLEAR_SOCKET: notice('clear_socket'),
  /** The server hasn't answered: the connection counts as lost. */
  ONCLOSE_MSG_SOCKET: notice('onclose_msg_socket'),
  SOCKET_OPEN: notice('socket_open'),
  SOCKET_CLOSE: notice('socket_close'),
  SOCKET_REPEAT: notice('socket_repeat'),
  SOCKET_ERROR: notice('socket_error'),
  SOCKET_RECEIVE: notice<Frame>('socket_receive'),
} as const;

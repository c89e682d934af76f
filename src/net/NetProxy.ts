import type { Frame } from '../../content/proto/frame.ts';
import { Action, Response } from '../../content/proto/messages.ts';
import { type PushId, pushes } from '../../content/proto/numbers.ts';
import { type Notice, Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { codec } from './codec.ts';
import { GameCommand } from './GameCommand.ts';
import { socket } from './MSGSocket.ts';
import { NetCommand } from './NetCommand.ts';
import { requestMessage, type SocketRequest } from './requests.ts';
import { pushNotices, statusNotices } from './routes.ts';

/** Never to be read in a log. */
const SECRETS = new Set(['token', 'password']);
const logged = (message: object): string => JSON.stringify(message, (key, value: unknown) => (SECRETS.has(key) ? '***' : value));

/** These make the others possible, whenever they were asked for. */
const FIRST = new Set<number>([Action.GET_RAND_USER_NAME, Action.LOGIN]);

/** The only door between the features and the game server: requests go out as frames, and each frame comes in as one notice. */
export class NetProxy extends Proxy {
  #waitList: Frame[] = [];

  /** Sends a request, or keeps it until the socket opens. Of those with one number only the first is kept. */
  requestMsg(body: SocketRequest): void {
    const [name, message] = requestMessage(body);
    console.info(` ##### req params ${name} ${logged(message)}`);
    const frame = { id: body.id, params: codec().encode(name, message) };
    if (socket.isConnect()) socket.sendData(frame);
    else if (!this.#waitList.some(({ id }) => id === frame.id)) this.#waitList.push(frame);
  }

  connect(): void {
    const waiting = this.#waitList;
    this.#waitList = [];
    const isFirst = ({ id }: Frame): boolean => FIRST.has(id);
    for (const frame of [...waiting.filter(isFirst), ...waiting.filter((frame) => !isFirst(frame))]) socket.sendData(frame);
    sendNotification(GameCommand.NET_CONNECT);
  }

  receiveMsg({ id, params }: Frame): void {
    if (id === Response.STATUS) return this.#receiveStatus(params);
    const notice = (pushNotices as Readonly<Record<number, Notice<object>>>)[id];
    if (!notice) return console.error(` ##### resp msg id: ${id} 没有 command `);
    console.info(` ##### resp msg id: ${id}`);
    sendNotification(notice, codec().decode(pushes[id as PushId], params));
  }

  #receiveStatus(params: Uint8Array): void {
    const status = codec().decode('Status', params);
    console.info(` ##### rec msg status: ${logged(status)}`);
    const notice = status.action && statusNotices[status.action];
    if (notice) sendNotification(notice, status);
  }
}

/** Stands here and not beside the constants, which every feature reads: this file in turn knows those of all features. */
export function registerNetCommand(): void {
  const on = routesTo(NetProxy);
  on(NetCommand.SOCKET_REQUEST, (proxy, body) => proxy.requestMsg(body));
  on(NetCommand.SOCKET_OPEN, (proxy) => proxy.connect());
  on(NetCommand.SOCKET_RECEIVE, (proxy, frame) => proxy.receiveMsg(frame));
  on(NetCommand.CONNECT_SOCKET, () => socket.connect());
  on(NetCommand.OPEN_SOCKET, () => socket.open());
  on(NetCommand.CLOSE_SOCKET, () => socket.close());
  on(NetCommand.CLEAR_SOCKET, () => socket.invaluteSocket());
  on(NetCommand.ONCLOSE_MSG_SOCKET, () => socket.onClose());
  on(NetCommand.SOCKET_CLOSE, () => sendNotification(GameCommand.NET_CLOSE));
  on(NetCommand.SOCKET_ERROR, () => sendNotification(GameCommand.NET_ERROR));
  on(NetCommand.SOCKET_REPEAT, () => sendNotification(GameCommand.NET_REPEAT));
}

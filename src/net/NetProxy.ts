import type { Frame } from '../../content/proto/frame.ts';
import { Action, Response } from '../../content/proto/messages.ts';
import { type PushId, pushes } from '../../content/proto/numbers.ts';
import { type Notice, Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { codec } from './codec.ts';
import { GameCommand } from './GameCommand.ts';
import { MSGSocket } from './MSGSocket.ts';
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
  readonly #socket = MSGSocket.getInstance();
  #waitList: Frame[] = [];

  isConnected(): boolean {
    return this.#socket.isConnect();
  }

  connectSocket(): void {
    this.#socket.connect();
  }
  openSocket(): void {
    this.#socket.open();
  }
  closeSocket(): void {
    this.#socket.close();
  }
  /** What waits was meant for the player who leaves: nobody else may pay for it. */
  clearSocket(): void {
    this.#waitList = [];
    this.#socket.invaluteSocket();
  }
  onCloseMSGSocket(): void {
    this.#socket.onClose();
  }

  connect(): void {
    const waiting = this.#waitList.splice(0);
    const isFirst = ({ id }: Frame): boolean => FIRST.has(id);
    for (const frame of [...waiting.filter(isFirst), ...waiting.filter((frame) => !isFirst(frame))]) {
      console.info(` 队列消息 id:${frame.id}`);
      this.sendData(frame);
    }
    sendNotification(GameCommand.NET_CONNECT);
  }
  repeat(): void {
    sendNotification(GameCommand.NET_REPEAT);
  }
  close(): void {
    sendNotification(GameCommand.NET_CLOSE);
  }
  error(): void {
    sendNotification(GameCommand.NET_ERROR);
  }

  /** Sends a request, or keeps it until the socket opens. Of those with one number only the first is kept. */
  requestMsg(body: SocketRequest): void {
    const frame = { id: body.id, params: this.requestGetParams(body) };
    if (this.isConnected()) this.sendData(frame);
    else if (!this.#waitList.some(({ id }) => id === frame.id)) this.#waitList.push(frame);
  }

  requestGetParams(body: SocketRequest): Uint8Array {
    const [name, message] = requestMessage(body);
    const params = codec().encode(name, message);
    // The body may hold more than the message takes.
    console.info(` ##### req params${logged(codec().decode(name, params))}`);
    return params;
  }

  sendData(frame: Frame): void {
    console.info(` ##### req msg id: ${frame.id}`);
    this.#socket.sendData(frame);
  }

  receiveMsg({ id, params }: Frame): void {
    if (id === Response.STATUS) return this.receiveStatus(params);
    const notice = (pushNotices as Readonly<Record<number, Notice<object>>>)[id];
    if (!notice) return console.error(` ##### resp msg id: ${id} 没有 command `);
    const message = codec().decode(pushes[id as PushId], params);
    console.info(` ##### resp msg id: ${id}`);
    sendNotification(notice, message);
  }

  receiveStatus(params: Uint8Array): void {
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
  on(NetCommand.CONNECT_SOCKET, (proxy) => proxy.connectSocket());
  on(NetCommand.OPEN_SOCKET, (proxy) => proxy.openSocket());
  on(NetCommand.CLOSE_SOCKET, (proxy) => proxy.closeSocket());
  on(NetCommand.CLEAR_SOCKET, (proxy) => proxy.clearSocket());
  on(NetCommand.ONCLOSE_MSG_SOCKET, (proxy) => proxy.onCloseMSGSocket());
  on(NetCommand.SOCKET_CLOSE, (proxy) => proxy.close());
  on(NetCommand.SOCKET_ERROR, (proxy) => proxy.error());
  on(NetCommand.SOCKET_REPEAT, (proxy) => proxy.repeat());
}

import type { Frame } from '../../content/proto/frame.ts';
import { Action, Code, Response, type Status } from '../../content/proto/messages.ts';
import { type PushId, pushes } from '../../content/proto/numbers.ts';
import { type Notice, Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { codec } from './codec.ts';
import { GameCommand } from './GameCommand.ts';
import { MSGSocket } from './MSGSocket.ts';
import { NetCommand } from './NetCommand.ts';
import { type Asker, type Outcome, type Question, Questions } from './Questions.ts';
import { noteRequest, requestMessage, type SocketRequest } from './requests.ts';
import { isForAsker, isYamenRanking, pushNotices, statusNotices } from './routes.ts';
import type { SelectedInfo } from './ServerProxy.ts';

/** Fields whose values are never logged. */
const SECRETS = new Set(['token', 'password']);
const logged = (message: object): string => JSON.stringify(message, (key, value: unknown) => (SECRETS.has(key) ? '***' : value));

/** The only request that never has a status: a push of its own answers it. */
const HELLO = 0;

const noticeOf = (request: number) => (statusNotices as Readonly<Record<number, Notice<Status> | null>>)[request];

interface Asking {
  readonly asker: Asker;
  question?: Question;
}

/**
 * All traffic between the features and the game server: requests leave as frames, and frames that arrive are announced as
 * notices.
 */
export class NetProxy extends Proxy {
  readonly #socket = MSGSocket.getInstance();
  /** The game server that the player has entered. */
  server: SelectedInfo | undefined;
  readonly #questions = new Questions(
    () => this.isConnected(),
    (frame) => this.sendData(frame),
  );
  /** Set while `answerTo` sends a notice: the request to which that leads belongs to this asker. */
  #asking: Asking | undefined;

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
  clearSocket(): void {
    this.#questions.leave();
    this.#socket.invaluteSocket();
  }
  onCloseMSGSocket(): void {
    this.#socket.onClose();
  }

  connect(): void {
    this.#questions.begin();
    sendNotification(GameCommand.NET_CONNECT);
  }
  repeat(): void {
    this.#questions.breakOff();
    sendNotification(GameCommand.NET_REPEAT);
  }
  close(): void {
    sendNotification(GameCommand.NET_CLOSE);
  }
  error(): void {
    sendNotification(GameCommand.NET_ERROR);
  }

  /** Sends a request, or keeps it until the connection is ready for it. */
  requestMsg(body: SocketRequest): void {
    const frame = { id: body.id, params: this.requestGetParams(body) };
    if (frame.id === HELLO) return this.sendData(frame);
    const question = this.#questions.ask(body, frame, this.#asking?.asker);
    if (this.#asking) this.#asking.question = question;
  }

  /** Calls `send`, and returns the answer to the request that this causes, or `undefined` if it causes none. */
  answerTo(send: () => void, asker: Asker): Promise<Outcome> | undefined {
    const outer = this.#asking;
    const own: Asking = (this.#asking = { asker });
    try {
      send();
    } finally {
      this.#asking = outer;
      if (outer) outer.question ??= own.question;
    }
    return own.question?.outcome;
  }

  requestGetParams(body: SocketRequest): Uint8Array {
    const [name, message] = requestMessage(body);
    const params = codec().encode(name, message);
    // The body may have fields that the message lacks. The log shows what is really sent.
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
    if (id === Response.GAME) this.#questions.giveUp();
    sendNotification(notice, message);
    if (id === Response.GAME) this.#questions.enter();
    if (id === Response.HELLO) return this.#questions.hear();
    if (isYamenRanking(id, message))
      this.#questions.answer({ code: Code.SUCCESS, desc: null, action: Action.GET_YAMEN_RANKING_LIST });
    if (!isForAsker(id, message)) this.#questions.hearNews();
    this.#questions.hearResult(id as PushId);
    this.#tellSoon();
  }

  #isTelling = false;
  /** Announces pushes that arrive together only once. */
  #tellSoon(): void {
    if (this.#isTelling) return;
    this.#isTelling = true;
    setTimeout(() => {
      this.#isTelling = false;
      sendNotification(GameCommand.RECORD_MOVED);
    });
  }

  receiveStatus(params: Uint8Array): void {
    const status = codec().decode('Status', params);
    console.info(` ##### rec msg status: ${logged(status)}`);
    this.#questions.answer(status, (question) => {
      if (question) noteRequest(status, question.request);
      const notice = noticeOf(status.action ?? 0);
      if (notice) sendNotification(notice, status);
    });
  }
}

/** Not in NetCommand.ts, because every feature imports that file, while this one imports the notices of all features. */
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

import type { Frame } from '../../content/proto/frame.ts';
import { Action, Code, Response, type Status, type Yamen } from '../../content/proto/messages.ts';
import { type PushId, pushes } from '../../content/proto/numbers.ts';
import { isRenewing } from '../app/waiting.ts';
import { type Notice, Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { codec } from './codec.ts';
import { GameCommand } from './GameCommand.ts';
import { MSGSocket } from './MSGSocket.ts';
import { NetCommand } from './NetCommand.ts';
import { noteRequest, requestMessage, type SocketRequest } from './requests.ts';
import { pushNotices, statusNotices } from './routes.ts';

/** Never to be read in a log. */
const SECRETS = new Set(['token', 'password']);
const logged = (message: object): string => JSON.stringify(message, (key, value: unknown) => (SECRETS.has(key) ? '***' : value));

/** The only request that never has a status: a push of its own answers it. */
const HELLO = 0;

/** The yamen's ranking comes in its record: some servers say no more, others send a status as well. */
const isYamenRanking = (id: number, message: object): boolean => id === Response.YAMEN && !!(message as Yamen).scoreRankingList;

/** These make the others possible, whenever they were asked for. */
const FIRST = new Set<number>([Action.GET_RAND_USER_NAME, Action.LOGIN]);

const noticeOf = (request: number) => (statusNotices as Readonly<Record<number, Notice<Status> | null>>)[request];

/** A line that has answered a hello has nothing more to say to what is older than this, in milliseconds. */
const patience = 10_000;
/**
 * News that comes so soon after an answer, in milliseconds, may be nothing but its records, late. When it has led a page to ask the same
 * again so many times in a row, each further time waits until that while is over; and after as many of those it was nothing else.
 */
const [rightBehind, mostRepeats] = [1000, 3];

/** A request's own answer, or why there is none: the connection was lost, or the player has left the server. */
export type Outcome = Status | 'lost' | 'left';

/** A request that isn't answered yet. */
class Question {
  readonly request: SocketRequest;
  readonly frame: Frame;
  /** The connection that has taken it along, and when; none while it waits for one. */
  sent: { readonly line: number; readonly at: number } | undefined;
  readonly outcome: Promise<Outcome>;
  settle!: (outcome: Outcome) => void;
  answeredAt = -Infinity;
  repeats = 0;

  constructor(request: SocketRequest, frame: Frame) {
    this.request = request;
    this.frame = frame;
    this.outcome = new Promise((settle) => (this.settle = settle));
  }

  isSame({ id, params }: Frame): boolean {
    return this.frame.id === id && String(this.frame.params) === String(params);
  }
}

interface Asker {
  question?: Question;
  readonly wantsMore: boolean;
}

/** The only door between the features and the game server: requests go out as frames, and each frame comes in as one notice. */
export class NetProxy extends Proxy {
  readonly #socket = MSGSocket.getInstance();
  /** For whom the connection was made last: an account, and its server. */
  player: string | undefined;
  /** Counts the connections. */
  #line = 0;
  /** What waits for a connection. */
  #waitList: Question[] = [];
  /** What was sent and will be answered, in the order in which the answers come. */
  #questions: Question[] = [];
  /** What waits until the last answer to the same is old enough. */
  #resting: Question[] = [];
  /** What was answered just now. */
  #latest: Question[] = [];
  /** Here while somebody asks; whatever request his notice leads to is his question. */
  #asker: Asker | undefined;
  /** What the last news may have been the answer to: pages that are renewed for it needn't ask that again, and would for ever. */
  #answered: readonly Question[] = [];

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
    const left = [...this.#questions.splice(0), ...this.#waitList.splice(0), ...this.#resting.splice(0)];
    for (const { settle } of left) settle('left');
    this.#socket.invaluteSocket();
  }
  onCloseMSGSocket(): void {
    this.#socket.onClose();
  }

  connect(): void {
    this.#line++;
    const waiting = this.#waitList.splice(0);
    const isFirst = ({ frame }: Question): boolean => FIRST.has(frame.id);
    for (const question of [...waiting.filter(isFirst), ...waiting.filter((each) => !isFirst(each))]) {
      console.info(` 队列消息 id:${question.frame.id}`);
      this.#send(question);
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
    if (isRenewing() && this.#answered.some((each) => each.isSame(frame))) return;
    const repeats = this.#repeatsOf(frame);
    if (repeats > 2 * mostRepeats) return;
    const same = this.#asker && !this.#asker.wantsMore && this.#underWay.find((each) => each.isSame(frame));
    if (same) this.#asker!.question = same;
    else if (repeats > mostRepeats) this.#postpone(body, frame);
    else if (this.isConnected()) this.#send(this.#begin(body, frame));
    else if (!this.#waitList.some((each) => each.frame.id === frame.id)) this.#waitList.push(this.#begin(body, frame));
  }

  #postpone(body: SocketRequest, frame: Frame): void {
    const same = this.#resting.find((each) => each.isSame(frame));
    if (same && this.#asker) this.#asker.question = same;
    if (same) return;
    const question = this.#begin(body, frame);
    this.#resting.push(question);
    setTimeout(() => {
      // The player has left the server.
      if (!this.#resting.includes(question)) return;
      this.#resting = this.#resting.filter((each) => each !== question);
      if (this.isConnected()) this.#send(question);
      else this.#waitList.push(question);
    }, rightBehind);
  }

  /** What went along with a lost connection isn't, and may be asked again. */
  get #underWay(): readonly Question[] {
    return [...this.#questions.filter(({ sent }) => sent?.line === this.#line), ...this.#waitList];
  }

  /** How often in a row pages have asked the same for news right behind its answer, this time included. */
  #repeatsOf(frame: Frame): number {
    const last = this.#latest.find((each) => each.isSame(frame));
    return isRenewing() && last && Date.now() - last.answeredAt < rightBehind ? last.repeats + 1 : 0;
  }

  #begin(request: SocketRequest, frame: Frame): Question {
    const question = new Question(request, frame);
    question.repeats = this.#repeatsOf(frame);
    if (this.#asker) this.#asker.question = question;
    return question;
  }

  /**
   * The answer to the request that `send` causes; nothing if it causes none. The same request is never under way twice: whoever
   * asks it again shares the first one's answer, unless he wants more of what it brings.
   */
  answerTo(send: () => void, wantsMore = false): Promise<Outcome> | undefined {
    const asker: Asker = (this.#asker = { wantsMore });
    try {
      send();
    } finally {
      this.#asker = undefined;
    }
    return asker.question?.outcome;
  }

  #send(question: Question): void {
    question.sent = { line: this.#line, at: Date.now() };
    if (question.frame.id !== HELLO) this.#questions.push(question);
    this.sendData(question.frame);
  }

  /** No answer will come any more. */
  #giveUp(isLost: (sent: NonNullable<Question['sent']>) => boolean): void {
    const lost = this.#questions.filter(({ sent }) => sent && isLost(sent));
    this.#questions = this.#questions.filter((question) => !lost.includes(question));
    for (const { settle } of lost) settle('lost');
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
    // Whoever hears of it may ask something at once.
    const open = this.#underWay;
    sendNotification(notice, message);
    const isRanking = isYamenRanking(id, message);
    if (isRanking) this.#answer({ code: Code.SUCCESS, desc: null, action: Action.GET_YAMEN_RANKING_LIST });
    if (id === Response.GAME) this.#giveUp(({ line }) => line !== this.#line);
    if (id === Response.HELLO) this.#giveUp(({ at }) => Date.now() - at > patience);
    if (id === Response.HELLO) return;
    // A ranking that is sent twice would be asked for again each time, for ever.
    const isAnswer = (open.length || isRanking) && id !== Response.GAME;
    this.#answered = isAnswer ? [...new Set([...this.#answered, ...open])] : [];
    this.#tellSoon();
  }

  #isTelling = false;
  /** Once for all that comes together. */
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
    const question = this.#questionOf(status);
    if (question) noteRequest(status, question.request);
    const notice = noticeOf(status.action ?? 0);
    if (notice) sendNotification(notice, status);
    this.#answer(status);
  }

  #questionOf({ action }: Status): Question | undefined {
    return this.#questions.find(({ frame }) => frame.id === action);
  }

  #answer(status: Status): void {
    const question = this.#questionOf(status);
    if (!question) return;
    this.#questions = this.#questions.filter((each) => each !== question);
    question.answeredAt = Date.now();
    this.#latest = [question, ...this.#latest.filter(({ answeredAt }) => question.answeredAt - answeredAt < rightBehind)];
    question.settle(status);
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

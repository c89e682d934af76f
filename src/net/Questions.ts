import type { Frame } from '../../content/proto/frame.ts';
import { Action, type Status } from '../../content/proto/messages.ts';
import type { PushId } from '../../content/proto/numbers.ts';
import { say, succeeded } from '../app/answers.ts';
import { isRenewing } from '../app/waiting.ts';
import { timer } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { GameCommand } from './GameCommand.ts';
import { NetCommand } from './NetCommand.ts';
import type { SocketRequest } from './requests.ts';
import { results, statusless } from './results.ts';

/** A request's own answer, or why there is none: the connection was lost, or the player has left the server. */
export type Outcome = Status | 'lost' | 'left';

/** The button or page on whose behalf a request is sent. */
export interface Asker {
  /**
   * Whether the player is still on the page where he tapped. If not, a request that waits for a connection isn't sent any more.
   */
  readonly isThere: () => boolean;
  /** A repeated request is sent again, instead of sharing the answer to the first one. */
  readonly wantsMore?: boolean;
}

/** The only requests that the server accepts before the login. */
const atTheDoor: readonly number[] = [Action.GET_RAND_USER_NAME, Action.LOGIN, Action.CREATE_ROLE];

/** If an answer takes longer, the client checks whether the connection still lives. In milliseconds. */
const doubtMs = 3000;
/**
 * A request from a tap that waits longer for a connection isn't sent any more: by then the player may not want it. In
 * milliseconds.
 */
const meantMs = 10_000;
/** A request counts as lost if it has no answer after this time although the server says hello. In milliseconds. */
const forgottenMs = 10_000;
/** How long a status waits for the result of its request, which a weak line may delay. In milliseconds. */
const resultMs = 3000;

type State =
  /** Waits for a connection on which the player is logged in. */
  | 'waiting'
  | 'sent'
  /** Its status says that it succeeded, but its result isn't here yet. */
  | 'halfway'
  /** The connection was lost before the answer: only the next login's record shows whether the request was done. */
  | 'doubtful'
  /** Answered, and nothing has changed since. A page that is renewed needn't ask again. */
  | 'answered';

export class Question {
  readonly request: SocketRequest;
  readonly frame: Frame;
  /** `undefined` for requests that the game sends by itself. */
  asker: Asker | undefined;
  /** The time since the request was made for the last time or, once it is sent, since then. */
  age = timer.stopwatch();
  state: State = 'waiting';
  /** Any one of these pushes is the request's result. Most requests have none. */
  readonly brings: readonly PushId[];
  /** Whether only the status is still to come, because the result is there or the request has none. */
  isWhole = false;
  /** Passes on the status, which may have to wait for the result. */
  tell: (() => void) | undefined;
  readonly outcome: Promise<Outcome>;
  settle!: (outcome: Outcome) => void;

  constructor(request: SocketRequest, frame: Frame) {
    this.request = request;
    this.frame = frame;
    this.brings = results[request.id] ?? [];
    this.outcome = new Promise((settle) => (this.settle = settle));
  }

  isSame({ id, params }: Frame): boolean {
    return this.frame.id === id && String(this.frame.params) === String(params);
  }
  /** Whether the request has waited too long to be sent, or the player has left the page where he tapped. */
  get isStale(): boolean {
    return this.state === 'waiting' && !!this.asker && (this.age() >= meantMs || !this.asker.isThere());
  }
}

type Test = (question: Question) => boolean;

/** The requests to the server that are waiting, sent or just answered, in the order in which they were made. */
export class Questions {
  #all: Question[] = [];
  /** Whether the features have the record of a login over the present connection. Before that only `atTheDoor` may be sent. */
  #isIn = false;
  readonly #isConnected: () => boolean;
  readonly #send: (frame: Frame) => void;

  constructor(isConnected: () => boolean, send: (frame: Frame) => void) {
    this.#isConnected = isConnected;
    this.#send = send;
  }

  /**
   * Adds a request and sends it as soon as that is possible. If the player repeats a request that is still open, both askers
   * share its answer, unless `wantsMore` is set. If a page that is renewed asks for something that was just answered, nothing is
   * sent.
   */
  ask(request: SocketRequest, frame: Frame, asker: Asker | undefined): Question | undefined {
    const all = this.#all.filter((each) => each.isSame(frame));
    if (isRenewing() && all.some(({ state }) => state === 'answered')) return undefined;
    const same = all.find(({ state }) => (asker ? !asker.wantsMore && state !== 'answered' : state === 'waiting'));
    // A newer login, or a role with another name, takes the place of one that still waits.
    if (!same && atTheDoor.includes(frame.id))
      this.#settle('left', (each) => each.state === 'waiting' && each.frame.id === frame.id);
    const question = same ?? new Question(request, frame);
    if (!same) this.#all.push(question);
    question.asker = asker ?? question.asker;
    this.#sendWaiting(question);
    if (question.state === 'waiting') question.age = timer.stopwatch();
    this.#watch();
    return question;
  }

  /**
   * The connection is lost. If that leaves a tap in doubt, the player is told at once, and again when he can see whether it was
   * done.
   */
  breakOff(): void {
    this.#isIn = false;
    // `GameProxy` repeats these when it connects again.
    this.#settle('lost', ({ state, frame }) => state === 'sent' && atTheDoor.includes(frame.id));
    const cut = this.#all.filter(({ state }) => state === 'sent' || state === 'halfway');
    // Requests that the game makes by itself cost the player nothing, so they are sent again.
    for (const question of cut) question.state = question.asker ? 'doubtful' : 'waiting';
    if (cut.some(({ asker }) => asker)) this.#tellLoss();
  }

  /** Another connection has opened. */
  begin(): void {
    this.breakOff();
    this.#sendWaiting();
  }

  /**
   * A login's record has come: requests whose answer was cut off are given up. This happens before the features get the record,
   * because `#lose` would also drop the requests that they make then.
   */
  giveUp(): void {
    this.#lose(({ state }) => state === 'doubtful');
  }
  /** The features have the login's record, so waiting requests can be sent. */
  enter(): void {
    this.#isIn = true;
    this.#lose(({ isStale }) => isStale);
    this.#sendWaiting();
  }

  /** The server has said hello. */
  hear(): void {
    const isForgotten: Test = ({ state, age }) => state === 'sent' && age() >= forgottenMs;
    // A server may send no status for these. Their results show everything, so the player isn't told of a loss.
    this.#settle('lost', (each) => isForgotten(each) && statusless.includes(each.frame.id));
    // Only a login over a new connection tells whether the player's role was created.
    if (this.#all.some((each) => isForgotten(each) && each.frame.id === Action.CREATE_ROLE))
      sendNotification(NetCommand.ONCLOSE_MSG_SOCKET);
    this.#lose(isForgotten);
  }

  /**
   * The player leaves the server. His open requests are dropped, so that they can't be sent for, and paid by, the next player.
   */
  leave(): void {
    this.#isIn = this.#hasLost = false;
    this.#settle('left', () => true);
  }

  /**
   * Settles the request that a status answers. `announce` tells everybody else first, also of a status that fits no request. A
   * status that comes before its result waits for it.
   */
  answer(status: Status, announce?: (question?: Question) => void): void {
    const question = this.#all.find(({ state, frame }) => state === 'sent' && frame.id === status.action);
    if (!question) return announce?.();
    question.tell = () => {
      announce?.(question);
      question.settle(status);
    };
    question.state = 'halfway';
    if (question.isWhole || !succeeded(status)) return this.#complete(question);
    setTimeout(() => {
      if (question.state === 'halfway') console.error(`Request ${status.action} failed to bring its result`);
      this.#complete(question);
    }, resultMs);
  }
  /**
   * A push has come. It may be the result of a request: of one whose status is here already, or else of one that has no answer
   * yet.
   */
  hearResult(id: PushId): void {
    const isMeant: Test = ({ isWhole, brings }) => !isWhole && brings.includes(id);
    const isIn = (state: State) => this.#all.find((each) => each.state === state && isMeant(each));
    const question = isIn('halfway') ?? isIn('sent');
    if (!question) return;
    question.isWhole = true;
    this.#complete(question);
  }
  #complete(question: Question): void {
    if (question.state !== 'halfway') return;
    question.state = 'answered';
    question.tell?.();
  }
  /** Something has changed since the last answers, so pages that are renewed may ask again. */
  hearNews(): void {
    this.#all = this.#all.filter(({ state }) => state !== 'answered');
  }

  #settle(outcome: Outcome, isMeant: Test): void {
    const settled = this.#all.filter(isMeant);
    this.#all = this.#all.filter((each) => !settled.includes(each));
    for (const question of settled) {
      // The timer that waits for the result finds this state and does nothing.
      question.state = 'answered';
      question.settle(outcome);
    }
  }

  /**
   * A tap was lost, and the player is told when he is logged in again: before that the question whether to try again may be open.
   */
  #hasLost = false;

  /**
   * Gives up lost requests. With a lost tap go all later taps that still wait, because the player believed that the first had
   * worked.
   */
  #lose(isLost: Test): void {
    const first = this.#all.findIndex((each) => each.asker && isLost(each));
    const isBehind = (each: Question, at: number) => first >= 0 && at > first && each.asker && each.state === 'waiting';
    const lost = this.#all.filter((each, at) => isLost(each) || isBehind(each, at));
    this.#hasLost ||= first >= 0;
    if (this.#hasLost && this.#isIn) {
      this.#hasLost = false;
      this.#tellLoss();
    }
    this.#settle('lost', (each) => lost.includes(each));
  }

  #isLossTold = false;
  /** Tells the player only once of requests that were lost together. */
  #tellLoss(): void {
    if (this.#isLossTold) return;
    this.#isLossTold = true;
    setTimeout(() => (this.#isLossTold = false), 1000);
    say('网络曾中断，请查看刚才的操作是否成功');
  }

  #sendWaiting(asked?: Question): void {
    if (!this.#isConnected()) return;
    const due = this.#all.filter(({ state, frame }) => state === 'waiting' && (this.#isIn || atTheDoor.includes(frame.id)));
    // The request to create a role goes last: the login may find that the role exists already.
    const isRole = ({ frame }: Question): number => Number(frame.id === Action.CREATE_ROLE);
    for (const question of due.sort((a, b) => isRole(a) - isRole(b))) {
      if (question !== asked) console.info(` 队列消息 id:${question.frame.id}`);
      question.state = 'sent';
      question.isWhole = !question.brings.length;
      question.age = timer.stopwatch();
      this.#send(question.frame);
    }
  }

  #watching: ReturnType<typeof setInterval> | undefined;
  #sinceGreeting = (): number => Infinity;
  /**
   * Watches open requests. A dead connection reports nothing, so when an answer is late, a hello finds out whether it still
   * lives. Taps that have waited too long for a connection are given up.
   */
  #watch(): void {
    this.#watching ??= setInterval(() => {
      this.#lose(({ isStale }) => isStale);
      if (this.#all.some(({ state, age }) => state === 'sent' && age() >= doubtMs)) this.#greet();
      if (this.#all.some(({ state }) => state !== 'answered')) return;
      clearInterval(this.#watching);
      this.#watching = undefined;
    }, 500);
  }
  #greet(): void {
    if (this.#sinceGreeting() < doubtMs) return;
    this.#sinceGreeting = timer.stopwatch();
    sendNotification(GameCommand.REQ_HELLO);
  }
}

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

/** Whoever has tapped. */
export interface Asker {
  /** Whether he still stands where he did: what waits for a line is sent only then, and only soon. */
  readonly isThere: () => boolean;
  /** The same again is another question, and not the first one's answer. */
  readonly wantsMore?: boolean;
}

/** Whatever else is asked before the login would be refused. */
const atTheDoor: readonly number[] = [Action.GET_RAND_USER_NAME, Action.LOGIN, Action.CREATE_ROLE];

/** An answer that takes longer makes doubt whether the line still lives, in milliseconds. */
const doubtMs = 3000;
/** So long a tap is meant: what waits longer for a line isn't sent any more. */
const meantMs = 10_000;
/** A request without an answer for so long gets none any more if the server still says hello. */
const forgottenMs = 10_000;
/** So long a status waits for the result of its request, which a weak line may hold up. */
const resultMs = 3000;

type State =
  /** For a line on which the player is in. */
  | 'waiting'
  | 'sent'
  /** Its status says that it succeeded, but its result isn't here yet. */
  | 'halfway'
  /** Its line has died before the answer: only the next login's record shows whether it was done. */
  | 'doubtful'
  /** And nothing new has come since. */
  | 'answered';

export class Question {
  readonly request: SocketRequest;
  readonly frame: Frame;
  /** None for what the game asks by itself. */
  asker: Asker | undefined;
  /** Since it was asked last, or sent. */
  age = timer.stopwatch();
  state: State = 'waiting';
  /** The pushes of which one is its result; most requests have none. */
  readonly brings: readonly PushId[];
  /** Nothing is to come but its status. */
  isWhole = false;
  /** Hands on the status that waits for the result. */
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
  /** Nobody means it any more: it was tapped too long ago, or elsewhere. */
  get isStale(): boolean {
    return this.state === 'waiting' && !!this.asker && (this.age() >= meantMs || !this.asker.isThere());
  }
}

type Test = (question: Question) => boolean;

/** All that is being asked of the server, in that order. */
export class Questions {
  #all: Question[] = [];
  /** The login's record has come over the present line. */
  #isIn = false;
  readonly #isConnected: () => boolean;
  readonly #send: (frame: Frame) => void;

  constructor(isConnected: () => boolean, send: (frame: Frame) => void) {
    this.#isConnected = isConnected;
    this.#send = send;
  }

  /**
   * The same is never under way twice: whoever asks it again shares the first one's answer, unless he wants more of what it brings.
   * Nothing becomes of what a page asks when it is renewed and knows already.
   */
  ask(request: SocketRequest, frame: Frame, asker: Asker | undefined): Question | undefined {
    const all = this.#all.filter((each) => each.isSame(frame));
    if (isRenewing() && all.some(({ state }) => state === 'answered')) return undefined;
    const same = all.find(({ state }) => (asker ? !asker.wantsMore && state !== 'answered' : state === 'waiting'));
    // A newer login, or another name for the role.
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

  /** The connection is lost. Whoever has tapped hears of it at once, and again when he can see what has become of it. */
  breakOff(): void {
    this.#isIn = false;
    // Whoever connects anew sees to them.
    this.#settle('lost', ({ state, frame }) => state === 'sent' && atTheDoor.includes(frame.id));
    const cut = this.#all.filter(({ state }) => state === 'sent' || state === 'halfway');
    // What the game asks by itself costs nothing: it is asked again.
    for (const question of cut) question.state = question.asker ? 'doubtful' : 'waiting';
    if (cut.some(({ asker }) => asker)) this.#tellLoss();
  }

  /** Another connection has opened. */
  begin(): void {
    this.breakOff();
    this.#sendWaiting();
  }

  /** The login's record has come, and isn't handed out yet: what is asked then is asked for its sake. */
  giveUp(): void {
    this.#lose(({ state }) => state === 'doubtful');
  }
  /** The pages have the record. */
  enter(): void {
    this.#isIn = true;
    this.#lose(({ isStale }) => isStale);
    this.#sendWaiting();
  }

  /** The server has said hello. */
  hear(): void {
    const isForgotten: Test = ({ state, age }) => state === 'sent' && age() >= forgottenMs;
    // These owe no status: their records tell everything, and nobody is told of a loss.
    this.#settle('lost', (each) => isForgotten(each) && statusless.includes(each.frame.id));
    // Whether his role was made the player hears only from the next connection.
    if (this.#all.some((each) => isForgotten(each) && each.frame.id === Action.CREATE_ROLE))
      sendNotification(NetCommand.ONCLOSE_MSG_SOCKET);
    this.#lose(isForgotten);
  }

  /** The player leaves the server: what he has asked was meant for him, and nobody else may pay for it. */
  leave(): void {
    this.#isIn = this.#hasLost = false;
    this.#settle('left', () => true);
  }

  /**
   * Settles the question that a status answers, or one that has none. `announce` tells everybody else before. A status that comes before
   * its result waits for it.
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
  /** A push has come: it may be the result of a request, first of one whose status was quicker. */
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
  /** Something has come that no answer knew. */
  hearNews(): void {
    this.#all = this.#all.filter(({ state }) => state !== 'answered');
  }

  #settle(outcome: Outcome, isMeant: Test): void {
    const settled = this.#all.filter(isMeant);
    this.#all = this.#all.filter((each) => !settled.includes(each));
    for (const question of settled) {
      // No result that was still to come says anything of it any more.
      question.state = 'answered';
      question.settle(outcome);
    }
  }

  /** Without a line the player may be looking at the question whether to try again: he hears of his loss when he is back. */
  #hasLost = false;

  /** A lost tap takes along those that wait behind it: they were made in the belief that it had worked. */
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
  /** Once for all that got lost with a connection. */
  #tellLoss(): void {
    if (this.#isLossTold) return;
    this.#isLossTold = true;
    setTimeout(() => (this.#isLossTold = false), 1000);
    say('网络曾中断，请查看刚才的操作是否成功');
  }

  #sendWaiting(asked?: Question): void {
    if (!this.#isConnected()) return;
    const due = this.#all.filter(({ state, frame }) => state === 'waiting' && (this.#isIn || atTheDoor.includes(frame.id)));
    // The login may find the role that he is still waiting for.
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
  /** A line that has died says nothing: whatever waits for an answer must find it out. What waits for a line isn't wanted for ever. */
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

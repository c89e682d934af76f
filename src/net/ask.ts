import type { Status } from '../../content/proto/messages.ts';
import { busyUntilAnswered, lockForRequest, stayingAt, unseenMs } from '../app/waiting.ts';
import { type Box, doubleTapMs } from '../kit/index.ts';
import { type BodyArgs, type Notice, retrieveProxy, sendNotification } from '../mvc/index.ts';
import { GameCommand } from './GameCommand.ts';
import { NetProxy } from './NetProxy.ts';
import type { Outcome } from './Questions.ts';
import { request, type SocketRequest } from './requests.ts';

type Askers = Box | readonly Box[];

/** A promise that never settles, so that the code after an `await` doesn't run. A stopped tween does the same. */
const nothing = new Promise<never>(() => {});

const rest = (ms: number): Promise<unknown> => new Promise((resolve) => setTimeout(resolve, ms));

interface Manner {
  /** How long the askers take no taps at least, in milliseconds. Unless it is 0, they also wait until the answer can be seen. */
  readonly restMs: number;
  readonly coversAll?: true;
  readonly wantsMore?: true;
}

const asking =
  ({ restMs, coversAll, wantsMore }: Manner) =>
  async <Body>(askers: Askers, what: Notice<Body>, ...body: BodyArgs<NoInfer<Body>>): Promise<Status> => {
    const nodes = [askers].flat();
    const isThere = stayingAt(nodes[0]!);
    const coming = retrieveProxy(NetProxy).answerTo(() => sendNotification(what, ...body), { wantsMore: !!wantsMore, isThere });
    if (!coming) return nothing;
    const settled = Promise.all([rest(restMs), coming.then(() => restMs && rest(unseenMs))]);
    for (const node of nodes) lockForRequest(node, settled);
    if (coversAll) busyUntilAnswered(coming);
    const outcome = await coming;
    if (typeof outcome === 'object' && isThere()) return outcome;
    // The caller doesn't go on, so the open pages are renewed instead: they may have changed, or held something back for the
    // answer.
    void settled.then(() => sendNotification(GameCommand.RECORD_MOVED));
    return nothing;
  };

/**
 * Sends a notice that makes a request, on behalf of a button, and returns the server's answer:
 * `const status = await ask(this.btn, MailCommand.GET_ATTACHMENT, id)`. The code after this line runs only if the player is still
 * on the page. The button takes no taps until the answer can be seen. Of several nodes all are locked, and the first one counts as
 * the asker.
 */
export const ask = asking({ restMs: doubleTapMs });

/** Like `ask`, for a button that players tap fast: it takes taps again as soon as the answer has come. */
export const askFast = asking({ restMs: 0 });

/**
 * Like `ask`, for requests that the player may repeat before the last answer has come, because the record tells their price and
 * how many are left. To keep the button free, pass the node that will show the gain. `requestsOf` returns how many answers that
 * node waits for.
 */
export const askMore = asking({ restMs: 0, wantsMore: true });

/** Like `ask`, where the player can do nothing but wait: the busy overlay covers everything. */
export const askBusy = asking({ restMs: doubleTapMs, coversAll: true });

/**
 * Makes a request that belongs to no button. It is sent even if the player has changed the page, and he is told if it gets lost.
 */
export const insist = (body: SocketRequest): Promise<Outcome> | undefined =>
  retrieveProxy(NetProxy).answerTo(() => request(body), { isThere: () => true, wantsMore: true });

/** Like `insist`, where the player can do nothing but wait. */
export function insistBusy(body: SocketRequest): Promise<Outcome> | undefined {
  const coming = insist(body);
  if (coming) busyUntilAnswered(coming);
  return coming;
}

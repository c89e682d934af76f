import type { Status } from '../../content/proto/messages.ts';
import { busyUntilAnswered, lockForRequest, stayingAt, unseenMs } from '../app/waiting.ts';
import { type Box, doubleTapMs } from '../kit/index.ts';
import { type BodyArgs, type Notice, retrieveProxy, sendNotification } from '../mvc/index.ts';
import { GameCommand } from './GameCommand.ts';
import { NetProxy } from './NetProxy.ts';
import type { Outcome } from './Questions.ts';
import { request, type SocketRequest } from './requests.ts';

type Askers = Box | readonly Box[];

/** Never settles, as a tween that was stopped: whoever awaits it is gone. */
const nothing = new Promise<never>(() => {});

const rest = (ms: number): Promise<unknown> => new Promise((resolve) => setTimeout(resolve, ms));

interface Manner {
  /** So long the askers stay deaf at least; unless it is 0, also until the answer can be seen. */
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
    // Nobody goes on from here: pages show what has changed, and let go of what they held back for the answer.
    void settled.then(() => sendNotification(GameCommand.RECORD_MOVED));
    return nothing;
  };

/**
 * Sends a request's notice on behalf of a button, which takes no taps until the answer can be seen, and hands that over:
 * `const status = await ask(this.btn, MailCommand.GET_ATTACHMENT, id)`. What follows runs only if the player is still on the page.
 * Several nodes may be locked; the first one asks.
 */
export const ask = asking({ restMs: doubleTapMs });

/** The same for a button that is there to be tapped fast: it is free again with the answer. */
export const askFast = asking({ restMs: 0 });

/**
 * For what may be asked again before the last answer is there, since the record tells what it costs and how often it can be had. The
 * button stays free: what will show the gain asks on its behalf, and `requestsOf` tells how many answers that waits for.
 */
export const askMore = asking({ restMs: 0, wantsMore: true });

/** For where the player can do nothing but wait: the busy overlay covers everything. */
export const askBusy = asking({ restMs: doubleTapMs, coversAll: true });

/** For what no button asks: the player means it wherever he is, and hears if it got lost. */
export const insist = (body: SocketRequest): Promise<Outcome> | undefined =>
  retrieveProxy(NetProxy).answerTo(() => request(body), { isThere: () => true, wantsMore: true });

/** The same where he can do nothing but wait. */
export function insistBusy(body: SocketRequest): Promise<Outcome> | undefined {
  const coming = insist(body);
  if (coming) busyUntilAnswered(coming);
  return coming;
}

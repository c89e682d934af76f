import { Action, Code } from '../../content/proto/messages.ts';
import type { RequestId } from '../../content/proto/numbers.ts';
import { HOUR } from '../calendar.ts';
import { refuse } from '../Refusal.ts';
import { changeTries, type Pace, type Tries, triesNow } from '../tries.ts';

/**
 * Limits for requests whose results others see or the world keeps for ever: so many at once, then one more every so many seconds.
 */
const rations: { readonly [Id in RequestId]?: Pace } = {
  [Action.CREATE_ROLE]: { limit: 20, every: HOUR },
  [Action.SEND_SENTENCE]: { limit: 12, every: 4 },
};

/** All clients from one address, who share its limits. They may be a family behind a router, or one person with a script. */
export class Guests {
  connections = 0;
  /** Network connections of any kind, also those that fetch files. */
  lines = 0;
  readonly #tries: { [Id in RequestId]?: Tries } = {};

  /** Calls `grant`, unless these clients together have used up the request's limit. Requests that `grant` refuses don't count. */
  ration<Answer>(id: RequestId, now: number, grant: () => Answer): Answer {
    const pace = rations[id];
    if (!pace) return grant();
    const tries = (this.#tries[id] ??= { left: pace.limit, since: now });
    if (!triesNow(tries, pace, now).left) refuse(Code.REACH_LIMIT);
    const answer = grant();
    changeTries(tries, pace, now, -1);
    return answer;
  }
}

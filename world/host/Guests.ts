import { Action, Code } from '../../content/proto/messages.ts';
import type { RequestId } from '../../content/proto/numbers.ts';
import { HOUR } from '../calendar.ts';
import { refuse } from '../Refusal.ts';
import { changeTries, type Pace, type Tries, triesNow } from '../tries.ts';

/** What everybody else sees or the world keeps for good: so often at once, and once more after so many seconds. */
const rations: { readonly [Id in RequestId]?: Pace } = {
  [Action.CREATE_ROLE]: { limit: 20, every: HOUR },
  [Action.SEND_SENTENCE]: { limit: 12, every: 4 },
};

/** All who come from one address. It may be a family behind its router, or one of them with a script and forty names. */
export class Guests {
  connections = 0;
  /** Of any kind, also for files. */
  lines = 0;
  readonly #tries: { [Id in RequestId]?: Tries } = {};

  /** Grants a request, unless they have used up what they may ask for together. What is refused anyway costs them nothing. */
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

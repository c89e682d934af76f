import { Code } from '../content/proto/messages.ts';
import { Moment } from './records.ts';
import { refuse } from './Refusal.ts';

/** Tries that come back one by one: how many were left at a moment, or at the last return. */
export interface Tries {
  left: number;
  since: number;
}

export interface Pace {
  readonly limit: number;
  /** Seconds until the next try comes back. */
  readonly every: number;
}

/** The tries that are there now. More than the limit may be there, but none comes back then. */
export function triesNow(tries: Tries, { limit, every }: Pace, now: number): Tries {
  // The clock was wrong, and has been set back: nobody has to wait until it is there again.
  if (tries.since > now) tries.since = now;
  const { left, since } = tries;
  if (left >= limit) return { left, since: now };
  const back = Math.floor((now - since) / every);
  return left + back >= limit ? { left: limit, since: now } : { left: left + back, since: since + back * every };
}

/** Adds tries, or takes some away. */
export function changeTries(tries: Tries, pace: Pace, now: number, by: number): void {
  const { left, since } = triesNow(tries, pace, now);
  Object.assign(tries, { left: left + by, since });
}

/** Brings all tries back. Where none is missing, what was paid for it would be wasted. */
export function restoreTries(tries: Tries, pace: Pace, now: number): void {
  if (triesNow(tries, pace, now).left >= pace.limit) refuse(Code.INVALID_ITEM_USE);
  Object.assign(tries, { left: pace.limit, since: now });
}

/** When the next try is back; 0 when all are there. */
export const nextTry = (tries: Tries, { limit, every }: Pace): Moment | number =>
  tries.left < limit ? new Moment(tries.since + every) : 0;

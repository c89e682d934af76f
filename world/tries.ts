import { Code } from '../content/proto/messages.ts';
import { Moment } from './records.ts';
import { refuse } from './Refusal.ts';

/** Tries that come back one by one. `left` is their number at the time `since`, when they last changed. */
export interface Tries {
  left: number;
  since: number;
}

export interface Pace {
  readonly limit: number;
  /** Seconds until the next try comes back. */
  readonly every: number;
}

/** The tries that are left now. Items can bring more than the limit; then none come back. */
export function triesNow(tries: Tries, { limit, every }: Pace, now: number): Tries {
  // If the clock was wrong and has been set back, the player doesn't have to wait until it shows that time again.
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

/** Brings all tries back. Refuses if none is missing, because the item that does this would be wasted. */
export function restoreTries(tries: Tries, pace: Pace, now: number): void {
  if (triesNow(tries, pace, now).left >= pace.limit) refuse(Code.INVALID_ITEM_USE);
  Object.assign(tries, { left: pace.limit, since: now });
}

/** When the next try is back; 0 when all are there. */
export const nextTry = (tries: Tries, { limit, every }: Pace): Moment | number =>
  tries.left < limit ? new Moment(tries.since + every) : 0;

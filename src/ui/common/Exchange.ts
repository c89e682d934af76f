import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { Box } from '../../kit/index.ts';
import { middleOf, type Reward, riseRewards, type Spot } from './rewards.ts';

interface Deal {
  readonly gain: Reward;
  /** Texts, each with whether it holds. The first that does is said, and nothing is sent. */
  readonly refusals: Readonly<Record<string, boolean>>;
  /** Asks for the good: `() => ask(this.list, UnionCommand.UNION_BUY_UNION_STORE_GOOD_REQ, { goodID })`. */
  readonly send: () => Promise<Status>;
  /** What refusals of the server are told as. */
  readonly reasons?: Readonly<Record<number, string>>;
  readonly failure?: string;
  /** Where the gain rises, if not in the middle of the view. */
  readonly from?: Spot;
  readonly iconWidth?: number;
}

/** Buys a good over a shop's counter: lets the gain rise, or says why there is none. Tells whether it was bought. */
export async function exchange(
  view: Box,
  { gain, refusals, send, reasons, failure = '兑换失败', from, iconWidth }: Deal,
): Promise<boolean> {
  const refusal = Object.keys(refusals).find((text) => refusals[text]);
  if (refusal) {
    toast(refusal, view);
    return false;
  }
  const status = await send();
  if (succeeded(status)) void riseRewards([gain], from ?? middleOf(view), iconWidth);
  else toastFailure(failure, status, view, reasons);
  return succeeded(status);
}

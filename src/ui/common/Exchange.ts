import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { Box } from '../../kit/index.ts';
import { middleOf, type Reward, riseRewards, type Spot } from './rewards.ts';

interface Deal {
  readonly gain: Reward;
  /** Reasons not to buy, with whether each applies. The first that does is shown, and nothing is sent. */
  readonly refusals: Readonly<Record<string, boolean>>;
  /** Asks for the good: `() => ask(this.list, UnionCommand.UNION_BUY_UNION_STORE_GOOD_REQ, { goodID })`. */
  readonly send: () => Promise<Status>;
  /** The texts for refusals of the server, by code. */
  readonly reasons?: Readonly<Record<number, string>>;
  readonly failure?: string;
  /** The spot where the reward rises, if it isn't the middle of the view. */
  readonly from?: Spot;
  readonly iconWidth?: number;
}

/** Buys a good in an exchange shop, and shows the reward or the reason for a refusal. Returns whether it was bought. */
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

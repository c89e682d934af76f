import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { lockUntil } from '../../app/waiting.ts';
import { Box } from '../../kit/index.ts';
import type { Notice } from '../../mvc/index.ts';
import { middleOf, type Reward, riseRewards, type Spot } from './rewards.ts';

interface Purchase {
  readonly gain: Reward;
  /** Texts, each with whether it holds. The first that does is said, and nothing is sent. */
  readonly refusals: Readonly<Record<string, boolean>>;
  readonly send: () => void;
  /** Where the gain rises, if not in the middle of the view. */
  readonly from?: Spot;
  readonly iconWidth?: number;
}

/** The counter of a shop. An answer doesn't name its purchase, so it serves one at a time. */
export class Exchange {
  readonly #view: Box;
  readonly #answer: Notice<Status>;
  /** No part of the view: opening that anew must not let a second purchase overtake the first. */
  readonly #gate = new Box();
  #purchase: Purchase | undefined;

  constructor(view: Box, answer: Notice<Status>) {
    this.#view = view;
    this.#answer = answer;
  }

  buy(purchase: Purchase): void {
    if (this.#gate.locked) return;
    const refusal = Object.keys(purchase.refusals).find((text) => purchase.refusals[text]);
    if (refusal) return toast(refusal, this.#view);
    this.#purchase = purchase;
    lockUntil(this.#gate, this.#answer);
    purchase.send();
  }

  /** Says why the server has refused, or lets the gain rise and returns it. */
  answered(status: Status, reasons?: Readonly<Record<number, string>>, failure = '兑换失败'): Reward | undefined {
    const purchase = this.#purchase;
    this.#purchase = undefined;
    if (!purchase) return undefined;
    if (succeeded(status)) void riseRewards([purchase.gain], purchase.from ?? middleOf(this.#view), purchase.iconWidth);
    else toastFailure(failure, status, this.#view, reasons);
    return succeeded(status) ? purchase.gain : undefined;
  }
}

interface Deal extends Omit<Purchase, 'send'> {
  /** Asks for the good: `() => ask(this.list, UnionCommand.UNION_BUY_UNION_STORE_GOOD_REQ, { goodID })`. */
  readonly send: () => Promise<Status>;
  /** What refusals of the server are told as. */
  readonly reasons?: Readonly<Record<number, string>>;
  readonly failure?: string;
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

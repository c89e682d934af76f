import type { Status } from '../../../content/proto/messages.ts';
import { readResults } from '../../app/answers.ts';
import { formatDigitalFix } from '../../app/format.ts';
import type { SpecialToast } from '../../app/toast.ts';
import { getToastPropItem } from './PropItem.ts';

export interface Reward {
  readonly id: number | null;
  readonly count: number | null;
}

/** What an answer says the player has got. */
export const rewardsOf = (status: Status): readonly Reward[] =>
  readResults<{ readonly id: number; readonly c: number }>(status).map(({ id, c }) => ({ id, count: c }));

/** The rows by which rewards rise from where they were claimed. */
export const rewardRows = (rewards: readonly Reward[]): Required<Pick<SpecialToast, 'text' | 'icons'>> => ({
  text: rewards.map(({ count }) => `+${formatDigitalFix(count ?? 0)}`),
  icons: rewards.map(({ id }) => getToastPropItem(id)),
});

import type { Status } from '../../../content/proto/messages.ts';
import { readResults } from '../../app/answers.ts';
import type { SpecialToast } from '../../app/toast.ts';
import { getToastPropItem } from './PropItem.ts';

type Rows = Required<Pick<SpecialToast, 'text' | 'icons'>>;

/** So much of an item, or of a value that has an item's number, as answers tell it. */
export interface Gain {
  readonly id: number;
  readonly c: number;
}

/** The rows in which gains rise. */
export const gainRows = (gains: readonly Gain[]): Rows => ({
  text: gains.map(({ c }) => `+${c}`),
  icons: gains.map(({ id }) => getToastPropItem(id)),
});

export interface Reward {
  readonly id: number | null;
  readonly count: number | null;
}

/** What an answer says the player has got. */
export const rewardsOf = (status: Status): readonly Reward[] => readResults<Gain>(status).map(({ id, c }) => ({ id, count: c }));

/** The rows by which rewards rise from where they were claimed. */
export const rewardRows = (rewards: readonly Reward[]): Rows =>
  gainRows(rewards.map(({ id, count }) => ({ id: id ?? 0, c: count ?? 0 })));

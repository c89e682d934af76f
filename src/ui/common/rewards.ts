import type { Gain } from '../../../content/proto/answers.ts';
import type { Status } from '../../../content/proto/messages.ts';
import { readResults } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { sIconWidth, type SpecialToast } from '../../app/toast.ts';
import type { Box } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { getToastPropItem, PropItem } from './PropItem.ts';

type Rows = Required<Pick<SpecialToast, 'text' | 'icons'>>;

export type { Gain };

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

/** Where rows rise: in a page, with which they go, or else on the screen. */
export type Spot = Pick<SpecialToast, 'x' | 'y' | 'root'>;

export const middleOf = (root: Box): Spot => ({ x: root.width / 2, y: root.height / 2, root });

/** Settles when the first of them has gone. */
export function riseRewards(rewards: readonly Reward[], from: Spot, iconWidth = sIconWidth): Promise<void> {
  const rows = rewardRows(rewards);
  for (const icon of rows.icons as PropItem[]) icon.itemWidth = iconWidth;
  return new Promise((fun) => sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...from, ...rows, fun }));
}

/** A claim has succeeded: the stamp takes the place of its button, and when it has come down the rewards rise. */
export async function stampClaim(button: Box, stamp: Box, rewards: readonly Reward[], from: Spot): Promise<void> {
  button.visible = false;
  stamp.visible = true;
  await StateTween(stamp);
  await riseRewards(rewards, from);
}

/** Fills a row with icons as high as itself, which tell of their items at a tap. */
export function showItems(row: Box, items: readonly Reward[], glow = false): void {
  for (const old of row.children) old.dispose();
  for (const { id, count } of items) {
    const icon = row.add(new PropItem(id, count, { click: true, light: glow }));
    icon.itemHeight = row.height;
  }
}

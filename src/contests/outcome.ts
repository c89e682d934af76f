import type { Box } from '../kit/index.ts';
import type { ExpeditionResultPageUI } from '../layouts/contests/ExpeditionResultPageUI.ts';
import { PropItem } from '../ui/common/PropItem.ts';
import type { Reward } from '../ui/common/rewards.ts';

export const gridGap = 30;
const inRow = 4;

/** Shows the band of a success or that of a defeat. */
export function showOutcome(page: ExpeditionResultPageUI, isWon: boolean, wonSkin: string, sparkles: boolean): void {
  page.resultBox.visible = isWon;
  page.failBox.visible = !isWon;
  if (isWon) page.title.show(wonSkin, sparkles);
  else page.failTitle.show('text_level_fail_png');
}

/** The length of so many cells side by side, with the gaps between them. */
export const spanOf = (cells: number, size: number): number => Math.max(0, cells * (size + gridGap) - gridGap);

/** Fills a box with rows of icons, and makes it as large as they are. */
export function showGrid(grid: Box, rewards: readonly Reward[]): void {
  const { sWidth: size } = PropItem;
  for (const old of grid.children) old.dispose();
  for (const [i, { id, count }] of rewards.entries()) {
    const place = { x: (i % inRow) * (size + gridGap), y: Math.floor(i / inRow) * (size + gridGap) };
    grid.add(new PropItem(id, count), place).itemWidth = size;
  }
  grid.set({ width: spanOf(Math.min(rewards.length, inRow), size), height: spanOf(Math.ceil(rewards.length / inRow), size) });
}

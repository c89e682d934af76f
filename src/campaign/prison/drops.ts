import { PropId } from '../../app/constants.ts';
import { BezierTween, type Box, pause } from '../../kit/index.ts';
import { getToastPropItem } from '../../ui/common/PropItem.ts';
import type { Reward } from '../../ui/common/rewards.ts';

const heaps: readonly (number | null)[] = [PropId.gold, PropId.coin, PropId.soldier, PropId.grain];
const [flightMs, lieMs] = [500, 500];

/** Lets rewards burst out of a prisoner and fall to the floor. Gold, silver, soldiers and grain come in several pieces. */
export function createDrops(page: Box, from: Box, floor: number, rewards: readonly Reward[]): void {
  for (const { id, count } of rewards) {
    let more = 0;
    // Each further piece is less likely than the one before.
    if (heaps.includes(id) && (count ?? 0) > 1) while (more < 2 + Math.ceil(5 * Math.random())) more++;
    for (let piece = 0; piece <= more; piece++) void createDrop(page, from, floor, id);
  }
}

async function createDrop(page: Box, from: Box, floor: number, id: number | null): Promise<void> {
  const middle = from.toStage(from.width / 2, from.height / 2);
  const start = page.toLocal(middle.x, middle.y);
  const icon = page.add(getToastPropItem(id), { ...start, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
  const side = Math.random() > 0.5 ? -1 : 1;
  const via = { x: start.x + side * (50 + 250 * Math.random()), y: start.y - 200 - 250 * Math.random() };
  await new BezierTween(icon, via, { x: via.x + side * 200 * Math.random(), y: floor }).show(flightMs);
  await pause(icon, lieMs);
  icon.dispose();
}

import type { AwardFlight } from '../../app/SceneCommand.ts';
import { BezierTween, type Box, stage } from '../../kit/index.ts';
import { getToastPropItem } from '../../ui/common/PropItem.ts';

const flightMs = 800;

/** Lets the picture of an item that the player has got fly into his bag, above whatever page is open. */
export async function flyIntoBag(bag: Box, { id, x, y, fun }: AwardFlight): Promise<void> {
  const icon = stage.add(getToastPropItem(id), { anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
  icon.set({ x: x + icon.width / 2, y: y + icon.height / 2 });
  const end = bag.toStage(bag.width / 2, bag.height / 2);
  const via = { x: x + (x > end.x ? -300 : 300), y: y - 500 };
  await new BezierTween(icon, via, end).show(flightMs, { scale: 0 });
  icon.dispose();
  fun?.();
}

import { GameSize } from '../../app/constants.ts';
import type { Box } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { Spot } from '../../ui/common/rewards.ts';

/** Half the width of a rising gift with its plate. */
const reach = 145;

/** The place from which the gifts of a claim rise: above its button, and clear of the screen's edges. */
export function above({ stageArea: { x, y, width, height } }: Box): Spot {
  return { x: Math.min(Math.max(reach, x + width / 2), GameSize.width - reach), y: y - height };
}

/** Introduces the hero and then the wife whom a gift has brought. */
export function introduce({ heroID, girlID }: { readonly heroID: number | null; readonly girlID: number | null }): void {
  const fun = (): void => {
    if (girlID) sendNotification(GameCommand.UNLOCK_WIVES, girlID);
  };
  if (heroID) sendNotification(GameCommand.UNLOCK_GUEST, { id: heroID, showUnlock: true, fun });
  else fun();
}

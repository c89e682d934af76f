import type { Box } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { Spot } from '../../ui/common/rewards.ts';

/** Gifts rise from above the place where they were claimed. */
export function above({ stageArea: { x, y, width, height } }: Box): Spot {
  return { x: x + width / 2, y: y - height };
}

/** Introduces the hero and then the wife whom a gift has brought. */
export function introduce({ heroID, girlID }: { readonly heroID: number | null; readonly girlID: number | null }): void {
  const fun = (): void => {
    if (girlID) sendNotification(GameCommand.UNLOCK_WIVES, girlID);
  };
  if (heroID) sendNotification(GameCommand.UNLOCK_GUEST, { id: heroID, showUnlock: true, fun });
  else fun();
}

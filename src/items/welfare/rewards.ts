import type { Item } from '../../../content/proto/messages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import type { Box } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { rewardRows } from '../../ui/common/rewards.ts';

/** Fills a row with the icons of a gift. They glow as long as it isn't taken. */
export function showItems(row: Box, items: readonly Item[], isTaken = false): void {
  for (const old of row.children) old.dispose();
  for (const { id, count } of items) {
    const icon = row.add(new PropItem(id, count, true, true, undefined, !isTaken));
    icon.itemHeight = row.height;
    icon.play();
  }
}

/** Stamps what was claimed, and lets it rise from its place. Settles when the first thing has gone. */
export async function celebrate(mark: Box, from: Box, items: readonly Item[]): Promise<void> {
  await StateTween(mark);
  const { x, y, width, height } = from.stageArea;
  const place = { x: x + width / 2, y: y - height };
  await new Promise<void>((fun) => sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...place, ...rewardRows(items), fun }));
}

/** Introduces the hero and the wife whom a gift has brought. */
export function introduce({ heroID, girlID }: { readonly heroID: number | null; readonly girlID: number | null }): void {
  if (heroID) {
    sendNotification(GameCommand.UNLOCK_GUEST_ID, heroID);
    sendNotification(GameCommand.UNLOCK_GUEST, { showUnlock: true });
  }
  if (girlID) {
    sendNotification(GameCommand.UNLOCK_WIVES_ID, girlID);
    sendNotification(GameCommand.UNLOCK_WIVES);
  }
}

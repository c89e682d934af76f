import { toastShortage } from '../../app/answers.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { Box } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { PropCommand } from '../PropCommand.ts';

/** With this many of an item the player is asked how many to use. */
const many = 5;

/** Uses one piece of what the player holds, or lets him choose how many. Two quick taps on the button spend one. */
export function useSome(held: BodyOf<'ITEM_SLIDER_DIALOG'>, button: Box, page: Box): void {
  const { itemID, count, targetID } = held;
  if (count < 1) {
    toastShortage(itemID, page);
  } else if (count < many) {
    void ask(button, PropCommand.PROP_USE_ITEM_REQ, { itemID, count: 1, targetID });
  } else {
    sendNotification(SceneCommand.SHOW_ITEM_SLIDER_DIALOG, held);
  }
}

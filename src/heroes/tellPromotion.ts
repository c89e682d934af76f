import { SceneCommand } from '../app/SceneCommand.ts';
import { retrieveProxy, sendNotification } from '../mvc/index.ts';
import { GuestProxy } from './GuestProxy.ts';

/** Tells of a promotion that the player hasn't heard of yet. */
export function tellPromotion(): void {
  if (retrieveProxy(GuestProxy).promoted) sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_RESULT_DIALOG);
}

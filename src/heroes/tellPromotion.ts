import { SceneCommand } from '../app/SceneCommand.ts';
import { retrieveProxy, sendNotification } from '../mvc/index.ts';
import { GuestProxy } from './GuestProxy.ts';

/** Shows a hero's promotion if the player hasn't seen it yet. Returns whether there was one. */
export function tellPromotion(): boolean {
  const isNews = !!retrieveProxy(GuestProxy).promoted;
  if (isNews) sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_RESULT_DIALOG);
  return isNews;
}

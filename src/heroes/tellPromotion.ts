import { SceneCommand } from '../app/SceneCommand.ts';
import { retrieveProxy, sendNotification } from '../mvc/index.ts';
import { GuestProxy } from './GuestProxy.ts';

/** Tells of a hero's promotion that the player hasn't heard of yet, if there is one. */
export function tellPromotion(): boolean {
  const isNews = !!retrieveProxy(GuestProxy).promoted;
  if (isNews) sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_RESULT_DIALOG);
  return isNews;
}

import { sendNotification } from '../mvc/index.ts';
import type { AppContainer } from './AppContainer.ts';
import { pages } from './pages.ts';
import { isOutdated } from './resources.ts';
import { SceneCommand } from './SceneCommand.ts';
import { qvConcatText } from './text.ts';

/** Offers a new page if the host has moved on since this one was opened: what it still lacks never comes. */
export async function offerUpdate(screens: AppContainer): Promise<boolean> {
  // What is told there already may be the player's only way on, such as back to a lost server.
  if (!(await isOutdated()) || screens.view(pages.CONFIRM_INFO_DIALOG)?.parent) return false;
  const text = qvConcatText('游戏已更新，请重新进入');
  sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => location.reload(), leave: () => {} });
  return true;
}

let isOffered = false;
/** A page shows without a picture that doesn't come, and who would rather play on than begin anew isn't asked for each. */
export async function offerUpdateOnce(screens: AppContainer): Promise<void> {
  if (isOffered) return;
  isOffered = true;
  isOffered = await offerUpdate(screens);
}

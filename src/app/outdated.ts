import { sendNotification } from '../mvc/index.ts';
import type { AppContainer } from './AppContainer.ts';
import { pages } from './pages.ts';
import { hasOtherProgram } from './parts.ts';
import { hasOtherContent } from './resources.ts';
import { SceneCommand } from './SceneCommand.ts';
import { qvConcatText } from './text.ts';

/**
 * Whether the host has another version by now. Then files that this page still needs may never come, and only a reload helps. If the host
 * can't be asked, the answer is no.
 */
export async function isOutdated(): Promise<boolean> {
  const found = await Promise.allSettled([hasOtherProgram(), hasOtherContent()]);
  return found.some((each) => each.status === 'fulfilled' && each.value);
}

/** Offers to reload the page if it is outdated. */
export async function offerUpdate(screens: AppContainer): Promise<boolean> {
  // A notice that is already open may be the player's only way on, such as back to a lost server.
  if (!(await isOutdated()) || screens.view(pages.CONFIRM_INFO_DIALOG)?.parent) return false;
  const text = qvConcatText('游戏已更新，请重新进入');
  sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => location.reload(), leave: () => {} });
  return true;
}

let isOffered = false;
/** The same for a missing picture. The player can play on without it, so he is asked only once. */
export async function offerUpdateOnce(screens: AppContainer): Promise<void> {
  if (isOffered) return;
  isOffered = true;
  isOffered = await offerUpdate(screens);
}

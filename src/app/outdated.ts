import { sendNotification } from '../mvc/index.ts';
import type { AppContainer } from './AppContainer.ts';
import { pages } from './pages.ts';
import { hasOtherProgram } from './parts.ts';
import { hasOtherContent } from './resources.ts';
import { SceneCommand } from './SceneCommand.ts';
import { qvConcatText } from './text.ts';

/**
 * Whether the host has moved on to another version since the page was opened: what it still lacks of its own never comes, and a new page
 * brings the other. A host that can't be asked has not.
 */
export async function isOutdated(): Promise<boolean> {
  const found = await Promise.allSettled([hasOtherProgram(), hasOtherContent()]);
  return found.some((each) => each.status === 'fulfilled' && each.value);
}

/** Offers a new page if this one is outdated. */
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

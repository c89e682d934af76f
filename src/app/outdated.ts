import { sendNotification } from '../mvc/index.ts';
import { isOutdated } from './resources.ts';
import { SceneCommand } from './SceneCommand.ts';
import { qvConcatText } from './text.ts';

/** Offers a new page if the host has moved on since this one was opened: what it still lacks never comes. */
export async function offerUpdate(): Promise<boolean> {
  const isOld = await isOutdated();
  const text = qvConcatText('游戏已更新，请重新进入');
  if (isOld) sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => location.reload(), leave: () => {} });
  return isOld;
}

let isOffered = false;
/** A page shows without a picture that doesn't come, and who would rather play on than begin anew isn't asked for each. */
export async function offerUpdateOnce(): Promise<void> {
  if (isOffered) return;
  isOffered = true;
  isOffered = await offerUpdate();
}

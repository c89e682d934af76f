import { type Box, timer } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { ShareCommand, SocialType } from '../../net/ShareCommand.ts';

/** How long the player is given to share, in milliseconds: the shell doesn't tell whether he did. */
const sharingMs = 5000;

const report = (): void => sendNotification(ShareCommand.SHARE_SUCCESS);

/** Lets the player share the game. A few seconds later the task to share it counts as done. */
export function share(page: Box): void {
  sendNotification(ShareCommand.GO_TO_SOCIAL, SocialType.share);
  timer.once(page, report, sharingMs);
}

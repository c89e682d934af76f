import { SceneCommand } from '../app/SceneCommand.ts';
import { StoryType } from '../app/story.ts';
import { tutorial } from '../app/tutorial.ts';
import { sendNotification } from '../mvc/index.ts';
import { account, type Announcement } from './accountService.ts';
import { GameCommand, type HeroAnnouncement } from './GameCommand.ts';

/** News for the player that waits for the right moment: notices of the game's makers, and heroes and wives who have come. */
export class Announcements {
  /** None before the service has answered. */
  notices: readonly Announcement[] | undefined;
  /** The notices open by themselves once in a login. */
  hasShownNotices = false;
  unlockGuestId: number | undefined;
  unlockGirlId: number | undefined;

  async fetchNotices(): Promise<void> {
    try {
      this.notices = await account.getNotices();
      sendNotification(GameCommand.NOTICE_UPDATE);
    } catch (cause) {
      console.warn('There are no notices to show.', cause);
      this.notices = [];
    }
    // Meanwhile the player may have left for another account.
    sendNotification(GameCommand.SHOW_NOTICE);
  }

  showNotices(): void {
    if (this.hasShownNotices || !this.notices?.length || tutorial.isLeading()) return;
    this.hasShownNotices = true;
    sendNotification(SceneCommand.SHOW_NOTICE_DIALOG);
  }

  announceHero({ showUnlock, fun }: HeroAnnouncement = { showUnlock: false }): void {
    const id = this.unlockGuestId;
    if (!id) return;
    this.unlockGuestId = undefined;
    const show = (): void => sendNotification(SceneCommand.SHOW_GUEST_UNLOCK, { id, fun });
    if (showUnlock) show();
    else {
      const option = { res: 'hero_json', params: id };
      sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.UnlockGuest, option, onEnd: show });
    }
  }

  announceWife(): void {
    const id = this.unlockGirlId;
    if (!id) return;
    this.unlockGirlId = undefined;
    sendNotification(SceneCommand.SHOW_WIVES_UNLOCK, id);
  }
}

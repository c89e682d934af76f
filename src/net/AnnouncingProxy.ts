import { SceneCommand } from '../app/SceneCommand.ts';
import { sequel, StoryType } from '../app/story.ts';
import { tutorial } from '../app/tutorial.ts';
import { Proxy, sendNotification } from '../mvc/index.ts';
import type { Announcement } from './account/replies.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand, type HeroAnnouncement } from './GameCommand.ts';

/** The game proxy's news that waits for the right moment: notices of the game's makers, and heroes and wives who have come. */
export abstract class AnnouncingProxy extends Proxy {
  /** The notices open by themselves once in a login. */
  mHasNoticeShow = false;
  unlockGuestId: number | undefined;
  unlockGirlId: number | undefined;
  /** A gift code's answer and the game server both tell of a new wife, in any order. */
  #presentedWife: number | undefined;
  #noticeData: readonly Announcement[] | undefined;

  /** None before the service has answered. */
  getNoticeData(): readonly Announcement[] | undefined {
    return this.#noticeData;
  }

  async getNotice(): Promise<void> {
    const outcome = await ZUZori.getNotice();
    this.#noticeData = (outcome.state === 'success' && outcome.data) || [];
    if (outcome.state === 'success') sendNotification(GameCommand.NOTICE_UPDATE);
    // Meanwhile the player may have left for another account.
    sendNotification(GameCommand.SHOW_NOTICE);
  }

  showNotice(): void {
    if (this.mHasNoticeShow || !this.#noticeData?.length || tutorial.isLeading()) return;
    this.mHasNoticeShow = true;
    sendNotification(SceneCommand.SHOW_NOTICE_DIALOG);
  }

  unlockGuest({ showUnlock, fun }: HeroAnnouncement = { showUnlock: false }): void {
    const id = this.unlockGuestId;
    if (!id) return;
    this.unlockGuestId = undefined;
    if (showUnlock) return sendNotification(SceneCommand.SHOW_GUEST_UNLOCK, { id, fun });
    sendNotification(SceneCommand.SHOW_STORY, {
      type: StoryType.UnlockGuest,
      option: { res: 'hero_json', params: id },
      notifications: [sequel(SceneCommand.SHOW_GUEST_UNLOCK, { id, fun })],
    });
  }

  unlockWives(): void {
    const id = this.unlockGirlId;
    this.unlockGirlId = undefined;
    if (!id || id === this.#presentedWife) return;
    this.#presentedWife = id;
    sendNotification(SceneCommand.SHOW_WIVES_UNLOCK, id);
  }
}

import { SceneCommand } from '../app/SceneCommand.ts';
import { sequel, StoryType } from '../app/story.ts';
import { tutorial } from '../app/tutorial.ts';
import { Proxy, sendNotification } from '../mvc/index.ts';
import type { Announcement } from './account/replies.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand, type HeroAnnouncement } from './GameCommand.ts';

/** Those who have joined the house, in this order, and whether each has been announced. */
class Arrivals {
  readonly #areAnnounced = new Map<number, boolean>();

  /** A gift code's answer and the game server both tell of them, in any order. */
  add(id: number): void {
    if (!this.#areAnnounced.has(id)) this.#areAnnounced.set(id, false);
  }

  /** Whom to announce now, who waits no longer. */
  next(wanted?: number | null): number | undefined {
    const waiting = [...this.#areAnnounced].flatMap(([id, isAnnounced]) => (isAnnounced ? [] : id));
    const id = wanted ? waiting.find((one) => one === wanted) : waiting[0];
    if (id) this.#areAnnounced.set(id, true);
    return id;
  }
}

/** The game proxy's news that waits for the right moment: notices of the game's makers, and heroes and wives who have come. */
export abstract class AnnouncingProxy extends Proxy {
  /** The notices open by themselves once in a login. */
  mHasNoticeShow = false;
  readonly heroes = new Arrivals();
  readonly wives = new Arrivals();
  #noticeData: readonly Announcement[] | undefined;

  /** None before the service has answered. */
  getNoticeData(): readonly Announcement[] | undefined {
    return this.#noticeData;
  }

  async getNotice(): Promise<void> {
    const outcome = await ZUZori.getNotice();
    this.#noticeData = (outcome.state === 'success' && outcome.data) || [];
    if (outcome.state === 'success') sendNotification(GameCommand.NOTICE_UPDATE);
    this.showNotice();
  }

  showNotice(): void {
    if (this.mHasNoticeShow || !this.#noticeData?.length || tutorial.isLeading()) return;
    this.mHasNoticeShow = true;
    sendNotification(SceneCommand.SHOW_NOTICE_DIALOG);
  }

  /** Tells whether there was somebody to announce. */
  unlockGuest({ id: wanted, showUnlock, fun }: HeroAnnouncement = { showUnlock: false }): boolean {
    const id = this.heroes.next(wanted);
    if (!id) fun?.();
    else if (showUnlock) sendNotification(SceneCommand.SHOW_GUEST_UNLOCK, { id, fun });
    else {
      sendNotification(SceneCommand.SHOW_STORY, {
        type: StoryType.UnlockGuest,
        option: { res: 'hero_json', params: id },
        notifications: [sequel(SceneCommand.SHOW_GUEST_UNLOCK, { id, fun })],
      });
    }
    return !!id;
  }

  unlockWives(wanted?: number): boolean {
    const id = this.wives.next(wanted);
    if (id) sendNotification(SceneCommand.SHOW_WIVES_UNLOCK, id);
    return !!id;
  }
}

import { SceneCommand } from '../app/SceneCommand.ts';
import { sequel, StoryType } from '../app/story.ts';
import { tutorial } from '../app/tutorial.ts';
import { Proxy, sendNotification } from '../mvc/index.ts';
import type { Announcement } from './account/replies.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand, type HeroAnnouncement } from './GameCommand.ts';

/** Heroes, or wives, who have joined the player, in the order of their arrival, and whether each has been announced. */
class Arrivals {
  readonly #areAnnounced = new Map<number, boolean>();

  /** May be called twice for one person: both the answer to a gift code and the game server report an arrival. */
  add(id: number): void {
    if (!this.#areAnnounced.has(id)) this.#areAnnounced.set(id, false);
  }

  /**
   * Returns whom to announce, and marks that person as announced. Without `wanted` it is whoever has waited longest; with it only
   * that person, if still waiting.
   */
  next(wanted?: number | null): number | undefined {
    const waiting = [...this.#areAnnounced].flatMap(([id, isAnnounced]) => (isAnnounced ? [] : id));
    const id = wanted ? waiting.find((one) => one === wanted) : waiting[0];
    if (id) this.#areAnnounced.set(id, true);
    return id;
  }
}

/** The part of the game proxy that announces things at the right moment: the makers' notices, and new heroes and wives. */
export abstract class AnnouncingProxy extends Proxy {
  /** Whether the notices have opened by themselves, as they do once after a login. */
  mHasNoticeShow = false;
  readonly heroes = new Arrivals();
  readonly wives = new Arrivals();
  #noticeData: readonly Announcement[] | undefined;

  /** The makers' notices, or `undefined` until the account service has answered. */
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

  /** Announces a new hero. Returns whether there was one to announce. */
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

import type { StoryPage } from '../../content/story/page.ts';
import { type BodyArgs, type Notice, sendNotification } from '../mvc/index.ts';

/** How a story is played: backdrop, pictures, skip button and typing differ. */
export const StoryType = { Story: 0, Level: 1, Guide: 2, UnlockGuest: 3, UnlockGirl: 4 } as const;
export type StoryType = (typeof StoryType)[keyof typeof StoryType];

/** A request to show a story, and what happens after it. */
export interface StoryRequest {
  readonly type: StoryType;
  /** A story file, of which `tag` picks one list; or the hero whose greeting is played. */
  readonly option?: { readonly res: string; readonly tag?: string; readonly params?: number };
  /** Pages that no file holds. */
  readonly arr?: readonly StoryPage[];
  /** Whether the page is black while the pictures load for the first time. */
  readonly loadingBlack?: true;
  /** Sent in turn when the player has read the last page or has skipped the rest. */
  readonly notifications: readonly Sequel[];
}

/** A notice with its body, kept for the end of a story. */
export interface Sequel {
  readonly command: Notice<unknown>;
  readonly data: unknown;
}

/** Checks the body against the notice: `sequel(GuideCommand.SHOW_GUIDE, GuideCommand.CLICK_STEWARD)`. */
export const sequel = <Body>(command: Notice<Body>, ...[data]: BodyArgs<NoInfer<Body>>): Sequel => ({
  command: command as Notice<unknown>,
  data,
});

/** Sends what follows a story. */
export function leadOn({ notifications }: StoryRequest): void {
  if (!notifications.length) console.warn('没有设置跳转的页面');
  for (const { command, data } of notifications) sendNotification(command, data);
}

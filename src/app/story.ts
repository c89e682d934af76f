import type { StoryPage } from '../../content/story/page.ts';

/** How a story is played: backdrop, pictures, skip button and typing differ. */
export const StoryType = { Story: 0, Level: 1, Guide: 2, UnlockGuest: 3 } as const;
export type StoryType = (typeof StoryType)[keyof typeof StoryType];

/** Asks for a story; what follows it is the sender's. */
export interface StoryRequest {
  readonly type: StoryType;
  /** A story file, of which `tag` picks one list; or the hero whose greeting is played. */
  readonly option?: { readonly res: string; readonly tag?: string; readonly params?: number };
  /** Pages that no file holds. */
  readonly arr?: readonly StoryPage[];
  /** While the pictures load for the first time nothing shines through. */
  readonly loadingBlack?: true;
  /** Runs when the player has read the last page or has skipped the rest. */
  readonly onEnd: () => void;
}

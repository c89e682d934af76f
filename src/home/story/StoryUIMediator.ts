import { notice } from '../../mvc/index.ts';

/** What the story player tells others. It has nothing to hear: its layout follows the stage by itself. */
export const StoryUIMediator = {
  /** A story has faded out, read to its end or skipped. */
  STORY_JUMP_BTN_CLICK: notice('StoryUIMediator_jump_btn_click'),
} as const;

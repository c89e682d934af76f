import { notice } from '../../mvc/index.ts';

/** What the story player tells others. There is no mediator here, because the story player listens to no notices. */
export const StoryUIMediator = {
  /** A story has faded out, read to its end or skipped. */
  STORY_JUMP_BTN_CLICK: notice('StoryUIMediator_jump_btn_click'),
} as const;

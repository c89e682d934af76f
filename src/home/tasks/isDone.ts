import type { DailyTask, MainTask } from '../../../content/proto/messages.ts';

/** Whether the player has done all that a task asks for. He may have claimed its reward already. */
export const isDone = ({ progress, target }: Pick<MainTask | DailyTask, 'progress' | 'target'>): boolean =>
  (progress ?? 0) >= (target ?? 0);

import type { DailyTask, MainTask } from '../../../content/proto/messages.ts';

/** All that a task asks for is done; its reward may be taken already. */
export const isDone = ({ progress, target }: Pick<MainTask | DailyTask, 'progress' | 'target'>): boolean =>
  (progress ?? 0) >= (target ?? 0);

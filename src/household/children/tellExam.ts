import { SceneCommand } from '../../app/SceneCommand.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';

/** Shows the result of a child's examination, if there is one that the player hasn't seen yet. Returns whether there was. */
export function tellExam(): boolean {
  const isNews = retrieveProxy(ChildrenProxy).takeExamChildID !== undefined;
  if (isNews) sendNotification(SceneCommand.SHOW_CHILD_TAKE_EXAM);
  return isNews;
}

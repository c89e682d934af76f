import { SceneCommand } from '../../app/SceneCommand.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';

/** Shows what has become of a child whose examination the player hasn't heard of yet, if there is one. */
export function tellExam(): boolean {
  const isNews = retrieveProxy(ChildrenProxy).takeExamChildID !== undefined;
  if (isNews) sendNotification(SceneCommand.SHOW_CHILD_TAKE_EXAM);
  return isNews;
}

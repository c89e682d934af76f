import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { isRenewing } from '../../app/waiting.ts';
import type { Box } from '../../kit/index.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy, isRunning } from '../AcademyProxy.ts';

/** Opens the page of a study group, unless that is over. Returns whether the page has opened. */
export async function enterGroup(askers: Box | readonly Box[], groupID: number | null): Promise<boolean> {
  // When the record changes, pages call this without a tap, again and again. Then refusals aren't shown.
  const isNews = isRenewing();
  const status = await ask(askers, AcademyCommand.ENTER_ACADEMY_GROUP_REQ, { groupID });
  const { academyGroup } = retrieveProxy(AcademyProxy);
  const isOver = !!academyGroup && !isRunning(academyGroup);
  if (!isOver && succeeded(status)) {
    sendNotification(SceneCommand.CLOSE_ACADEMY_CODE_JOIN_DIALOG);
    sendNotification(SceneCommand.SHOW_ACADEMY_SITE_DETAIL);
    return true;
  }
  if (isOver && !isNews) toast('已结束');
  else if (!isNews) toastFailure('进入失败', status);
  return false;
}

import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { Box } from '../../kit/index.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy, isRunning } from '../AcademyProxy.ts';

/** Leads to a study group, if it still goes on. */
export async function enterGroup(askers: Box | readonly Box[], groupID: number | null): Promise<void> {
  const status = await ask(askers, AcademyCommand.ENTER_ACADEMY_GROUP_REQ, { groupID });
  const { academyGroup } = retrieveProxy(AcademyProxy);
  if (academyGroup && !isRunning(academyGroup)) return toast('已结束');
  if (!succeeded(status)) return toastFailure('进入失败', status);
  sendNotification(SceneCommand.CLOSE_ACADEMY_CODE_JOIN_DIALOG);
  sendNotification(SceneCommand.SHOW_ACADEMY_SITE_DETAIL);
}

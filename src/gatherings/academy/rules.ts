import type { AcademyGroup } from '../../../content/proto/messages.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { AcademyProxy, isRunning } from '../AcademyProxy.ts';

export function showRules(): void {
  const conf = retrieveProxy(AcademyProxy).data?.conf;
  const bonuses = { hostExpIncr: conf?.hostExpIncr ?? 0, titleExpIncrs: conf?.titleExpIncrs ?? [] };
  sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('翰林院'), ...bonuses });
}

/** How long a group still studies. */
export const timeLeft = (group: AcademyGroup): string =>
  isRunning(group) ? caption('倒计时', convertTime(group.remainTime!)) : qvConcatText('已结束');

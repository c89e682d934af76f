import type { Union } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { Box } from '../../kit/index.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';

/** Fetches an alliance's details for the button `asker` and shows them. */
export async function showCard(asker: Box, { id }: Union): Promise<void> {
  const status = await ask(asker, UnionCommand.UNION_GET_UNION_DETAIL_REQ, { unionID: id! });
  const { unionInfo } = retrieveProxy(UnionProxy);
  if (succeeded(status) && unionInfo) sendNotification(SceneCommand.SHOW_ALLIANCE_INFO_DIALOG, unionInfo);
  else toastFailure('获取联盟详细信息失败', status);
}

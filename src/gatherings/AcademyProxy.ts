import { type AcademyData, Action, type EnterAcademyGroup } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { AcademyCommand } from './AcademyCommand.ts';

/** The academy, and the group that the player studies in. */
export class AcademyProxy extends RecordProxy<AcademyData> {
  enterGroup(group: EnterAcademyGroup): void {
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.ENTER_ACADEMY_GROUP, ...group });
  }
}

export function registerAcademyCommand(): void {
  const on = routesTo(AcademyProxy);
  on(AcademyCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(AcademyCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(AcademyCommand.ENTER_ACADEMY_GROUP_REQ, (proxy, group) => proxy.enterGroup(group));
}

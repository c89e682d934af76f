import { type Matchmaker, ProposeStatus } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { MatchmakerCommand } from './MatchmakerCommand.ts';

/** The children who are of age, their marriages and the proposals for them. */
export class MatchmakerProxy extends RecordProxy<Matchmaker> {
  /** Something waits for the player: a marriage, a proposal, or a child whose own proposal came to nothing. */
  get haveNews(): boolean {
    const { hasNewMarriage, userProposals = [], single = [] } = this.data ?? {};
    const { REJECTED, TIMEOUT } = ProposeStatus.Type;
    return (
      !!hasNewMarriage ||
      userProposals.some(({ clear }) => !clear) ||
      single.some(({ proposeInfo }) => proposeInfo?.status === REJECTED || proposeInfo?.status === TIMEOUT)
    );
  }

  protected override checkData(): void {
    sendNotification(HomeCommand.HOME_MEIPO_UPDATE);
  }
}

export function registerMatchmakerCommand(): void {
  const on = routesTo(MatchmakerProxy);
  on(MatchmakerCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(HomeCommand.HOME_MATCHMAKER_UPDATE, (proxy, data) => proxy.updateData(data));
}

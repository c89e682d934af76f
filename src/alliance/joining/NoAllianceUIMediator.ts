import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { NoAllianceUI } from './NoAllianceUI.ts';

export class NoAllianceUIMediator extends Mediator<NoAllianceUI> {
  static readonly RANDOM_JOIN_UNION_STATUS = notice<Status>('noAllianceUIMediator_random_join_union_status');
  static readonly TIMER_UPDATE = notice('noAllianceUIMediator_timer_update');

  protected override listen(): void {
    const { view } = this;
    this.on(NoAllianceUIMediator.RANDOM_JOIN_UNION_STATUS, (status) => view.randomJoinUnionStatus(status));
    this.on(NoAllianceUIMediator.TIMER_UPDATE, () => view.updateTimer());
    this.on(UnionCommand.UNION_GET_UNION_RANKS_STATUS, (status) => view.getUnionRanksStatus(status));
  }
}

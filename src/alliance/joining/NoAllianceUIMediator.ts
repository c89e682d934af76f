import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { NoAllianceUI } from './NoAllianceUI.ts';

export class NoAllianceUIMediator extends Mediator<NoAllianceUI> {
  static readonly RANDOM_JOIN_UNION_STATUS = notice<Status>('noAllianceUIMediator_random_join_union_status');
  static readonly TIMER_UPDATE = notice('noAllianceUIMediator_timer_update');

  protected override listen(): void {
    this.on(NoAllianceUIMediator.TIMER_UPDATE, () => this.view.updateTimer());
  }
}

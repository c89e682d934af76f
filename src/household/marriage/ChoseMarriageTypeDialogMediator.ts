import type { Status } from '../../../content/proto/messages.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { MatchmakerCommand } from '../MatchmakerCommand.ts';
import type { ChoseMarriageTypeDialog } from './ChoseMarriageTypeDialog.ts';

export class ChoseMarriageTypeDialogMediator extends Mediator<ChoseMarriageTypeDialog> {
  static readonly APPROVE_PROPOSAL_STATUS = notice<Status>('choseMarriageTypeDialogMediator_approve_proposal_status');

  protected override listen(): void {
    const { view } = this;
    this.on(ChoseMarriageTypeDialogMediator.APPROVE_PROPOSAL_STATUS, (status) => view.approveProposalStatus(status));
    this.on(MatchmakerCommand.DATA_INIT, () => view.closeIfDone());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.choicePropList.refresh());
  }
}

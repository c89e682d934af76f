import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { UnionRankActivityInfoDialog } from './UnionRankActivityInfoDialog.ts';

export class UnionRankActivityInfoDialogMediator extends Mediator<UnionRankActivityInfoDialog> {
  protected override listen(): void {
    this.on(ActivityCommand.DATA_RANK_RANKING_UNION_USER_UPDATE, () => this.view.updateView());
    // The list may have been lost with the connection.
    this.on(ActivityCommand.DATA_INIT, () => this.view.isPopup && this.view.askMembers());
  }
}

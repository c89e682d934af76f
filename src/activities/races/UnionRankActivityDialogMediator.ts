import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { UnionRankActivityDialog } from './UnionRankActivityDialog.ts';

export class UnionRankActivityDialogMediator extends Mediator<UnionRankActivityDialog> {
  protected override listen(): void {
    this.on(ActivityCommand.DATA_RANK_RANKING_UPDATE, () => this.view.updateView());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { RankActivityDialog } from './RankActivityDialog.ts';

export class RankActivityDialogMediator extends Mediator<RankActivityDialog> {
  protected override listen(): void {
    this.on(ActivityCommand.DATA_RANK_RANKING_UPDATE, () => this.view.updateView());
  }
}

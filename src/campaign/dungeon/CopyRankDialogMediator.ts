import { Mediator } from '../../mvc/index.ts';
import { CopyCommand } from '../CopyCommand.ts';
import type { CopyRankDialog } from './CopyRankDialog.ts';

export class CopyRankDialogMediator extends Mediator<CopyRankDialog> {
  protected override listen(): void {
    this.on(CopyCommand.RANK_DATA_UPDATE, () => this.view.updateData());
  }
}

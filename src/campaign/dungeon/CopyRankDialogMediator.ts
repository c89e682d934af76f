import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { CopyCommand } from '../CopyCommand.ts';
import type { CopyRankDialog } from './CopyRankDialog.ts';

export class CopyRankDialogMediator extends Mediator<CopyRankDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(CopyCommand.RANK_DATA_UPDATE, () => view.updateData());
    this.on(CopyCommand.COPY_GET_RANK_STATUS, (status) => view.getRankStatusResp(status));
    // The lists may have been lost on their way.
    this.on(GameCommand.RECEIVE_GAME, () => view.isPopup && view.onUpdate());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceCopyStartTypeDialog } from './AllianceCopyStartTypeDialog.ts';

export class AllianceCopyStartTypeDialogMediator extends Mediator<AllianceCopyStartTypeDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(UnionCommand.UNION_OPEN_UNION_DUNGEON_STATUS, (status) => view.openUnionDungeonStatus(status));
    // If its answer was lost, the list below tells whether the boss has been opened.
    this.on(GameCommand.RECEIVE_GAME, () => void view.close());
  }
}

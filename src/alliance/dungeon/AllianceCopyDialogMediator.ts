import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceCopyDialog } from './AllianceCopyDialog.ts';

export class AllianceCopyDialogMediator extends Mediator<AllianceCopyDialog> {
  static readonly UPDATE_DATA = notice('allianceCopyDialogMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceCopyDialogMediator.UPDATE_DATA, () => view.showBosses());
    // No count-down ticks after the last boss has fallen.
    this.on(UnionCommand.DATA_RESP, () => view.showBosses());
  }
}

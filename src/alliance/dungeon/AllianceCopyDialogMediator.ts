import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceCopyDialog } from './AllianceCopyDialog.ts';

export class AllianceCopyDialogMediator extends Mediator<AllianceCopyDialog> {
  static readonly UPDATE_DATA = notice('allianceCopyDialogMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceCopyDialogMediator.UPDATE_DATA, () => view.showBosses());
    // The count-down, which sends `UPDATE_DATA`, stops when no boss is being fought. Later changes come only with the record.
    this.on(UnionCommand.DATA_RESP, () => view.showBosses());
  }
}

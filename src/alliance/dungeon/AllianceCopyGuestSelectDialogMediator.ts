import { GuestCommand } from '../../heroes/GuestCommand.ts';
import { sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceCopyGuestSelectDialog } from './AllianceCopyGuestSelectDialog.ts';

export class AllianceCopyGuestSelectDialogMediator extends Mediator<AllianceCopyGuestSelectDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(GuestCommand.DATA_UPDATE, () => view.list.refresh());
    this.on(UnionCommand.RECOVER_STATUS, (outcome) => sayOutcome(outcome, view));
  }
}

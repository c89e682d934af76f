import { say } from '../../app/answers.ts';
import { GuestCommand } from '../../heroes/GuestCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { LevelCommand } from '../LevelCommand.ts';
import type { FightGuestSelectDialog } from './FightGuestSelectDialog.ts';

export class FightGuestSelectDialogMediator extends Mediator<FightGuestSelectDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(GuestCommand.DATA_UPDATE, () => view.list.refresh());
    this.on(LevelCommand.RECOVER_STATUS, (text) => say(text, view));
  }
}

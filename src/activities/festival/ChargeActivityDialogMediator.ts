import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { ChargeActivityDialog } from './ChargeActivityDialog.ts';

export class ChargeActivityDialogMediator extends Mediator<ChargeActivityDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.TIMER_UPDATE, () => view.updateTimer());
    this.on(ActivityCommand.DATA_CHARGE_UPDATE, () => view.checkState());
  }
}

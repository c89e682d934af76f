import { Mediator, notice } from '../../mvc/index.ts';
import { CopyCommand } from '../CopyCommand.ts';
import type { CopyUI } from './CopyUI.ts';

export class CopyUIMediator extends Mediator<CopyUI> {
  /** The player has closed the result of his blow. */
  static readonly UPDATE_FIGHT_VIEW = notice('CopyUIMediator_update_fight_view');

  protected override listen(): void {
    const { view } = this;
    this.on(CopyCommand.UPDATE_GUEST_ITEM, () => view.updateGuestItem());
    this.on(CopyCommand.DATA_UPDATE, () => view.updateData());
    this.on(CopyCommand.TIMER_UPDATE, () => view.updateTimer());
    this.on(CopyCommand.COPY_FIGHT_MONGO_RESULT_RESP, (result) => (view.result = result));
    this.on(CopyCommand.COPY_FIGHT_WARLORD_RESULT_RESP, (result) => (view.result = result));
    this.on(CopyUIMediator.UPDATE_FIGHT_VIEW, () => view.updateFightView());
  }
}

import { Mediator, notice } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityFightUI } from './StoreActivityFightUI.ts';

export class StoreActivityFightUIMediator extends Mediator<StoreActivityFightUI> {
  /** The tools that are held have changed; with the place of the one that was in use. */
  static readonly UPDATE_DATA = notice<number | undefined>('storeActivityFightUIMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.STORE_ACTIVITY_USE_ITEM_STATUS, (status) => view.fightStatus(status));
    this.on(ActivityCommand.STORE_ACTIVITY_USE_ITEM_RESULT_RESP, (result) => void view.fightResult(result));
    this.on(StoreActivityFightUIMediator.UPDATE_DATA, (index) => view.updateData(index));
    // The answer to a throw may have been lost with the connection.
    this.on(ActivityCommand.DATA_INIT, () => view.updateData(view.selectedNum));
  }
}

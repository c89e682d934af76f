import { Mediator, notice } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { StoreActivityFightUI } from './StoreActivityFightUI.ts';

export class StoreActivityFightUIMediator extends Mediator<StoreActivityFightUI> {
  /** The player's tools have changed. The body is the index of the chosen one. */
  static readonly UPDATE_DATA = notice<number | undefined>('storeActivityFightUIMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.STORE_ACTIVITY_USE_ITEM_RESULT_RESP, (result) => (view.result = result));
    this.on(StoreActivityFightUIMediator.UPDATE_DATA, (index) => view.updateData(index));
  }
}

import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { StoreCommand } from '../StoreCommand.ts';
import type { StoreUI } from './StoreUI.ts';

export class StoreUIMediator extends Mediator<StoreUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(StoreCommand.STORE_UPDATE_STORE, () => view.update());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.update());
    this.on(StoreCommand.TIMER_UPDATE, () => view.updateTimer());
  }
}

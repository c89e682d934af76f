import { Mediator } from '../mvc/index.ts';
import { PropCommand } from './PropCommand.ts';
import type { PropUI } from './PropUI.ts';

export class PropUIMediator extends Mediator<PropUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(PropCommand.UPDATE_ITEM, () => view.update());
    this.on(PropCommand.UPDATE_ARRAY_DATA, () => view.updateArrayData());
    this.on(PropCommand.TIMER_UPDATE, () => view.updateTimer());
    this.on(PropCommand.PROP_HANDLE_CLOTH_STATUS, (status) => view.handleClothStatus(status));
  }
}

import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { JailCommand } from '../JailCommand.ts';
import type { CellUI } from './CellUI.ts';

export class CellUIMediator extends Mediator<CellUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(JailCommand.UPDATE_DATA, () => view.updateData());
    this.on(JailCommand.HANDLE_PUNISH_PRISONER_STATUS, (status) => view.punishStatus(status));
    this.on(JailCommand.HANDLE_SET_ONE_KEY_PUNISH_STATUS, () => view.updateData());
    // A lost answer holds nothing back.
    this.on(GameCommand.RECEIVE_GAME, () => view.showPrison());
  }
}

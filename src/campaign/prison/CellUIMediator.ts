import { Mediator } from '../../mvc/index.ts';
import { JailCommand } from '../JailCommand.ts';
import type { CellUI } from './CellUI.ts';

export class CellUIMediator extends Mediator<CellUI> {
  protected override listen(): void {
    this.on(JailCommand.UPDATE_DATA, () => this.view.updateData());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { WivesCommand } from '../WivesCommand.ts';
import type { WifeUI } from './WifeUI.ts';

export class WifeUIMediator extends Mediator<WifeUI> {
  protected override listen(): void {
    this.on(WivesCommand.WIVES_UPDATE_WIFE, () => this.view.update());
  }
}

import { Mediator } from '../../mvc/index.ts';
import { WivesCommand } from '../WivesCommand.ts';
import type { WifeUI } from './WifeUI.ts';

export class WifeUIMediator extends Mediator<WifeUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(WivesCommand.WIVES_UPDATE_WIFE, () => view.update());
    this.on(WivesCommand.WIVES_PLAY_GIRL_STATUS, (status) => view.playStatus(status));
  }
}

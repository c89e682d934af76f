import { Mediator, notice } from '../../mvc/index.ts';
import { ServerCommand } from '../ServerCommand.ts';
import type { ServerUI } from './ServerUI.ts';

export class ServerUIMediator extends Mediator<ServerUI> {
  /**
   * The player isn't entering a server any more, so the page takes taps again. With `false` it also reports that the login
   * failed.
   */
  static readonly ENTER_SERVER_STATUS = notice<boolean>('enter_server_status');

  protected override listen(): void {
    this.on(ServerCommand.UPATE_SERVER, () => this.view.refresh());
    this.on(ServerUIMediator.ENTER_SERVER_STATUS, (isIn) => this.view.startEnded(isIn));
  }
}
